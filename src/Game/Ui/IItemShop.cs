using Quendrix.Game.Core;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Ui;

/// <summary>Where a manager gets more cash, tokens and packs. Whoever keeps it is found by itself.</summary>
public interface IItemShop
{
    private static readonly Lazy<IItemShop> Found = new(static () => Implementations<IItemShop>.MakeAll().Single());

    static IItemShop Current => Found.Value;

    /// <param name="missing">What he needs more than he has; zero when he only looks around.</param>
    void Open(IconType type, decimal missing = 0);
}

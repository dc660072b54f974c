using Quendrix.Engine.Layout;

namespace Quendrix.Game.Ui;

partial class UIManager
{
    private const int AboveEverything = 22;

    /// <summary>Shirts that are dragged are drawn here, above all else.</summary>
    public Element JerseyCanvas => field ??= Add(new Element { Name = nameof(JerseyCanvas), Place = Place.Fill, Order = AboveEverything });
}

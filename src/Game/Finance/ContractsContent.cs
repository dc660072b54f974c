using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Account;

namespace Quendrix.Game.Finance;

/// <summary>Contracts that the club can choose from, side by side.</summary>
internal abstract class ContractsContent<TOption> : Element, IShowsModel where TOption : struct, Enum
{
    /// <summary>All but the first, which stands for none.</summary>
    private static readonly TOption[] options = [.. Enum.GetValues<TOption>().Skip(1)];

    private readonly FinanceContentNode[] nodes;

    protected ContractsContent()
    {
        nodes = [.. options.Select(CreateNode)];
        Add(new PageCards([(912, 4)], highRows: [(900, 2), (900, 2)]) { Children = nodes });
    }

    protected static ClubData Club => UserManager.Instance.ClubData!;

    public void ShowModel()
    {
        foreach (var (option, node) in options.Zip(nodes)) node.SetContent(ModeOf(option), WhyNot(option));
    }

    protected FinanceContentNode NodeOf(TOption option) => nodes[Array.IndexOf(options, option)];

    protected abstract FinanceContentNode CreateNode(TOption option);

    protected abstract FinanceMode ModeOf(TOption option);

    /// <summary>What keeps the club from signing it now; null for nothing.</summary>
    protected abstract string? WhyNot(TOption option);
}

using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Alliance.Members;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Alliance.Helping;

/// <summary>Gives some of the club's cash to the fund, and ranks who has given how much.</summary>
internal sealed class AllianceDonationUI : Column, IShowsModel
{
    /// <summary>In thousands, as all amounts here.</summary>
    private static readonly int[] Steps = [1, 10, 100, 1000];
    private const int UsualStep = 1;

    private readonly InnerTabs steps = new(Steps.Select(static step => Format(step)))
    {
        Flow = new RowFlow { Padding = new Insets(0, 8), Vertical = Align.Stretch },
    };
    private readonly Amount amount = new(UIManager.IconType.Money) { Style = Lettering.Title };
    private readonly IconButton lessButton;
    private readonly IconButton moreButton;
    private readonly TextButton donateButton;
    private readonly RankingTable<AllianceMemberInfo> table;
    private readonly Label limit = new() { Style = Lettering.Note, Wraps = true };
    private readonly Panel limitRow;
    private int currentDonationCash;

    public AllianceDonationUI()
    {
        table = new RankingTable<AllianceMemberInfo>(new Table<AllianceMemberInfo>(
            new("", 60, static member => $"{Rank(member)}") { Style = Lettering.Strong }, AllianceMemberNode.Column,
            Sum("al_this_week", static member => member.FundWeekly), Sum("al_in_total", static member => member.FundGiving))
        {
            RowHeight = 66, IsMarked = static member => member.ClubID == UserManager.Instance.ClubData!.ID,
        });
        steps.SetSilently(UsualStep);
        Add(table);
        Add(limitRow = new Panel { Fill = Surface.Foot, Flow = new RowFlow { Padding = new Insets(28, 12, 28, 0) }, Children = [limit] });
        Add(new Panel
        {
            Height = 92, Fill = Surface.Foot, Flow = new RowFlow { Spacing = 10, Padding = new Insets(20, 0) },
            Children =
            [
                steps, new Gap(),
                lessButton = new IconButton("minus", () => Choose(currentDonationCash - Step)) { Weight = ButtonWeight.Outlined },
                new Row(align: Align.Center) { Width = 165, Children = [amount] },
                moreButton = new IconButton("plus", () => Choose(currentDonationCash + Step)) { Weight = ButtonWeight.Outlined },
                donateButton = new TextButton(Localize("al_donate"), Donate) { Weight = ButtonWeight.Gold },
            ],
        });
    }

    private static AllianceManager Manager => AllianceManager.Instance;

    /// <summary>Whole thousands. A club in debt has none, and a new member gives only so much.</summary>
    private static int Most => (int)Math.Clamp(UserManager.Instance.UserData!.money, 0, Manager.DonationLimit ?? int.MaxValue / 4);

    private int Step => Steps[Math.Max(steps.Chosen, 0)];

    public void ShowModel()
    {
        if (Manager.AllianceData is null) return;
        if (Manager.DonationPreset is { } preset) currentDonationCash = preset <= Most ? preset : 0;
        Manager.DonationPreset = null;
        limitRow.Active = Manager.DonationLimit is not null;
        limit.Text = Localize("al_newcomers_share", Format(Manager.DonationLimit ?? 0));
        table.Items = [.. Ranked().Select(static member => Manager.GetmemberInfo(member.ClubID)).OfType<AllianceMemberInfo>()];
        Choose(currentDonationCash);
    }

    /// <summary>Nobody gives later what he only thought of before.</summary>
    protected override void OnHidden()
    {
        currentDonationCash = 0;
        steps.SetSilently(UsualStep);
        base.OnHidden();
    }

    private static IEnumerable<AllianceMemberData> Ranked() =>
        Manager.AllianceData!.Member.Values.OrderByDescending(static member => member.FundWeekly).ThenByDescending(static member => member.FundGiving);

    private static int Rank(AllianceMemberInfo member) => 1 + Ranked().ToList().FindIndex(other => other.ClubID == member.ClubID);

    private static string Format(int cash) => ((decimal)cash).FormatNumberToMillions(isPositiveOnly: true);

    private static TableColumn<AllianceMemberInfo> Sum(string title, Func<AllianceMemberData, int> sum) =>
        new(Localize(title), 170, member => Manager.AllianceData?.GetMemberData(member.ClubID) is { } data ? Format(sum(data)) : "")
        {
            Style = Lettering.Medium,
        };

    private void Choose(int cash)
    {
        currentDonationCash = Math.Clamp(cash, 0, Most);
        amount.Text = Format(currentDonationCash);
        (lessButton.Interactable, moreButton.Interactable, donateButton.Interactable) =
            (currentDonationCash > 0, currentDonationCash < Most, currentDonationCash > 0);
    }

    /// <summary>A manager who presses twice doesn't give twice.</summary>
    private void Donate() => Manager.DonateFund(currentDonationCash, () => Choose(0));
}

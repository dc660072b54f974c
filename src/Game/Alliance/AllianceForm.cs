using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;
using Quendrix.Model.Strings;

namespace Quendrix.Game.Alliance;

/// <summary>What an alliance is called and whom it takes, for founders and for captains.</summary>
internal sealed class AllianceForm : Column
{
    private const string NameTaken = "error_alliance_name_taken";

    private readonly AllianceBadge badge = new(110);
    private readonly InputField name = new() { Name = "alliance_name", Clean = StringUtilHelper.RemoveSpecialCharacters };
    private readonly Field nameField;
    private readonly CheckBox isPublic = new(Localize("al_public"));
    private readonly CheckBox autoAccept = new(Localize("al_auto_accept"));
    private readonly InputField level = new() { Kind = InputKind.WholeNumber, CharacterLimit = 3, Width = 110 };
    private readonly Row acceptRow;
    private readonly Label hint = new() { Style = Lettering.Small, Wraps = true };
    private readonly AllianceData? alliance;

    public AllianceForm(AllianceData? alliance) : base(18)
    {
        this.alliance = alliance;
        name.CharacterLimit = Settings.GetMaxCharacterName();
        Add(new Row(24, vertical: Align.Start)
        {
            Children =
            [
                badge,
                nameField = new Field(Localize("al_name"), name)
                {
                    Width = 0, Grow = 1, Hint = Localize("al_name_hint", Settings.GetMinCharacterName(), name.CharacterLimit),
                },
            ],
        });
        Add(isPublic);
        Add(acceptRow = new Row(14) { Children = [autoAccept, level] });
        Add(hint);
        (name.Text, isPublic.IsOn, autoAccept.IsOn, level.Text) =
            (alliance?.Name ?? "", alliance?.IsPublic ?? true, alliance?.AutoAccept ?? true, $"{alliance?.MinManagerLevelToJoin ?? 1}");
        name.Changed.Add(_ => ShowState());
        isPublic.Changed.Add(_ => ShowState());
        autoAccept.Changed.Add(_ => ShowState());
        ShowState();
    }

    public Action? Changed { get; init; }

    public string AllianceName => name.Text.Trim();

    public bool IsPublic => isPublic.IsOn;

    public bool AutoAccept => autoAccept.IsOn;

    /// <summary>Nothing entered means everybody.</summary>
    public int Level => int.TryParse(level.Text, out var number) ? number : 0;

    /// <summary>Long enough, and not one that others were faster to take.</summary>
    public bool IsNameUsable => AllianceName.Length >= Settings.GetMinCharacterName() && !TakenNames.Contains(AllianceName);

    /// <summary>Something else was entered than the alliance has.</summary>
    public bool HasChanges => alliance is not null && (AllianceName, IsPublic, AutoAccept, Level)
        != (alliance.Name, alliance.IsPublic, alliance.AutoAccept, alliance.MinManagerLevelToJoin);

    private static HashSet<string> TakenNames => AllianceManager.Instance.TakenNames;

    private static AllianceConfigHelper Settings => DataManager.Instance.AllianceConfigHelper;

    /// <summary>The server has said no. A name that is taken isn't asked for again.</summary>
    public void Refuse(string error)
    {
        if (error == NameTaken) TakenNames.Add(AllianceName);
        ShowState();
        nameField.Problem = ServerError.Explain(error);
    }

    private void ShowState()
    {
        badge.Set(AllianceName, Guid.Empty);
        nameField.Problem = TakenNames.Contains(AllianceName) ? Localize(NameTaken) : "";
        acceptRow.Active = isPublic.IsOn;
        hint.Text = Localize(isPublic.IsOn ? "al_access_hint" : "al_private_hint");
        level.Interactable = autoAccept.IsOn;
        Changed?.Invoke();
    }
}

using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;
using Quendrix.Model.Strings;

namespace Quendrix.Game.Alliance;

/// <summary>What an alliance is called and whom it takes, for founders and for captains.</summary>
internal sealed class AllianceForm : Column
{
    private readonly AllianceBadge badge = new(110);
    private readonly InputField name = new() { Name = "alliance_name" };
    private readonly Field nameField;
    private readonly CheckBox isPublic = new(Localize("al_public"));
    private readonly CheckBox autoAccept = new(Localize("al_auto_accept"));
    private readonly InputField level = new() { Kind = InputKind.WholeNumber, CharacterLimit = 3, Width = 110 };
    private readonly Row acceptRow;

    public AllianceForm(AllianceData? alliance) : base(18)
    {
        name.CharacterLimit = Settings.GetMaxCharacterName();
        name.Checks.Add(letter => char.IsAsciiLetterOrDigit(letter) || letter == ' ' ? letter : null);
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
        Add(new Label { Text = Localize("al_access_hint"), Style = Lettering.Small, Wraps = true });
        (name.Text, isPublic.IsOn, autoAccept.IsOn, level.Text) =
            (alliance?.Name ?? "", alliance?.IsPublic ?? true, alliance?.AutoAccept ?? true, $"{alliance?.MinManagerLevelToJoin ?? 1}");
        name.Changed.Add(_ => ShowState());
        isPublic.Changed.Add(_ => ShowState());
        autoAccept.Changed.Add(_ => ShowState());
        ShowState();
    }

    public Action? Changed { get; init; }

    /// <summary>Single blanks between words, and none around them.</summary>
    public string AllianceName => StringUtilHelper.RemoveSpecialCharacters(name.Text).Trim();

    public bool IsPublic => isPublic.IsOn;

    public bool AutoAccept => autoAccept.IsOn;

    /// <summary>Nothing entered means everybody.</summary>
    public int Level => int.TryParse(level.Text, out var number) ? number : 0;

    public bool IsNameLongEnough => AllianceName.Length >= Settings.GetMinCharacterName();

    public string NameProblem
    {
        set => nameField.Problem = value;
    }

    private static AllianceConfigHelper Settings => DataManager.Instance.AllianceConfigHelper;

    private void ShowState()
    {
        badge.Set(AllianceName, Guid.Empty);
        nameField.Problem = "";
        acceptRow.Active = isPublic.IsOn;
        level.Interactable = autoAccept.IsOn;
        Changed?.Invoke();
    }
}

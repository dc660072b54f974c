using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Strings;

namespace Quendrix.Game.Social.Friends;

/// <summary>Takes a part of a club's name. It holds nothing but letters, digits and single blanks, as clubs' names do.</summary>
internal sealed class SearchInputFieldUI : Card
{
    private const int LongestName = 15;

    private readonly InputField inputField = new()
    {
        Name = "search_friend", Placeholder = Localize("search_friend"), CharacterLimit = LongestName, Clean = StringUtilHelper.RemoveSpecialCharacters,
        Width = 0, Grow = 1,
    };

    public SearchInputFieldUI()
    {
        Title = Localize("find_club");
        Padding = new Insets(28, 20);
        Body = [new Row(12) { Children = [inputField, new IconButton("search", () => Submit(inputField.Text)) { Weight = ButtonWeight.Outlined }] }];
        inputField.Submitted.Add(Submit);
    }

    public required Action<string> Searched { get; init; }

    public string ClubName
    {
        get => inputField.Text;
        set => inputField.Text = value;
    }

    private void Submit(string name)
    {
        if (name.Length > 0) Searched(name);
    }
}

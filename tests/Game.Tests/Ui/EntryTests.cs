using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Tests.Ui;

public sealed class EntryTests : IDisposable
{
    private readonly List<string> told = [];
    private readonly UiWindow window;
    private CountryDropdown countries = null!;
    private int made;

    public EntryTests() => window = new UiWindow(() => new Card
    {
        Name = "card", Place = Place.TopLeft(32, 32, 900, 800),
        Body =
        [
            countries = new CountryDropdown { Name = "country", onValueChanged = { told.Add } },
            new TabPages(("League", () => Page("Table")), ("Cup", () => Page("Draw"))),
        ],
    });

    public void Dispose() => window.Dispose();

    [Fact]
    public void A_country_is_chosen_from_the_list_or_by_its_code()
    {
        Assert.False(countries.GetIsSelectCountry);
        window.Press("country");
        window.Press("Albania");
        Assert.Equal(("Albania", true), (countries.value, window.Shows("Albania")));
        countries.SetCurrentCountry("THA");
        countries.SetCurrentCountry("XYZ");
        Assert.Equal("Thailand", countries.value);
        countries.ResetToInitValue();
        Assert.True(window.Shows("Choose your country"));
        Assert.Equal(["Albania", "Thailand"], told);
    }

    [Fact]
    public void A_tab_is_made_when_it_is_first_opened_and_kept()
    {
        Assert.Equal(1, made);
        window.Press("Cup");
        Assert.Equal((false, true), (window.Shows("Table"), window.Shows("Draw")));
        window.Press("League");
        window.Press("Cup");
        Assert.Equal(2, made);
    }

    [Fact]
    public void Tabs_show_nothing_while_none_is_chosen_and_the_first_when_the_chosen_one_goes()
    {
        var tabs = window.Find<Tabs>();
        tabs.Chosen = -1;
        Assert.False(window.Shows("Table"));
        window.Press("League");
        Assert.True(window.Shows("Table"));
        tabs.SetOpen(0, false);
        Assert.Equal((false, true), (window.Shows("League"), window.Shows("Draw")));
        tabs.SetOpen(0, true);
        window.Press("League");
        Assert.True(window.Shows("Table"));
    }

    [Fact]
    public void Arrow_keys_go_from_tab_to_tab()
    {
        window.Press("League");
        window.Key(Key.Right);
        Assert.True(window.Shows("Draw"));
        window.Key(Key.Right);
        window.Key(Key.Left);
        Assert.Equal((true, "League"), (window.Shows("Table"), (window.Stage.Keyboard.Focused as Choice)?.Text));
    }

    private EmptyNote Page(string text)
    {
        made++;
        return new EmptyNote(text);
    }
}

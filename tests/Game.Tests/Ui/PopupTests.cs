using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Scenes;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Home.Settings;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using static Quendrix.Game.Ui.Popups.ConfirmPopup;

namespace Quendrix.Game.Tests.Ui;

public sealed class PopupTests : IDisposable
{
    private readonly List<string> told = [];
    private readonly UiWindow window;

    public PopupTests() => window = new UiWindow(() => new Row(20)
    {
        Place = Place.TopLeft(32, 32, 900, 100), Children = [new TextButton("Sell", () => told.Add("page")), new TextButton("Buy")],
    });

    public void Dispose() => window.Dispose();

    [Theory]
    [InlineData("Yes", Result.Confirm)]
    [InlineData("No", Result.Cancel)]
    [InlineData("close", Result.Close)]
    [InlineData("Escape", Result.Close)]
    [InlineData("Enter", Result.Confirm)]
    [InlineData("beside", Result.Close)]
    public void A_question_answers_once(string how, Result answer)
    {
        Ask("Really?");
        window.Pass(0.5f);
        if (how == "Escape") window.Key(Key.Escape);
        else if (how == "Enter") window.Key(Key.Enter);
        else if (how == "beside") PressTwice(300, 900);
        else PressTwice(how);
        window.Pass(0.5f);
        Assert.Equal([answer.ToString()], told);
        Assert.False(window.Popups.HasActivePopup);
    }

    [Fact]
    public void A_double_click_doesnt_close_what_it_opened()
    {
        window.Find<TextButton>("Buy").Clicked.Add(() => Ask("Really?"));
        window.Grab("Buy");
        window.Stage.Pointer.Release();
        window.Pass(0.25f);
        window.Stage.Pointer.Press();
        window.Release();
        Assert.True(window.Shows("Really?"));
    }

    [Fact]
    public void A_double_click_presses_nothing_in_what_it_opened()
    {
        window.Find<TextButton>("Buy").Clicked.Add(() => window.Popups.Show(new OfferPopup(() => told.Add("paid"))));
        window.DoubleClick(window.Find<TextButton>("Buy"), between: 0.2f);
        Assert.Empty(told);
        window.Press("Pay");
        Assert.Equal(["paid"], told);
    }

    [Theory]
    [InlineData("Buy", false)]
    [InlineData("Help", true)]
    public void A_note_doesnt_cover_what_was_pressed(string button, bool isAtTop)
    {
        window.Stage.Kept.Add(new TextButton("Help") { Place = Place.At(0.5f, 0, 300, 60, y: 50) });
        window.Press(button);
        window.Popups.ShowNotification("There is none.");
        window.Pass(0.5f);
        Assert.Equal(isAtTop, window.Find<notification_popup>().WorldPosition.Y > 0);
    }

    [Fact]
    public void An_answer_can_lead_to_the_next_question()
    {
        window.Popups.Show(new ConfirmPopup("First", "One?", _ => Ask("Second")));
        window.Press("Yes");
        Assert.True(window.Shows("Second"));
        window.Press("Yes");
        Assert.Equal(["Confirm"], told);
    }

    [Fact]
    public void A_popup_that_is_closing_opens_anew()
    {
        LoaderPopup.Show();
        window.Pass(0.5f);
        LoaderPopup.Hide();
        window.Pass(0.1f);
        Assert.False(LoaderPopup.IsShowing);
        LoaderPopup.Show();
        window.Pass(1);
        Assert.True(LoaderPopup.IsShowing);
    }

    [Fact]
    public void Nothing_reaches_the_page_while_the_game_is_busy()
    {
        LoaderPopup.Show();
        window.Press(80, 80);
        window.Key(Key.Escape);
        window.Key(Key.Enter);
        Assert.Empty(told);
        Assert.True(LoaderPopup.IsShowing);
    }

    [Fact]
    public void Keys_stay_inside_the_popup_and_return_to_the_page_after_it()
    {
        window.Press("Sell");
        told.Clear();
        Ask("Really?");
        window.Key(Key.Enter);
        for (var i = 0; i < 4; i++) window.Key(Key.Tab);
        Assert.Equal("close", window.Stage.Keyboard.Focused?.Name);
        window.Key(Key.Tab);
        window.Key(Key.Enter);
        window.Key(Key.Enter);
        Assert.Equal(["Cancel", "page"], told);
    }

    [Fact]
    public void Enter_answers_what_a_failed_request_has_opened()
    {
        window.Press("Buy");
        LoaderPopup.Show();
        window.Pass(0.5f);
        NetworkErrorPopup.Show("Sorry!", "There is no connection.", "Retry", () => told.Add("again"));
        LoaderPopup.Hide();
        window.Pass(0.5f);
        window.Key(Key.Enter);
        Assert.Equal(["again"], told);
    }

    [Fact]
    public void Enter_answers_also_after_the_clock_was_set_back()
    {
        Ask("Really?");
        window.Clock.AdjustTime(window.Clock.GetUtcNow().AddHours(-1));
        window.Pass(0.5f);
        window.Key(Key.Enter);
        Assert.Equal(["Confirm"], told);
    }

    [Fact]
    public void What_is_removed_is_removed_once()
    {
        window.Popups.Show(new RemovePopup(() => told.Add("removed")));
        window.Pass(0.5f);
        Key[] toTheButton = [Key.Tab, Key.Tab, Key.Tab, Key.Enter];
        foreach (var key in toTheButton.Concat(toTheButton)) window.Stage.Keyboard.Press(new KeyPress(key));
        Assert.Equal(["removed"], told);
    }

    [Fact]
    public void A_long_text_is_scrolled_by_keys()
    {
        window.Popups.Show(new CreditsPopup());
        window.Pass(0.5f);
        window.Key(Key.End);
        window.Pass(1);
        Assert.Equal(0, window.Find<ScrollView>().VerticalPosition, 0.01f);
    }

    [Fact]
    public void While_the_player_is_guided_only_buttons_close_popups()
    {
        window.Popups.ClosesByPressOutside = false;
        var popup = window.Popups.Show(new BarePopup());
        window.Press(300, 900);
        window.Key(Key.Escape);
        Assert.False(popup.isClose);
        window.Popups.ClosesByPressOutside = true;
        window.Key(Key.Escape);
        Assert.True(popup.isClose);
    }

    [Fact]
    public void What_came_by_itself_outlasts_a_press_that_was_meant_for_the_page()
    {
        window.Popups.Interrupt(new MessagePopup("News", "Somebody wrote about us."));
        window.Pass(0.5f);
        window.Press(300, 900);
        Assert.True(window.Shows("Somebody wrote about us."));
        window.Key(Key.Escape);
        Assert.False(window.Shows("Somebody wrote about us."));
    }

    [Fact]
    public void A_message_closes_by_itself_and_tells_it_once()
    {
        window.Popups.Show(new MessagePopup("Saved", "All is well.") { Closed = () => told.Add("closed"), SecondsUntilClosed = 2 });
        window.Pass(1.8f);
        Assert.True(window.Shows("All is well."));
        window.Pass(1);
        Assert.False(window.Shows("All is well."));
        window.Popups.Show(new MessagePopup("Saved", "Again."));
        window.Pass(3);
        window.Press("OK");
        Assert.Equal(["closed"], told);
    }

    [Fact]
    public void Messages_and_questions_wait_for_their_turn()
    {
        Ask("First");
        Ask("Second");
        window.Popups.Show(new MessagePopup("Above", "a question"));
        window.Press("OK");
        window.Press("Yes");
        Assert.True(window.Shows("Second"));
        window.Press("No");
        Assert.Equal(["Confirm", "Cancel"], told);
        Assert.False(window.Popups.HasActivePopup);
    }

    /// <summary>As a club is compared in the report of a match that has ended over another comparison.</summary>
    [Fact]
    public void What_a_popup_leads_to_opens_at_once_whatever_it_covers()
    {
        Ask("First");
        window.Popups.Show(new MessagePopup("Above", "a question"));
        Ask("Second");
        window.Pass(0.5f);
        Assert.True(window.Shows("Second"));
        window.Press("No");
        window.Press("OK");
        window.Press("Yes");
        Assert.Equal(["Cancel", "Confirm"], told);
        Assert.False(window.Popups.HasActivePopup);
    }

    [Fact]
    public void The_game_is_busy_until_the_last_answer_is_there()
    {
        LoaderPopup.Show();
        LoaderPopup.Show();
        LoaderPopup.Hide();
        window.Pass(1);
        Assert.True(LoaderPopup.IsShowing);
        LoaderPopup.Hide();
        window.Pass(1);
        Assert.False(window.Popups.HasActivePopup);
    }

    [Fact]
    public void Questions_that_wait_for_their_turn_go_with_the_others()
    {
        Ask("First?");
        Ask("Second?");
        window.Pass(0.5f);
        window.Popups.DespawnAllPopup();
        window.Pass(2);
        Assert.False(window.Popups.HasActivePopup);
        Assert.Empty(window.Popups.Popups);
    }

    /// <summary>As over a match that begins.</summary>
    [Fact]
    public void A_popup_that_another_one_leads_to_goes_with_it()
    {
        window.Popups.Show(new ConfirmPopup("First?", "Do you?", _ => window.Popups.Show(new MessagePopup("Then", "Next."))));
        window.Popups.Show(new MessagePopup("News", "Read it.") { Closed = () => Ask("And now?") });
        window.Pass(0.5f);
        window.Popups.DespawnAllPopup();
        window.Pass(1);
        Assert.Empty(window.Popups.Popups);
    }

    [Fact]
    public void News_wait_until_the_page_is_free()
    {
        var (isFree, popups) = (true, window.Popups);
        Assert.False(popups.IsSafeToSpawnExternalPopup);
        popups.MayInterruptPage = () => isFree;
        Assert.True(popups.IsSafeToSpawnExternalPopup);
        popups.IsLockedSafeToDisplayExternalPopup = true;
        Assert.Equal((true, false), (popups.IsSafeToSpawnPopupOrNot, popups.IsSafeToSpawnExternalPopup));
        popups.IsLockedSafeToDisplayExternalPopup = false;
        Ask("Really?");
        window.Pass(0.5f);
        Assert.False(popups.IsSafeToSpawnExternalPopup);
        popups.DespawnAllPopup();
        window.Pass(0.1f);
        Assert.False(popups.IsSafeToSpawnExternalPopup);
        window.Pass(0.5f);
        Assert.True(popups.IsSafeToSpawnExternalPopup);
        isFree = false;
        Assert.False(popups.IsSafeToSpawnExternalPopup);
    }

    [Fact]
    public void Popups_speak_the_language_that_the_player_chooses()
    {
        window.Popups.Show(new RemovePopup(static () => { }));
        window.Press("Cancel");
        LocalizationManager.Instance.SetLanguage("TH");
        window.Popups.Show(new RemovePopup(static () => { }));
        window.Press("ยกเลิก");
        Assert.False(window.Popups.HasActivePopup);
    }

    [Fact]
    public void A_lost_connection_leaves_only_a_restart()
    {
        window.Stage.Scenes.Register(LoadSceneManager.SPLASH, static () => new Scene());
        NetworkErrorPopup.Show("lost_connection");
        NetworkErrorPopup.Show("timeout");
        window.Key(Key.Escape);
        window.Press(300, 900);
        Assert.True(window.Shows("Connection lost"));
        window.Press("Restart");
        Assert.Equal((LoadSceneManager.SPLASH, false), (window.Stage.Scenes.ActiveName, NetworkErrorPopup.IsShowing));
    }

    [Fact]
    public void A_note_goes_away_by_itself()
    {
        window.Popups.ShowNotification("The line-up was saved.");
        window.Pass(0.5f);
        Assert.True(window.Shows("The line-up was saved."));
        window.Press("Sell");
        window.Pass(3);
        Assert.False(window.Shows("The line-up was saved."));
        Assert.Equal(["page"], told);
    }

    private void Ask(string title) => window.Popups.Show(new ConfirmPopup(title, "Do you want that?", answer => told.Add($"{answer}")));

    private void PressTwice(string name)
    {
        window.Grab(name);
        PressAgain();
    }

    private void PressTwice(float x, float y)
    {
        window.Grab(x, y);
        PressAgain();
    }

    /// <summary>Faster than any frame.</summary>
    private void PressAgain()
    {
        window.Stage.Pointer.Release();
        window.Stage.Pointer.Press();
        window.Stage.Pointer.Release();
    }

    /// <summary>Wherever one presses, one pays.</summary>
    private sealed class OfferPopup : BasePopup
    {
        public OfferPopup(Action pay) => Content.Add(new TextButton("Pay", pay) { Place = Place.Fill });
    }

    /// <summary>Has no button at all.</summary>
    private sealed class BarePopup : BasePopup;
}

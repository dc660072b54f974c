using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Harness;

namespace Quendrix.Engine.Tests.Text;

public sealed class InputFieldTests : IDisposable
{
    private readonly HeadlessWindow window = new();
    private readonly List<string> log = [];
    private readonly InputField field = new() { Placeholder = "Club name", Place = Place.TopLeft(100, 100, 400, float.NaN) };

    public InputFieldTests()
    {
        field.Changed.Add(text => log.Add(text));
        field.Submitted.Add(_ => log.Add("submitted"));
        field.EditStarted.Add(() => log.Add("started"));
        field.EditEnded.Add(_ => log.Add(field.WasCancelled ? "cancelled" : "ended"));
        window.Stage.Kept.Add(field);
    }

    public void Dispose() => window.Dispose();

    [Fact]
    public void A_person_types_corrects_and_submits()
    {
        window.Type("Rovers", into: "Club name");
        Assert.False(window.Shows("Club name"));
        window.Key(Key.Home);
        window.Type("The ");
        window.Key(Key.End, shift: true);
        window.Type("Lions of York");
        window.Key(Key.Left, shift: true, command: true);
        window.Key(Key.Delete);
        Assert.Equal("The Lions of ", field.Text);
        log.Clear();
        window.Key(Key.Backspace);
        window.Key(Key.Enter);
        Assert.Equal(["The Lions of", "submitted", "ended"], log);
        Assert.Null(window.Stage.Keyboard.Focused);
    }

    [Fact]
    public void Steps_can_be_taken_back_word_by_word()
    {
        window.Type("one two", into: "Club name");
        window.Key(Key.A, command: true);
        window.Key(Key.Backspace);
        var seen = new List<string>();
        for (var i = 0; i < 5; i++)
        {
            window.Key(Key.Z, command: true);
            seen.Add(field.Text);
        }
        Assert.Equal(["one two", "one ", "one", "", ""], seen);
        window.Key(Key.Z, command: true, shift: true);
        window.Key(Key.Y, command: true);
        Assert.Equal("one ", field.Text);
    }

    [Fact]
    public void The_mouse_sets_the_caret_and_selects()
    {
        field.Text = "Harbour Lions";
        var places = PlacesOfCaret();
        window.Press(places[7] - 2, 128);
        window.Type("s");
        Assert.Equal("Harbours Lions", field.Text);

        window.Pass(1);
        window.Grab(places[0], 128);
        window.Hover(places[4], 128);
        window.Release();
        window.Key(Key.X, command: true);
        Assert.Equal(("ours Lions", "Harb"), (field.Text, window.Desktop.ClipboardText));

        window.Pass(1);
        places = PlacesOfCaret();
        window.Hover(places[6] + 3, 128);
        for (var click = 0; click < 2; click++)
        {
            window.Stage.Pointer.Press();
            window.Frames(5);
            window.Stage.Pointer.Release();
            window.Frames(5);
        }
        window.Key(Key.V, command: true);
        Assert.Equal("ours Harb", field.Text);
    }

    [Fact]
    public void Escape_brings_the_old_text_back_and_leaving_keeps_the_new_one()
    {
        field.Text = "old";
        window.Press(field);
        window.Type("er");
        log.Clear();
        window.Key(Key.Escape);
        Assert.Equal(["old", "cancelled"], log);

        window.Press(field);
        window.Type("er");
        log.Clear();
        window.Press(1500, 900);
        Assert.Equal(["ended"], log);
        Assert.Equal("older", field.Text);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_field_that_goes_away_cancels_the_edit_and_keeps_its_text(bool forever)
    {
        window.Type("half a sen", into: "Club name");
        if (forever) field.Destroy();
        else field.Active = false;
        window.Frames(2);
        Assert.Equal(("cancelled", "half a sen"), (log[^1], field.Text));
        Assert.Null(window.Stage.Keyboard.TextTarget);
    }

    [Fact]
    public void Each_change_is_told_once_and_at_once_also_while_one_is_told()
    {
        field.Changed.Add(text => field.Text = text.Replace("x", ""));
        field.Text = "axe";
        field.Text = "ae";
        Assert.Equal(["axe", "ae"], log);
    }

    [Theory]
    [InlineData("a\r\nb\tc\u0007", "a b c")]
    [InlineData("a\r\nb", "a\nb", 0, InputKind.Any, true)]
    [InlineData("12 345", "1234", 4, InputKind.WholeNumber)]
    [InlineData("-1.5e3", "153", 0, InputKind.WholeNumber)]
    [InlineData("abc😀", "abc", 4)]
    [InlineData("ab😀c", "ab😀", 4)]
    [InlineData("abที่", "ab", 4)]
    [InlineData("e\u0301e\u0301", "e\u0301", 3)]
    public void What_is_pasted_keeps_to_the_rules(
        string pasted, string text, int limit = 0, InputKind kind = InputKind.Any, bool multiline = false)
    {
        (field.CharacterLimit, field.Kind, field.IsMultiline) = (limit, kind, multiline);
        window.Desktop.ClipboardText = pasted;
        window.Press(field);
        window.Key(Key.V, command: true);
        Assert.Equal(text, field.Text);
        Assert.Equal(["started", text], log);
    }

    [Fact]
    public void Single_characters_can_be_refused_and_changed()
    {
        var name = window.Stage.Kept.Add(new InputField
        {
            Place = Place.TopLeft(100, 300, 400, float.NaN),
            Clean = static text => string.Concat(text.Where(static unit => !char.IsSurrogate(unit))).ToUpperInvariant(),
        });
        window.Press(name);
        window.Type("a😀b");
        Assert.Equal("AB", name.Text);
    }

    [Fact]
    public void The_caret_stays_where_it_is_when_a_sign_is_dropped_and_only_what_the_player_changes_is_corrected()
    {
        var name = window.Stage.Kept.Add(new InputField
        {
            Place = Place.TopLeft(100, 300, 400, float.NaN), Clean = static text => text.TrimStart().Replace("!", ""),
        });
        name.Text = "Go! Geckos";
        window.Press(name);
        window.Key(Key.Home);
        Assert.Equal("Go! Geckos", name.Text);
        window.Type("!The ");
        Assert.Equal("The Go Geckos", name.Text);
        window.Key(Key.Delete, command: true);
        window.Type("Red!! ");
        Assert.Equal("The Red Geckos", name.Text);
    }

    [Fact]
    public void The_caret_never_parts_a_Thai_letter_from_its_marks_but_they_are_taken_back_one_by_one()
    {
        field.Text = "ที่นี่";
        window.Press(field);
        window.Key(Key.Home);
        window.Key(Key.Right);
        window.Type("-");
        Assert.Equal("ที่-นี่", field.Text);
        window.Key(Key.End);
        window.Key(Key.Backspace);
        Assert.Equal("ที่-นี", field.Text);
    }

    [Fact]
    public void What_is_typed_from_right_to_left_leaves_the_caret_at_the_left()
    {
        window.Press(field);
        var start = field.CaretRect.X;
        window.Type("שלום עולם");
        Assert.Equal(start, field.CaretRect.X, 0.1f);
        window.Key(Key.Home);
        Assert.True(field.CaretRect.X > start + 50);
    }

    [Fact]
    public void An_input_method_composes_in_the_place_of_the_selection_and_has_the_keys_meanwhile()
    {
        Compose();
        Assert.Equal(("aかんb", "a漢b"), (field.ShownText, field.Text));
        foreach (var key in new[] { Key.Enter, Key.Backspace, Key.Tab, Key.Escape }) window.Key(key);
        window.Stage.Keyboard.Type("感");
        Assert.Equal(["a感b"], log);
    }

    [Theory]
    [InlineData("presses it", "aかんb")]
    [InlineData("presses another", "aかんb")]
    [InlineData("leaves the window", "aかんb")]
    [InlineData("can't use it any more", "a漢b")]
    [InlineData("sees it hidden", "a漢b")]
    [InlineData("sees it destroyed", "a漢b")]
    public void What_is_composed_is_entered_once_when_the_player_turns_away_and_dropped_with_the_field(string turn, string text)
    {
        var other = window.Stage.Kept.Add(new InputField { Name = "other", Place = Place.TopLeft(100, 300, 400, float.NaN) });
        Compose();
        switch (turn)
        {
            case "presses it": window.Press(480, 128); break;
            case "presses another": window.Press(other); break;
            case "leaves the window": window.Stage.Keyboard.FinishComposing(); break;
            case "can't use it any more": field.Interactable = false; break;
            case "sees it hidden": field.Active = false; break;
            default: field.Destroy(); break;
        }
        window.Frames(1);
        // Input methods may still send it when they are told to forget it.
        window.Stage.Keyboard.Compose("");
        window.Stage.Keyboard.Type("かん");
        Assert.Equal((text, text, ""), (field.Text, field.ShownText, other.Text));
        Assert.Equal(turn is "presses it" or "leaves the window", field.IsEditing);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_caret_stays_in_view(bool multiline)
    {
        (field.IsMultiline, field.Height) = (multiline, 120);
        window.Press(field);
        for (var i = 0; i < 30; i++)
        {
            window.Type("word ");
            Assert.Equal(field.CaretRect, field.WorldRect.Common(field.CaretRect));
        }
        foreach (var key in new[] { Key.Up, Key.Home, Key.Down, Key.End })
        {
            window.Key(key, command: key == Key.Home);
            Assert.Equal(field.CaretRect, field.WorldRect.Common(field.CaretRect));
        }
    }

    [Fact]
    public void The_arrows_go_from_line_to_line()
    {
        field.IsMultiline = true;
        window.Press(field);
        window.Type("one\ntwo\n");
        window.Key(Key.Enter);
        window.Key(Key.Up);
        window.Key(Key.Up);
        window.Key(Key.End);
        window.Type("!");
        window.Key(Key.Up);
        window.Key(Key.Up);
        window.Type(">");
        Assert.Equal(">one\ntwo!\n\n", field.Text);
    }

    [Fact]
    public void A_blinking_caret_asks_for_two_pictures_a_second()
    {
        window.Press(field);
        var drawn = 0;
        for (var frame = 0; frame < 180; frame++)
        {
            window.Frames(1);
            if (!window.Stage.Picture.IsStale) continue;
            drawn++;
            window.Snapshot().Dispose();
        }
        Assert.InRange(drawn, 5, 7);
    }

    [Fact]
    public void What_cannot_be_used_takes_no_text()
    {
        field.Interactable = false;
        field.Focus();
        window.Stage.Keyboard.Type("a");
        window.Key(Key.Backspace);
        Assert.Equal(("", 0), (field.Text, log.Count));
    }

    [Fact]
    public void The_same_can_be_typed_again_after_it_was_composed()
    {
        Compose();
        window.Stage.Keyboard.FinishComposing();
        window.Key(Key.End);
        window.Stage.Keyboard.Type("かん");
        Assert.Equal("aかんbかん", field.Text);
    }

    /// <summary>Begins to write over the second of three letters.</summary>
    private void Compose()
    {
        field.Text = "a漢b";
        window.Press(field);
        window.Key(Key.Home);
        window.Key(Key.Right);
        window.Key(Key.Right, shift: true);
        log.Clear();
        window.Stage.Keyboard.Compose("かん");
    }

    /// <summary>From the left edge of the window, for each place in the text.</summary>
    private float[] PlacesOfCaret()
    {
        field.Focus();
        window.Key(Key.Home);
        var places = new float[field.Text.Length + 1];
        for (var i = 0; i < places.Length; i++)
        {
            places[i] = field.CaretRect.X + window.Stage.CanvasSize.X / 2;
            window.Key(Key.Right);
        }
        return places;
    }
}

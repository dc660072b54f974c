/*
 * Makes a tab of buttons for each DebugTool and shows the tools' last words below, where they can
 * be copied or mailed. The popup is made anew each time it opens, so what should outlast it, the
 * last words, the typed parameter and the chosen tab, lives in DebugTools and is read back in the
 * constructor. A press goes through Run, the tool answers by DebugTools.Say, and Write puts the
 * answer into the label while the popup is shown.
 */
using System.Numerics;
using Quendrix.Engine;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Debug;

/// <summary>Everything with which developers try the game, a tab for each <see cref="DebugTool"/>. What they say stands below.</summary>
public sealed class DebugPopup : BasePopup
{
    private readonly Label said = new() { Style = Lettering.Note with { Color = Ink.White }, Wraps = true };
    private readonly InputField textParam = new() { Placeholder = "A word for a tool, as the placement of a video", Width = 0, Grow = 1 };

    public DebugPopup()
    {
        var (desk, tools) = (DebugTools.Instance, Implementations<DebugTool>.MakeAll());
        var pages = new TabPages([.. tools.Select(static tool => (tool.Name, (Func<Element>)(() => MakeTab(tool))))]);
        Frame = new PopupFrame("Developer tools", 1400, 1000)
        {
            Body =
            [
                pages,
                new Panel
                {
                    Height = 255, Fill = Surface.DarkFoot, Radius = 16, ClipsChildren = true,
                    Children = [new ScrollView { Place = Place.Inside(new Insets(20, 14)), Content = said }],
                },
            ],
            Foot =
            [
                textParam, new TextButton("Copy", CopyWords) { Weight = ButtonWeight.Outlined },
                new TextButton("Mail", MailWords) { Weight = ButtonWeight.Outlined },
            ],
        };
        (said.Text, textParam.Text, pages.Tabs.Chosen) = (desk.LastWords, desk.TextParam, Math.Clamp(desk.LastTab, 0, tools.Length - 1));
        // Both handlers are added after the stored values were put back, so restoring them isn't
        // taken for a change by the developer. The stored tab is clamped because the number of
        // tools can differ: 7 becomes 4 where there are five.
        textParam.Changed.Add(text => desk.TextParam = text);
        pages.Tabs.Changed.Add(tab => desk.LastTab = tab);
    }

    protected override void OnShown()
    {
        base.OnShown();
        DebugTools.Instance.Said.Add(Write);
    }

    protected override void OnHidden()
    {
        // The singleton may have gone before the popup does. While it lives, the handler must be
        // taken out, or Said would go on calling a closed popup.
        if (DebugTools.HasInstance) DebugTools.Instance.Said.Remove(Write);
        base.OnHidden();
    }

    private static ScrollView MakeTab(DebugTool tool) => new()
    {
        Content = new Element
        {
            Flow = new GridFlow
            {
                Cell = new Vector2(316, 60), Columns = 4, Horizontal = Align.Stretch, Spacing = 16, RowSpacing = 14,
                Padding = new Insets(0, 20, 0, 0),
            },
            Children =
            [
                .. tool.Actions.Select(static action => new TextButton(action.Name, () => Run(action.Name, action.Run)) { Weight = ButtonWeight.Outlined }),
            ],
        },
    };

    /// <summary>Before the login, or without a match, some tools have nothing to work with.</summary>
    private static void Run(string name, Action run)
    {
        // Catches every exception, so that a failing tool costs only its own press. The log gets
        // the whole exception, the developer just its message. Failures in work that a tool leaves
        // running after it returns don't pass through here.
        try
        {
            run();
        }
        catch (Exception failure)
        {
            Log.Warning($"DebugTools: {failure}");
            DebugTools.Instance.Say($"{name} doesn't work here: {failure.Message}");
        }
    }

    private void Write(string text) => said.Text = text;

    private void CopyWords() => Stage!.Services.Desktop.ClipboardText = said.Text;

    /// <summary>To whom, the developer's mail program asks.</summary>
    private void MailWords()
    {
        var desktop = Stage!.Services.Desktop;
        var subject = $"[Quendrix]  [{Environment.OSVersion.Platform}]  [{desktop.AppVersion}]";
        // Both parts are escaped, since a blank, a line break or an "&" in the words would
        // otherwise break the link or end the body early.
        desktop.OpenLink(new Uri($"mailto:?subject={Uri.EscapeDataString(subject)}&body={Uri.EscapeDataString(said.Text)}"));
    }
}

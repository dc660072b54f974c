using System.Numerics;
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
    private readonly Label said = new() { Style = Lettering.Note, Wraps = true };

    public DebugPopup()
    {
        var tools = Implementations<DebugTool>.MakeAll();
        Frame = new PopupFrame("Developer tools", 1500, 940)
        {
            Body =
            [
                new TabPages([.. tools.Select(static tool => (tool.Name, (Func<Element>)(() => MakeTab(tool))))]),
                new ScrollView { Height = 300, Content = said },
            ],
        };
        said.Text = DebugTools.Instance.LastWords;
    }

    protected override void OnShown()
    {
        base.OnShown();
        DebugTools.Instance.Said.Add(Write);
    }

    protected override void OnHidden()
    {
        if (DebugTools.HasInstance) DebugTools.Instance.Said.Remove(Write);
        base.OnHidden();
    }

    private static Element MakeTab(DebugTool tool) => new()
    {
        Flow = new GridFlow { Cell = new Vector2(450, 60), Spacing = 20, Padding = new Insets(0, 24) },
        Children = [.. tool.Actions.Select(static action => new TextButton(action.Name, action.Run) { Weight = ButtonWeight.Outlined })],
    };

    private void Write(string text) => said.Text = text;
}

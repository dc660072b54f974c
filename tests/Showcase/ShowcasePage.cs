using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Scrolling;
using static Quendrix.Showcase.ShowcaseScene;

namespace Quendrix.Showcase;

/// <summary>A page of the game like any other: its sub-pages hold the cards.</summary>
internal sealed class ShowcasePage : BaseContentCanvas
{
    private static readonly Insets Margin = new(32, 28);

    public ShowcasePage()
    {
        Place = Place.Inside(new Insets(0, 112, 0, 0));
        contentScrollSnap = Add(new ScrollRectSnap
        {
            Pages =
            [
                new Element
                {
                    Flow = new GridFlow { Columns = 3, Cell = new(600, 442), Spacing = 28, Padding = Margin },
                    Children = [new ButtonCard(), new ChoiceCard(), new TextCard(), new ListCard(), new PictureCard(), new MotionCard()],
                },
                new Row(28, Margin, vertical: Align.Stretch) { Children = [new TeamCard(), new WheelCard()] },
                new Row(28, Margin, vertical: Align.Stretch) { Children = [new PanelCard()] },
                new Row(28, Margin, vertical: Align.Stretch) { Children = [new StripCard(), new EffectCard()] },
                new FieldCard(),
            ],
        });
    }

    protected override void ShowSubPage()
    {
        base.ShowSubPage();
        PaginationPanel.inst!.Subtitle = CurrentPage switch
        {
            0 => Say("Widgets", "วิดเจ็ต"),
            1 => Say("Lists", "รายการ"),
            2 => Say("Panels", "แผง"),
            3 => Say("Strips and effects", "แถบเลื่อนและเอฟเฟกต์"),
            _ => Say("A match's field", "สนามแข่ง"),
        };
    }
}

using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Social.Friends;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Social.Rankings;

/// <summary>Who stands there, and what the manager has to do with them.</summary>
internal sealed class RankingName : Row
{
    private readonly Competitor picture = new(54);
    private readonly RowName name = new(Lettering.Medium);
    private readonly RowName manager = new(Lettering.Small);
    private readonly Image mark = new() { Width = 28, Height = 28 };
    private readonly TellButton tellButton = new();
    private readonly Ranking ranking;
    private readonly Func<RankingRow?> findOwn;

    public RankingName(Ranking ranking, Func<RankingRow?> findOwn) : base(16)
    {
        (this.ranking, this.findOwn) = (ranking, findOwn);
        (Width, Grow) = (0, 1);
        Children = [picture, new Column(4) { Width = 0, Grow = 1, Children = [new Row(12) { Children = [name, mark] }, manager] }, tellButton];
    }

    public void Show(RankingRow row)
    {
        picture.Show(row);
        (name.Text, manager.Text, manager.Active) = (row.Name, row.ManagerName, row.ManagerName.Length > 0);
        mark.Active = row.IsFriend || row.IsMate;
        if (mark.Active) mark.SpriteName = row.IsFriend ? "friends" : "alliance";
        tellButton.Show(ranking.Name, row.ID, row.Place, row.Score, findOwn()?.Place ?? 0, findOwn()?.Score ?? 0);
    }
}

using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Alliance.Members;

/// <summary>A figure, and below it what it is of.</summary>
internal sealed class TwoLines : Column
{
    private readonly RichLabel figure = new() { Style = Lettering.Body with { Size = 24, LineHeight = 0.9f }, TextAlign = Align.Center };
    private readonly Label note = new() { Style = Lettering.Print with { LineHeight = 0.9f }, TextAlign = Align.Center };

    public TwoLines()
    {
        Add(figure);
        Add(note);
    }

    public static TableColumn<AllianceMemberInfo> Column(string title, float width, Func<AllianceMemberInfo, (string Figure, string Note)> texts) =>
        TableColumn<AllianceMemberInfo>.Of(Localize(title), width, static () => new TwoLines(), (cell, member) =>
        {
            (cell.figure.Text, cell.note.Text) = texts(member);
            cell.note.Active = cell.note.Text.Length > 0;
        }) with { IsSpare = true };
}

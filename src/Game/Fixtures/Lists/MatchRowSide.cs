using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Fixtures.Lists;

/// <summary>A club in a <see cref="MatchRow"/>, with its score towards the middle.</summary>
internal sealed class MatchRowSide : Row
{
    /// <summary>What a narrow window has for each club.</summary>
    public const float NarrowWidth = 370;

    private static readonly TextStyle Winner = Lettering.Strong with { LineHeight = 0.85f };
    private static readonly TextStyle Other = Lettering.Body with { Color = Ink.Soft, LineHeight = 0.85f };

    private readonly Label name;
    private readonly ClubEmblem emblem = new(60);
    private readonly Badge alliance = new(32) { Color = Ink.Gold, TextColor = Ink.Dark };
    private readonly Label score = new() { Style = Lettering.Strong };
    private readonly Label overs = new() { Style = Lettering.Small };
    private readonly Label winner = new() { Text = Localize("winner"), Style = Lettering.Small with { Color = Ink.Green, LineHeight = 0.8f } };
    private readonly Column result;

    public MatchRowSide(bool isHome) : base(spacing: 16)
    {
        (Width, Grow) = (NarrowWidth, 1);
        name = new Label
        {
            Style = Lettering.Body, SmallestSize = Lettering.Smallest, Wraps = true, MaxLines = 2, TextAlign = isHome ? Align.End : Align.Start,
        };
        winner.TextAlign = name.TextAlign;
        result = new Column(horizontal: isHome ? Align.End : Align.Start) { Width = 110, Children = [score, overs] };
        Node[] parts = [new Column { Width = 0, Grow = 1, Children = [name, winner] }, alliance, emblem, result];
        Children = isHome ? parts : [.. parts.Reverse()];
    }

    public void Show(ClubInfoData club, MatchState state, int runs, int wickets, MatchTimeLine end, bool isWinner, bool hasScore)
    {
        var isOwn = club.ID == UserManager.Instance.ClubData!.ID;
        (name.Text, emblem.Club) = (club.Name ?? "", club);
        name.Style = state == MatchState.Played && !isWinner ? Other : Winner;
        if (isOwn) name.Style = name.Style with { Color = Ink.Green };
        (alliance.Text, alliance.Active) = (club.AllianceAvatar ?? "", !string.IsNullOrEmpty(club.AllianceAvatar));
        (result.Active, winner.Active) = (state == MatchState.Played && hasScore, state == MatchState.Played && isWinner);
        (score.Text, overs.Text) = ($"{runs}/{wickets}", Localize("overs_short", MatchTexts.Overs(end.BallsBowled)));
    }
}

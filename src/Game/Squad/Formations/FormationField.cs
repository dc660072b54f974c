using System.Numerics;
using Quendrix.Engine.Motion;
using Quendrix.Game.Squad.Fielding;
using Quendrix.Model.Squad.Fielding;
using SkiaSharp;

namespace Quendrix.Game.Squad.Formations;

/// <summary>
/// Where the fielders of two teams stand: those of one of them, or of both. They come on one after another, once those before have left.
/// </summary>
/// <param name="pawnSize">On the screen, in UI units.</param>
public sealed class FormationField(SKColor home, SKColor away, float pawnSize = 34) : CricketField
{
    private const float SecondsBetween = 0.1f;
    private const float SecondsToMove = 0.2f;

    private string[] homePositions = [];
    private string[] awayPositions = [];

    public PlayerTeam ShowingTeam
    {
        get;
        set
        {
            field = value;
            ShowPawns();
        }
    } = PlayerTeam.Both;

    /// <param name="home">Names of positions, as line-ups have them.</param>
    public void SetData(IEnumerable<string> home, IEnumerable<string> away)
    {
        (homePositions, awayPositions) = ([.. home], [.. away]);
        ShowPawns();
    }

    private void ShowPawns()
    {
        var old = All<PlayerPositionPawn>().ToArray();
        foreach (var pawn in old) Leave(pawn);
        var wait = old.Length > 0 ? SecondsToMove : 0;
        var shown = ShowingTeam switch
        {
            PlayerTeam.Home => homePositions,
            PlayerTeam.Away => awayPositions,
            _ => homePositions.Union(awayPositions),
        };
        foreach (var (index, position) in shown.Distinct().Where(static position => FieldPosRefUI.NameOf(position) != POSNAME.None).Index())
        {
            var pawn = Add(new PlayerPositionPawn(position, home, away)
            {
                Team = TeamAt(position), Place = PlaceOf(position, pawnSize, pawnSize), Scale = Vector2.Zero,
            });
            pawn.Animate(SecondsToMove, progress => pawn.Scale = new Vector2(progress), EaseType.easeOutBack, delay: wait + index * SecondsBetween);
        }
    }

    private static void Leave(PlayerPositionPawn pawn)
    {
        var size = pawn.Scale.X;
        pawn.StopTweens();
        pawn.Animate(SecondsToMove, progress => pawn.Scale = new Vector2(size * (1 - progress)), EaseType.easeInCubic, end: pawn.Destroy);
    }

    private PlayerTeam TeamAt(string position) =>
        ShowingTeam != PlayerTeam.Both ? ShowingTeam
        : !awayPositions.Contains(position) ? PlayerTeam.Home
        : !homePositions.Contains(position) ? PlayerTeam.Away
        : PlayerTeam.Both;
}

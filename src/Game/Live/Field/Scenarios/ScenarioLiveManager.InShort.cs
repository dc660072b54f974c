using System.Numerics;
using Quendrix.Engine.Motion;
using Quendrix.Game.Live.Field.Timelines;
using Quendrix.Model.Live;
using static Quendrix.Game.Live.Field.Scenarios.Settings;

namespace Quendrix.Game.Live.Field.Scenarios;

/// <summary>Balls among others, of which one sees just where they go. Whoever is on the field already stays there.</summary>
partial class ScenarioLiveManager
{
    /// <summary>The first moment worth seeing.</summary>
    public const float ShortStart = Generic.fadeInDuration - 0.2f;

    private const float WayBackSeconds = 2;
    private const float BowlersWayBackSeconds = 1;

    /// <summary>Whoever has further to go to his new place, as the next bowler, just appears there.</summary>
    private const float LongestWay = 2, BowlersLongestWay = 0.8f;

    /// <returns>When all is decided. Then the players go back to their places.</returns>
    public float PopulateInShort(LiveMatch2DAnimationData data)
    {
        var places = players.Where(static player => player.playerSprite.Opacity > 0 && player.playerId != Guid.Empty)
            .ToDictionary(static player => player.playerId, static player => player.playerSprite.Position);
        if (Begin(data) is not { } scenario) return 0;
        foreach (var player in players) player.playerSprite.Position = StartOf(player);
        PutBallInBowlersHand();
        BowlerRunToThrowBall();
        var end = scenario();
        foreach (var player in players) ComeAndGo(player, places, end);
        return end;
    }

    private static void ComeAndGo(Player2DInfo player, Dictionary<Guid, Vector2> places, float end)
    {
        var (sprite, timeline) = (player.playerSprite, player.animTimeline);
        var longestWay = player.Type == PlayerType.Bowler ? BowlersLongestWay : LongestWay;
        if (places.TryGetValue(player.playerId, out var place) && Vector2.Distance(place, StartOf(player)) < longestWay)
        {
            (sprite.Opacity, sprite.Position) = (1, place);
            var seconds = player.Type == PlayerType.Bowler ? Generic.fadeInDuration - ShortStart : ThrowTime - ShortStart;
            timeline.Add(new MoveWithEaseAnimaLiveNode(sprite, ShortStart, seconds, StartOf(player), EaseType.easeInOutSine));
        }
        else timeline.Add(new FadingAnimLiveNode(sprite, ShortStart, ThrowTime - ShortStart, 0, 1));
        if (player.Type is PlayerType.BatsmanA or PlayerType.BatsmanB) return;
        var wayBack = player.Type == PlayerType.Bowler ? BowlersWayBackSeconds : WayBackSeconds;
        timeline.Add(new MoveWithEaseAnimaLiveNode(sprite, end, wayBack, StartOf(player), EaseType.easeInOutSine));
    }

    private static Vector2 StartOf(Player2DInfo player) =>
        player.Type == PlayerType.Bowler ? FieldAreaSprite.bowler_StartShortRun : player.Home;
}

using System.Numerics;
using Quendrix.Engine.Motion;
using Quendrix.Game.Club;
using Quendrix.Game.Squad.Fielding;
using Quendrix.Model.Club;

namespace Quendrix.Game.Social.Comparison;

/// <summary>A club's jerseys where its fielders stand. They come on one after another.</summary>
internal sealed class ClubCompareCricketField(ClubJerseyData? jersey) : CricketField
{
    private const float PawnSize = 58;
    private const float SecondsBetween = 0.1f;
    private const float SecondsToAppear = 0.2f;

    /// <param name="fielders">Names of positions, and the numbers of who stands there.</param>
    public void SetData(IEnumerable<(string Position, int Number)> fielders)
    {
        foreach (var old in Children.OfType<JerseyImage>().ToList()) old.Destroy();
        var shown = fielders.DistinctBy(static fielder => fielder.Position).ToList();
        var moves = FielderSpacing.Spread(shown.Select(static fielder => fielder.Position), new Vector2(Width, Height), new Vector2(PawnSize));
        foreach (var (index, (position, number)) in shown.Index())
        {
            var move = moves[position];
            var pawn = Add(new JerseyImage
            {
                Name = position, Jersey = jersey, Number = number, Place = PlaceOf(position, PawnSize, PawnSize, move.X, move.Y), Scale = Vector2.Zero,
            });
            pawn.Animate(SecondsToAppear, progress => pawn.Scale = new Vector2(progress), EaseType.easeOutBack, delay: index * SecondsBetween);
        }
    }
}

namespace Quendrix.Server.World;

/// <summary>Decides how a match goes.</summary>
internal interface IMatchEngine
{
    /// <param name="random">Begins the same for the same match, so that it goes the same whenever it is asked for.</param>
    Score Play(MatchSide home, MatchSide away, Random random);
}

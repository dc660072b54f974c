namespace Quendrix.Game.Live.Field.Signals;

partial class LiveMatch2DUmpire
{
    public enum SIGNAL
    {
        NONE,

        /// <summary>Four.</summary>
        B4,

        /// <summary>Six.</summary>
        B6,
        NO_BALL,
        OUT,

        /// <summary>Wide.</summary>
        WB,
    }
}

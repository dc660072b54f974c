namespace Quendrix.Game.Finance;

/// <summary>How far the club is with a contract.</summary>
internal enum FinanceMode
{
    Unsigned,

    /// <summary>It can't be had now.</summary>
    Lock,

    /// <summary>Another one is signed.</summary>
    Signed,
    SignedWithUnsignButton,
    SignedNormal,
}

namespace Quendrix.Model.Finance;

public enum TVRightOption
{
    None,
    Stability,
    Dedication,
    Gamble,
    Quick,
}

namespace Quendrix.Model.Account;

public enum TVRightOption
{
    None,
    Stability,
    Dedication,
    Gamble,
    Quick,
}

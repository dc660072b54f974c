namespace Quendrix.Model.Accounts;

public enum TVRightOption
{
    None,
    Stability,
    Dedication,
    Gamble,
    Quick,
}

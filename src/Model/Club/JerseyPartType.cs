namespace Quendrix.Model.Club;

public enum JerseyPartType
{
    Shape,
    Pattern,
    PrimaryColor,
    SecondaryColor,
}

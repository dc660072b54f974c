namespace Quendrix.Model.Identity;

public enum JerseyPartType
{
    Shape,
    Pattern,
    PrimaryColor,
    SecondaryColor,
}

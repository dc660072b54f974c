namespace Quendrix.Model.Identity;

public enum EmblemPartType
{
    Shape,
    Pattern,
    Symbol,
    SymbolColour,
    PrimaryColor,
    SecondaryColor,
}

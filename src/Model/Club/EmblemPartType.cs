namespace Quendrix.Model.Club;

public enum EmblemPartType
{
    Shape,
    Pattern,
    Symbol,
    SymbolColour,
    PrimaryColor,
    SecondaryColor,
}

namespace Quendrix.Model.Club;

/// <inheritdoc/>
public abstract class CustomPart<TPartType> : CustomPart where TPartType : struct, Enum
{
    public TPartType PartType { get; set; }
}

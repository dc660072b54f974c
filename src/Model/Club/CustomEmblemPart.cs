namespace Quendrix.Model.Club;

public sealed class CustomEmblemPart : CustomPart<EmblemPartType>;

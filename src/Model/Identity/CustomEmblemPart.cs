namespace Quendrix.Model.Identity;

public sealed class CustomEmblemPart : CustomPart<EmblemPartType>;

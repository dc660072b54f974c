namespace Quendrix.Model.Identity;

public sealed class CustomJerseyPart : CustomPart<JerseyPartType>;

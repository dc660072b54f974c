namespace Quendrix.Model.Club;

public sealed class CustomJerseyPart : CustomPart<JerseyPartType>;

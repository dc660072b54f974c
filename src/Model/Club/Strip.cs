namespace Quendrix.Model.Club;

/// <summary>Colours that go together, as #rrggbb. The symbol's stands out from the first.</summary>
public sealed record Strip(string Primary, string Secondary, string Symbol);

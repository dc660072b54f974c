namespace Quendrix.Model.Reports;

/// <summary>The number that a remark on a match goes by.</summary>
/// <param name="Unit">What is counted.</param>
/// <param name="Other">The rival's; null where the number already compares the two.</param>
/// <param name="IsAboutRival">The remark is about the rival's number.</param>
public sealed record RemarkFigure(string Unit, float Own, float? Other = null, bool IsAboutRival = false);

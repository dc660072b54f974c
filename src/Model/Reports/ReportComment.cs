namespace Quendrix.Model.Reports;

/// <summary>A remark on how somebody played.</summary>
/// <param name="Key">Of a text, with the number in it if there is one.</param>
/// <param name="Figure">What shows it, beside the text.</param>
public sealed record ReportComment(CommentDirection Direction, string Key, int? Number = null, RemarkFigure? Figure = null);

namespace Quendrix.Model.Reports;

public enum CommentDirection { Neutral, Positive, Negative }

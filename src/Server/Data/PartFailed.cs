namespace Quendrix.Server.Data;

/// <summary>A part of a job has failed that the rest can do without: the job is done anew, and leaves it out.</summary>
internal sealed class PartFailed(string part, Exception failure) : Exception($"{part} has failed.", failure)
{
    public string Part => part;
}

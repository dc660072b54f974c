namespace Quendrix.Model.Finance;

/// <param name="Cash">In thousands.</param>
public readonly record struct GateForecast(int Fans, decimal Cash)
{
    /// <summary>Who would like to come; more than there is room for, perhaps.</summary>
    public int Wanted { get; init; }
}

namespace Quendrix.Model.Finance;

/// <param name="Cash">In thousands.</param>
public readonly record struct GateForecast(int Fans, decimal Cash);

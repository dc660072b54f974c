namespace Quendrix.Model.Nations;

/// <summary>What a new manager enters, or what is proposed, before there is a club.</summary>
public sealed class UserGuestData
{
    public string Name { get; set; } = "";
    public string Nation { get; set; } = "";
    public string Country { get; set; } = "";
    public string City { get; set; } = "";
    public int index { get; set; }
    public string ClubName { get; set; } = "";

    /// <summary>The English name of a system language.</summary>
    public string Language { get; set; } = "";
}

namespace Quendrix.Model.Players;

public class SpecialityData
{
    public Guid ID;
    public string Name = "";
}

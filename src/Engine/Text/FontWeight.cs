namespace Quendrix.Engine.Text;

public enum FontWeight
{
    Regular,
    Medium,
    Bold,
}

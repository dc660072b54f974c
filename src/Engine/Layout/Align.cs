namespace Quendrix.Engine.Layout;

/// <summary>Where something stands in the room it has.</summary>
public enum Align
{
    Start,
    Center,
    End,
    Stretch,
}

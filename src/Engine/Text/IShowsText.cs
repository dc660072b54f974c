namespace Quendrix.Engine.Text;

/// <summary>An element on which a text can be read.</summary>
public interface IShowsText
{
    /// <summary>The letters as the player sees them, without markup.</summary>
    string ShownText { get; }
}

namespace Quendrix.Engine.Text;

/// <summary>What an input field takes.</summary>
public enum InputKind
{
    Any,

    /// <summary>Digits only.</summary>
    WholeNumber,
}

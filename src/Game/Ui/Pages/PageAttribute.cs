namespace Quendrix.Game.Ui.Pages;

/// <summary>The menu opens this <see cref="BaseContentCanvas"/> under a key of <see cref="Page"/>.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class PageAttribute(string key) : Attribute
{
    public string Key => key;
}

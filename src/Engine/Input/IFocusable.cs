namespace Quendrix.Engine.Input;

/// <summary>An element that the Tab key reaches. What is to be clicked by the keyboard is an <see cref="IClickHandler"/> too.</summary>
public interface IFocusable
{
    /// <summary>False: Tab passes it by for now.</summary>
    bool CanTakeFocus => true;

    void FocusChanged(bool focused);
}

namespace Quendrix.Engine.Input;

/// <summary>An element that the Tab key reaches. What is to be clicked by the keyboard is an <see cref="IClickHandler"/> too.</summary>
public interface IFocusable
{
    void FocusChanged(bool focused);
}

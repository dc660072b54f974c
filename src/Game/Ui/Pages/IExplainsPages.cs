namespace Quendrix.Game.Ui.Pages;

/// <summary>Somebody who can show what is on a page.</summary>
public interface IExplainsPages
{
    bool Knows(BaseContentCanvas page);

    void Explain(BaseContentCanvas page);
}

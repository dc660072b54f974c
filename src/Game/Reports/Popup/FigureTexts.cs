using Quendrix.Game.Core.Localization;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Popup;

/// <summary>The numbers behind the remarks, in words.</summary>
internal static class FigureTexts
{
    /// <summary>The number that the remark is about: "19 fours".</summary>
    public static string Tell(this RemarkFigure figure) => Count(figure.Unit, figure.IsAboutRival ? figure.Other!.Value : figure.Own);

    /// <summary>The one to hold against it: "them: 9". Empty where there is none.</summary>
    public static string TellOther(this RemarkFigure figure) => figure switch
    {
        { Other: not { } } => "",
        { IsAboutRival: true } => Localize("figure_yours", figure.Own),
        _ => Localize("figure_theirs", figure.Other),
    };

    private static string Count(string unit, float number)
    {
        var one = $"figure_{unit}_one";
        return Localize(number == 1 && LocalizationManager.Instance.HasText(one) ? one : $"figure_{unit}", number);
    }
}

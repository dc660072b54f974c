using System.Globalization;
using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core.Localization;
using Quendrix.Model.Nations;
using SkiaSharp;

namespace Quendrix.Game.Ui.Style;

/// <summary>Chooses a country, with its flag and its name in the player's language. Those that live for cricket come first.</summary>
public sealed class CountryDropdown : DropDown
{
    private readonly List<(string Name, Nation Nation)> countries;

    private string select_text = Localize("select_country");

    public CountryDropdown()
    {
        var culture = CultureInfo.GetCultureInfo(LocalizationManager.Instance.CurrentLanguage.Culture);
        countries =
        [
            .. NationUtil.Nations.Select(nation => (NationNames.NameOf(nation), nation))
                .OrderByDescending(static country => NationUtil.PlaysTests(country.nation))
                .ThenBy(static country => country.Item1, StringComparer.Create(culture, ignoreCase: true)),
        ];
        var lastOfFirst = countries.FindLastIndex(static country => NationUtil.PlaysTests(country.Nation));
        Options =
        [
            .. countries.Select((country, i) =>
                new DropDownOption(country.Name, new LateFlag(country.Nation.ThreeLetterCode)) { HasDivider = i == lastOfFirst }),
        ];
        ResetToInitValue();
        Changed.Add(chosen => onValueChanged.Tell(this, handler => handler(countries[chosen].Nation.Name)));
    }

    /// <summary>Told the English name of the country that was chosen.</summary>
    public Handlers<Action<string>> onValueChanged { get; } = [];

    /// <summary>The country's English name; null while none is chosen.</summary>
    public string? value => GetIsSelectCountry ? countries[Chosen].Nation.Name : null;

    public bool GetIsSelectCountry => Chosen >= 0;

    public void ResetToInitValue()
    {
        SetSilently(-1);
        Caption = select_text;
    }

    /// <summary>Shown by the next <see cref="ResetToInitValue"/>.</summary>
    public void SetStartedText(string select_your_country_key) => select_text = select_your_country_key;

    /// <summary>Chooses by a code of three letters. One that no country has changes nothing.</summary>
    public void SetCurrentCountry(string code)
    {
        var index = countries.FindIndex(country => country.Nation.ThreeLetterCode == code);
        if (index >= 0) Chosen = index;
    }

    /// <summary>Reading the files of all flags at once would take a second, so each is read when it is first seen.</summary>
    private sealed class LateFlag(string code) : Sprite
    {
        public override Vector2 NaturalSize => new(4, 3);

        public override void Draw(SKCanvas canvas, SKRect target) => Flag.SpriteOf(code).Draw(canvas, target);
    }
}

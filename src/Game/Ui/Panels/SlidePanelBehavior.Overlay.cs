using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using SkiaSharp;

namespace Quendrix.Game.Ui.Panels;

partial class SlidePanelBehavior
{
    /// <summary>Darkens what lies behind, and takes the presses that were meant for it.</summary>
    private sealed class Overlay : Panel, IClickHandler
    {
        private readonly Action clicked;

        public Overlay(Action clicked)
        {
            this.clicked = clicked;
            Place = Place.Fill;
            Fill = SKColors.Black.WithAlpha(128);
            Active = false;
        }

        public void Clicked(PointerEvent pointer) => clicked();
    }
}

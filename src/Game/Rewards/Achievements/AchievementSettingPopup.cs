using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Rewards.Achievements;

/// <summary>Puts a sticker on one of the three places of the club's shelf, or takes it off.</summary>
public sealed class AchievementSettingPopup : BasePopup
{
    /// <summary>As they stand: left, top, right. The one in the middle is the highest.</summary>
    private static readonly (int Place, float Height)[] Places = [(3, 56), (1, 104), (2, 56)];

    private readonly int stickerID;
    private readonly Dictionary<int, ShelfPlace> slots = [];
    private readonly TextButton confirmButton;

    public AchievementSettingPopup(AchievementData achievement)
    {
        stickerID = achievement.ID;
        foreach (var (place, height) in Places)
            slots[place] = new ShelfPlace(height, () => SetStickerToggle(place)) { Name = $"place_{place}" };
        Frame = new PopupFrame(Localize(achievement.Name), width: 860)
        {
            Body =
            [
                new Label { Text = Localize(achievement.Description), Style = Lettering.Medium, TextAlign = Align.Center, Wraps = true },
                new Panel
                {
                    Fill = Surface.Banner, Radius = 20, Height = 360, Flow = new RowFlow
                    {
                        Spacing = 20, Padding = new Insets(20), Horizontal = Align.Center, Vertical = Align.End,
                    },
                    Children = [.. Places.Select(place => slots[place.Place])],
                },
                new Label { Text = Localize("sticker_choose_place"), Style = Lettering.Note, TextAlign = Align.Center, Wraps = true },
            ],
            Foot =
            [
                new Gap(), new TextButton(Localize("cancel"), Dismiss) { Weight = ButtonWeight.Outlined },
                confirmButton = new TextButton(Localize("confirm"), SetAchievement),
            ],
        };
        SavePosition = KnownPosition;
        ShowShelf();
    }

    private static Dictionary<int, int> Shelf => UserManager.Instance.UserData!.ActiveAchievementSticker;

    /// <summary>0 for none.</summary>
    private int SavePosition { get; set; }

    private int KnownPosition => Shelf.FirstOrDefault(entry => entry.Value == stickerID).Key;

    private void SetStickerToggle(int place)
    {
        SavePosition = SavePosition == place ? 0 : place;
        ShowShelf();
    }

    private void ShowShelf()
    {
        foreach (var (place, slot) in slots)
        {
            var other = Shelf.GetValueOrDefault(place);
            slot.Show(place == SavePosition ? stickerID : other == stickerID ? 0 : other, isChosen: place == SavePosition);
        }
        confirmButton.Interactable = SavePosition != KnownPosition;
    }

    /// <summary>The shelf changes when the server agrees.</summary>
    private void SetAchievement()
    {
        var shelf = Shelf.Where(entry => entry.Value != stickerID).ToDictionary();
        if (SavePosition != 0) shelf[SavePosition] = stickerID;
        NetworkController.Instance.SetActiveAchievementStickers(shelf).WithLoader().Then(_ =>
        {
            UserManager.Instance.UserData!.ActiveAchievementSticker = shelf;
            AnalyticManager.Instance.Report(AnalyticEventID.Club_ChangeAchievementSticker);
            Dismiss();
            IPageMenu.Current?.ShowBackDropPopup(Localize(SavePosition == 0 ? "sticker_taken_off" : "sticker_selected"));
        });
    }

    /// <summary>A place with what stands on it.</summary>
    private sealed class ShelfPlace : PictureButton
    {
        private const float StickerSize = 190;

        private readonly StickerImage sticker = new(StickerSize) { CatchesPointer = false };
        private readonly Panel step;

        public ShelfPlace(float height, Action press)
        {
            (Width, Height) = (220, StickerSize + 16 + height);
            Flow = new ColumnFlow { Spacing = 4, Horizontal = Align.Center, Vertical = Align.End };
            Children = [sticker, step = new Panel { Width = 220, Height = height, Radius = 14, CatchesPointer = false }];
            Clicked.Add(press);
        }

        protected override Element Picture => sticker;

        public void Show(int achievement, bool isChosen)
        {
            sticker.Achievement = achievement;
            step.Look = step.Look with { Fill = isChosen ? Surface.Progress : Wood };
        }

        private static readonly Quendrix.Engine.Drawing.Fill Wood = new(0xFF9A6A48, 0xFF5E3B27);
    }
}

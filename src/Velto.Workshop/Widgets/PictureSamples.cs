/*
 * Shows loaded pictures, texts, drawn shapes and scrolling lists, giving many of them an explicit
 * size because they have no surrounding page to fit into. Room sets a size and returns the widget,
 * so further calls can be chained to it; Size is set directly elsewhere. Pictures are asked for by
 * asset id, and lists get their size before their content. Event times are reckoned from the
 * present moment, so those samples don't go out of date.
 */
using static Velto.Workshop.Showing;

namespace Velto.Workshop;

// Loaded pictures, texts, shapes and lists.

static class VeltoRawImageSamples
{
    [Sample]
    static void Loaded(VeltoRawImage image) => image.UpdateWeaponDetailImage(Examples.Weapon.AssetId, null);

    /// <summary>
    /// Loading and Missing leave it to helpers in Showing to hold the image in a state that an
    /// ordinary load would pass through or not reach.
    /// </summary>
    [Sample]
    static void Loading(VeltoRawImage image) => KeepLoading(image);

    [Sample]
    static void Missing(VeltoRawImage image) => Miss(image);
}

static class VeltoBannerSamples
{
    /// <summary>
    /// The count and the list come from the same source, so they can't disagree when a banner is
    /// added.
    /// </summary>
    [Sample]
    static void Turning(VeltoBanner banner) => Room(banner, 940, 440).Setup(Examples.Banners.Count, Examples.Banners, true, true);
}

static class EventCellSamples
{
    [Sample]
    static void Running(EventCell cell)
    {
        Fill(cell, "Night of the Violet Star", "event_violet", days: 3);
        cell.SetNoti(2);
    }

    [Sample]
    static void Over(EventCell cell) => Fill(cell, "Everybody On Time", "event_bells", days: -1);

    /// <summary>
    /// The extra half day keeps the count steady: 3 ends in 3.5 days, so the whole days left are
    /// still 3 by the time the cell is drawn. With -1 the end lies 12 hours back, which makes the
    /// event over; 0 would still leave 12 hours.
    /// </summary>
    static void Fill(EventCell cell, string title, string assetId, int days)
    {
        cell.UpdateData(new EventScheduleData { Description = title, AssetId = assetId });
        cell.SetRemainingTime(new TermData { End = DateUtils.NowDateTime().AddDays(days + 0.5) });
    }
}

static class ImageViewerSamples
{
    [Sample]
    static void Zoomed(ImageViewer viewer)
    {
        viewer.Object.Size = new(1024, 300);
        // First throws if the viewer holds no raw image, so this depends on the viewer bringing
        // its own picture object.
        var picture = viewer.Object.AllBelow<VeltoRawImage>().First();
        picture.UpdateImage(ABInfoResolver.GetCharaFullIllustInfo(Examples.Character.AssetId, 0), null);
        // Moves the tall picture within the 300 high viewer to choose the part that is seen.
        picture.Object.Offset = new(0, -520);
        viewer.Scale = 1.1f;
    }
}

static class PageTitleSamples
{
    [Sample]
    static void Weapons(PageTitle title) => title.SetTitle("Weapons");
}

static class ModuleLockLabelSamples
{
    [Sample]
    static void Large(ModuleLockLabel label) => label.SetConditionText(2, ModuleLockLabel.Size.L);

    [Sample]
    static void Small(ModuleLockLabel label) => label.SetConditionText(2, ModuleLockLabel.Size.S);
}

static class MissionNotiSamples
{
    /// <summary>
    /// Two messages are added one right after the other, so the second arrives while the first has
    /// only just been queued.
    /// </summary>
    [Sample]
    static void Two(MissionNoti noti)
    {
        noti.EnqueueMissionNoti(new UserMissionCompleteData { MissionDesc = "Sail to Port Lysse" }, null, null);
        noti.EnqueueMissionNoti(new UserMissionCompleteData { MissionDesc = "Win three battles" }, null, null);
    }
}

static class BalloonTextFieldSamples
{
    [Sample]
    static void White(BalloonTextField balloon) => Room(balloon, 390, 220).SetText("The wind is kind today.\nShall we set sail?");

    /// <summary>
    /// Direction and colour are chosen before the text; Setup returns the balloon, which lets
    /// SetText follow.
    /// </summary>
    [Sample]
    static void YellowFromTheRight(BalloonTextField balloon) =>
        Room(balloon, 390, 220)
            .Setup(BalloonTextField.BalloonDirection.RIGHT, BalloonTextField.BalloonColor.YELLOW)
            .SetText("After the tea.");
}

static class EditTextFieldSamples
{
    [Sample]
    static void Filled(EditTextField field) => field.Text = "The Mossgate Branch";
}

static class VeltoMarqueeTextSamples
{
    [Sample]
    static void Running(VeltoMarqueeText line) => line.SetText("Undertow of the Very Last Evening Tide", 0);
}

static class TextEffectSamples
{
    /// <summary>
    /// The size is set before the text begins to appear, so the field has its full width from the
    /// first letter.
    /// </summary>
    [Sample]
    static void Typing(TextEffect text)
    {
        text.Object.Size = new(600, 48);
        text.UpdateText("One letter after the other, as people speak.", 2, null);
    }
}

static class TutorialMessageSamples
{
    [Sample]
    static void Middle(TutorialMessage message)
    {
        // The exclamation mark only quiets the compiler: without a child named "_veil" this line
        // throws.
        message.Object.Find("_veil")!.Active = false; // it would darken the whole sheet
        message.SetChara(TutorialMessage.Chara.VADIDEV).SetPosition(TutorialMessage.Position.MIDDLE);
        message.ShowBalloonTexts(
            null,
            ["Tap <color=#FFC000>Quest</color>!", "Don't worry. The isles have <b>hardly</b> eaten anyone."],
            false
        );
    }
}

static class TutorialArrowSamples
{
    [Sample]
    static void Bobbing(TutorialArrow arrow) => Room(arrow, 110, 200);
}

static class GradientSamples
{
    /// <summary>
    /// One glyph per direction in the enum, all with the same picture and the same two colours. The
    /// picture is painted before the gradient is laid over it.
    /// </summary>
    [Sample]
    static void Directions(Gradient gradient) =>
        Each(
            gradient,
            Enum.GetValues<Gradient.DIRECTION>(),
            static (each, direction) =>
            {
                Paint(each, "glyph_guild", 120, 120);
                each.UpdateGradient(direction, [Color.Named("accent"), Color.Named("warning")]);
            }
        );
}

static class HexagonSamples
{
    [Sample]
    static void Gold(Hexagon shape)
    {
        // The height follows from the width for a regular hexagon with corners at left and right:
        // 140 * 0.866 is about 121.2, rounded up. Change both together or the shape looks
        // squashed.
        shape.Object.Size = new(140, 122);
        shape.graphicColor = Color.Named("gold");
    }
}

static class TriangleSamples
{
    [Sample]
    static void Teal(Triangle shape)
    {
        shape.Object.Size = new(140, 140);
        shape.graphicColor = Color.Named("rim");
    }
}

static class LineImageSamples
{
    [Sample]
    static void Drawn(LineImage line) => line.Progress = 0.85f;
}

static class VeltoVerticalListSamples
{
    /// <summary>
    /// The lambda spells out its parameter types, and EventCell there tells Show which kind of cell
    /// to use for the rows. Size and gap are set before Show.
    /// </summary>
    [Sample]
    static void Events(VeltoVerticalList list)
    {
        list.Object.Size = new(1046, 640);
        list.Gap = new(0, 4);
        EventScheduleData[] events =
        [
            new() { Description = "Night of the Violet Star", AssetId = "event_violet" },
            new() { Description = "Stocktaking", AssetId = "event_hunt" },
            new() { Description = "The Storerooms", AssetId = "event_storerooms" },
            new() { Description = "Everybody On Time", AssetId = "event_bells" },
        ];
        list.Show(
            events,
            static (EventCell cell, EventScheduleData data) =>
            {
                cell.UpdateData(data);
                // These events carry only a title and a picture and no end date, so the remaining
                // time is hidden.
                cell.SetActiveRemainingTime(false);
            }
        );
    }
}

static class VeltoVerticalGridListSamples
{
    /// <summary>
    /// A thousand weapons are far more than a list 1000 high can show at once, so this is the
    /// sample to watch when changing how the grid creates or scrolls its cells.
    /// </summary>
    [Sample]
    static void AThousandWeapons(VeltoVerticalGridList list)
    {
        list.Object.Size = new(1050, 1000);
        WeaponGridCell.Fill(list, Examples.Weapons(1000), Sortkey.LEVEL);
    }
}

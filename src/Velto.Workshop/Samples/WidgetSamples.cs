using Attribute = Velto.Attribute;

namespace Velto.Workshop;

// What each common widget looks like in use; several small classes, because each is found by its widget's name.

static class MainButtonSamples
{
    [Sample] static void Orange(MainButton button) => button.Setup(MainButton.ButtonType.ORANGE).SetLabel("Summon").OnClickHandler = static () => { };
    [Sample] static void Gray(MainButton button) => button.Setup(MainButton.ButtonType.GRAY).SetLabel("Cancel").OnClickHandler = static () => { };
    [Sample] static void Red(MainButton button) => button.Setup(MainButton.ButtonType.RED).SetLabel("Delete").OnClickHandler = static () => { };
    [Sample] static void Disabled(MainButton button) => button.Setup(MainButton.ButtonType.ORANGE).SetLabel("Summon").DisableTap();
    [Sample] static void LongPress(MainButton button)
    {
        Orange(button);
        button.OnLongClickHandler = static () => { };
    }
}

static class CounterSamples
{
    [Sample] static void InBetween(Counter counter) => counter.Setup(12, 99, null, 1);
    [Sample] static void AtTheEnd(Counter counter) => counter.Setup(99, 99, null, 1);
    [Sample] static void Disabled(Counter counter)
    {
        counter.Setup(1, 1, null, 1);
        counter.DisableTap();
    }
}

static class VeltoTabSamples
{
    [Sample] static void Four(VeltoTab tab) => Fill(tab, ["Story", "Free", "Daily", "Event"], VeltoTab.TabHeight.HEIGHT_110);
    [Sample] static void LowAndNarrow(VeltoTab tab) => Fill(tab, ["All", "New"], VeltoTab.TabHeight.HEIGHT_80);

    static void Fill(VeltoTab tab, string[] names, VeltoTab.TabHeight height)
    {
        tab.Setup([.. names.Select((name, i) => new VeltoTabData(name, () => tab.UpdateSelected(i)))], names.Length > 2 ? VeltoTab.TabWidth.WIDTH_1080 : VeltoTab.TabWidth.WIDTH_410, height, VeltoTab.TabFontSize.FONTSIZE_MINI);
        tab.UpdateNotiNumber(1, 3);
    }
}

static class CharaThumbSamples
{
    [Sample] static void Level(CharaThumb thumb) => thumb.UpdateData(new(Examples.Character, CharaThumbData.Size.SIZE_240, CharaThumbData.Mode.LEVEL), null);
    [Sample] static void Stars(CharaThumb thumb) => thumb.UpdateData(new(Examples.Character, CharaThumbData.Size.SIZE_240, CharaThumbData.Mode.LIMITBREAK), null);
    [Sample] static void Grey(CharaThumb thumb)
    {
        Level(thumb);
        thumb.SetTextIcon(CharaThumbnailTextIconType.LEADER);
        thumb.IsActive = false;
    }
}

static class WeaponThumbSamples
{
    [Sample] static void Level(WeaponThumb thumb) => thumb.UpdateData(new(Examples.Weapon, WeaponThumbData.Size.SIZE_240, WeaponThumbData.Type.LEVEL), null);
    [Sample] static void Marked(WeaponThumb thumb)
    {
        thumb.UpdateData(new(Examples.Weapon, WeaponThumbData.Size.SIZE_240, WeaponThumbData.Type.STAR), null);
        thumb.SetSelectedIcon(true);
        thumb.SetLockIcon(true);
        thumb.SetInstalledIcon(true);
    }
}

static class ItemThumbSamples
{
    [Sample] static void Enough(ItemThumb thumb) => Fill(thumb, 3);
    [Sample] static void TooFew(ItemThumb thumb) => Fill(thumb, 20);
    static void Fill(ItemThumb thumb, int needed) => thumb.UpdateData(new(Examples.Tonic, ItemThumbData.ThumbSize.Size240, ItemThumbData.ThumbType.WITH_QUANTITY_USEQUANTITY) { useQuantity = needed }, null);
}

static class TutorialMessageSamples
{
    [Sample] static void Down(TutorialMessage message) => message.SetChara(TutorialMessage.Chara.VADIDEV).SetPosition(TutorialMessage.Position.MIDDLE)
        .ShowBalloonTexts(null, ["Tap the <color=#FFC000>Quest</color> button and we set sail.", "Don't worry. The isles have <b>hardly</b> eaten anyone."], false);
}

static class ItemSelectMiniPopupSamples
{
    [Sample] static void Tonic(ItemSelectMiniPopup popup) => popup.Show(Examples.Tonic, new AddParamWeaponData { Level = 3, MaxLevel = 80, TotalExp = 100, MaxTotalExp = 1000 }, null);
}

static class VeltoBannerSamples
{
    [Sample] static void Three(VeltoBanner banner) => banner.Setup(3, [new BannerData { AssetId = "a" }, new BannerData { AssetId = "b" }, new BannerData { AssetId = "c" }], true, true);
}

static class EventCellSamples
{
    [Sample] static void Running(EventCell cell)
    {
        cell.SetTitle("Night of the Violet Star");
        cell.SetNoti(2);
        cell.SetRemainingTime(new TermData { End = DateUtils.NowDateTime().AddDays(3) });
    }
}

static class LevelContainerSamples
{
    [Sample] static void Character(LevelContainer level) => level.UpdateData(Examples.Character);
    [Sample] static void Weapon(LevelContainer level) => level.UpdateData(Examples.Weapon);
    [Sample] static void Empty(LevelContainer level) => level.Empty();
}

static class SortToggleGroupSamples
{
    [Sample] static void Weapons(SortToggleGroup group) => group.InitGeneralWeaponSortGroup(Sortkey.TOTAL_POWER);
}

static class MissionNotiSamples
{
    [Sample] static void Two(MissionNoti noti)
    {
        noti.EnqueueMissionNoti(new UserMissionCompleteData { MissionDesc = "Sail to Port Lysse" }, null, null);
        noti.EnqueueMissionNoti(new UserMissionCompleteData { MissionDesc = "Win three battles" }, null, null);
    }
}

static class WeaponDetailContainerSamples
{
    [Sample] static void Sword(WeaponDetailContainer details) => details.UpdateData(Examples.Weapon);
    [Sample] static void Empty(WeaponDetailContainer details) => details.Empty();
}

static class CharacterDetailContainerSamples
{
    [Sample] static void Full(CharacterDetailContainer details) => details.UpdateData(Examples.Character);
    [Sample] static void Empty(CharacterDetailContainer details) => details.Empty();
}

static class DiffStatusContainerSamples
{
    [Sample] static void Enhanced(DiffStatusContainer changes)
    {
        changes.SetLevelInfo(Examples.Weapon);
        changes.SetParameter(Examples.Parameters(80));
        changes.ShowAfterParameter(Examples.Parameters(96), 1);
    }
}

static class DiffLimitBreakContainerSamples
{
    [Sample] static void TwoAtOnce(DiffLimitBreakContainer changes)
    {
        changes.SetLevelInfo(50, 50, 50, 70);
        changes.SetLimitBreakStar(1, 3);
        changes.ShowLimitBreakStarAnimation();
        changes.ShowAfterValueFadeIn(null);
    }
}

static class DiffNameContainerSamples
{
    [Sample] static void Evolved(DiffNameContainer names) => names.SetName("Boathook", "Boathook of Doom");
}

using static Velto.Workshop.Showing;

namespace Velto.Workshop;

// The square pictures of weapons, characters, items and rewards.

static class WeaponThumbSamples
{
    [Sample]
    static void N(WeaponThumb thumb) => Fill(thumb, Rarity.N);

    [Sample]
    static void R(WeaponThumb thumb) => Fill(thumb, Rarity.R);

    [Sample]
    static void SR(WeaponThumb thumb) => Fill(thumb, Rarity.SR);

    [Sample]
    static void SSR(WeaponThumb thumb) => Fill(thumb, Rarity.SSR);

    [Sample]
    static void Stars(WeaponThumb thumb) => Fill(thumb, Rarity.SSR, WeaponThumbData.Type.STAR);

    [Sample]
    static void Power(WeaponThumb thumb) => Fill(thumb, Rarity.SR, WeaponThumbData.Type.TOTAL_POWER);

    [Sample]
    static void Selected(WeaponThumb thumb) => Fill(thumb, Rarity.R).SetSelectedIcon(true);

    [Sample]
    static void Pressed(WeaponThumb thumb) => Press(Fill(thumb, Rarity.R).Button!);

    [Sample]
    static void New(WeaponThumb thumb) => Fill(thumb, Rarity.SSR).SetTextIcon(WeaponThumbnailTextIconType.NEW);

    [Sample]
    static void Locked(WeaponThumb thumb) => Fill(thumb, Rarity.SR).SetLockIcon(true);

    [Sample]
    static void InUse(WeaponThumb thumb) => Fill(thumb, Rarity.R).SetInstalledIcon(true);

    [Sample]
    static void Disabled(WeaponThumb thumb) => Fill(thumb, Rarity.R).Button!.DisableTap();

    [Sample]
    static void Sealed(WeaponThumb thumb) => Fill(thumb, Rarity.SSR).SetLiberatedIcon(0);

    [Sample]
    static void Freed(WeaponThumb thumb)
    {
        Fill(thumb, Rarity.SSR, WeaponThumbData.Type.STAR).SetLiberatedIcon(1);
        thumb.DegreeStar.UpdateStar(4, 1);
    }

    [Sample]
    static void SkillUp(WeaponThumb thumb) => Fill(thumb, Rarity.SR).SetTextIcon(WeaponThumbnailTextIconType.SKILL_UP);

    [Sample]
    static void CanEvolve(WeaponThumb thumb) => Fill(thumb, Rarity.N).SetTextIcon(WeaponThumbnailTextIconType.EVOLUTION);

    [Sample]
    static void Loading(WeaponThumb thumb) => KeepLoading(Fill(thumb, Rarity.SR));

    [Sample]
    static void Missing(WeaponThumb thumb) => Miss(Fill(thumb, Rarity.SSR));

    [Sample]
    static void Empty(WeaponThumb thumb) => thumb.SetType(new());

    [Sample]
    static void NoNumber(WeaponThumb thumb) => Fill(thumb, Rarity.N, WeaponThumbData.Type.NONE);

    [Sample]
    static void Sizes(WeaponThumb thumb) =>
        Each(thumb, Enum.GetValues<WeaponThumbData.Size>()[..^1], static (each, size) => Fill(each, Rarity.SSR).SetSize(size));

    static WeaponThumb Fill(WeaponThumb thumb, Rarity rarity, WeaponThumbData.Type type = WeaponThumbData.Type.LEVEL)
    {
        thumb.UpdateData(new(Examples.WeaponOf(rarity), WeaponThumbData.Size.SIZE_240, type), null);
        thumb.SetClickHandler(Nothing);
        return thumb;
    }
}

static class CharaThumbSamples
{
    [Sample]
    static void Level(CharaThumb thumb) => Fill(thumb, 0);

    [Sample]
    static void Stars(CharaThumb thumb) => Fill(thumb, 1, CharaThumbData.Mode.LIMITBREAK);

    [Sample]
    static void Power(CharaThumb thumb) => Fill(thumb, 2, CharaThumbData.Mode.TOTAL_POWER);

    [Sample]
    static void Leader(CharaThumb thumb) => Fill(thumb, 3).SetTextIcon(CharaThumbnailTextIconType.LEADER);

    [Sample]
    static void New(CharaThumb thumb) => Fill(thumb, 4).SetTextIcon(CharaThumbnailTextIconType.NEW);

    [Sample]
    static void Friend(CharaThumb thumb) => Fill(thumb, 5).SetTextIcon(CharaThumbnailTextIconType.FRIEND);

    [Sample]
    static void InDeck(CharaThumb thumb) => Fill(thumb, 6).SetOrganizedIcon(true);

    [Sample]
    static void Joined(CharaThumb thumb) => Fill(thumb, 7).SetJoinedIcon(true);

    [Sample]
    static void Boosted(CharaThumb thumb) => Fill(thumb, 8).SetExpBoostIcon(true);

    [Sample]
    static void LimitBreak(CharaThumb thumb) => Fill(thumb, 9).SetTextIcon(CharaThumbnailTextIconType.LIMITBREAK);

    [Sample]
    static void Pressed(CharaThumb thumb) => Press(Fill(thumb, 10).Button!);

    [Sample]
    static void Grey(CharaThumb thumb) => Fill(thumb, 11).IsActive = false;

    [Sample]
    static void Disabled(CharaThumb thumb) => Fill(thumb, 0).Enabled.Value = false;

    [Sample]
    static void Loading(CharaThumb thumb) => KeepLoading(Fill(thumb, 1));

    [Sample]
    static void Missing(CharaThumb thumb) => Miss(Fill(thumb, 2));

    [Sample]
    static void Empty(CharaThumb thumb) => thumb.SetMode(new());

    [Sample]
    static void Sizes(CharaThumb thumb) =>
        Each(thumb, Enum.GetValues<CharaThumbData.Size>()[1..^1], static (each, size) => Fill(each, 3).SetSize(size));

    static CharaThumb Fill(CharaThumb thumb, int who, CharaThumbData.Mode mode = CharaThumbData.Mode.LEVEL)
    {
        thumb.UpdateData(new(Examples.CharacterOf(who), CharaThumbData.Size.SIZE_240, mode), null);
        thumb.Button!.OnClickHandler = Nothing;
        return thumb;
    }
}

static class CommonDegreeStarSamples
{
    [Sample]
    static void Two(CommonDegreeStar stars) => Of(stars, CommonDegreeStar.CommonDegreeStarType.DETAIL).UpdateStar(2, 0);

    [Sample]
    static void None(CommonDegreeStar stars) => Of(stars, CommonDegreeStar.CommonDegreeStarType.DETAIL).UpdateStar(0, 0);

    [Sample]
    static void Freed(CommonDegreeStar stars) => Of(stars, CommonDegreeStar.CommonDegreeStarType.DETAIL).UpdateStar(4, 1);

    [Sample]
    static void Expected(CommonDegreeStar stars) =>
        Of(stars, CommonDegreeStar.CommonDegreeStarType.DECK_OR_CURLTIVATION).UpdateExpectedStar(1, 3);

    static CommonDegreeStar Of(CommonDegreeStar stars, CommonDegreeStar.CommonDegreeStarType type)
    {
        stars.SetType(type);
        return stars;
    }
}

static class CellTargetingImageSamples
{
    [Sample]
    static void Chosen(CellTargetingImage frame)
    {
        Paint(frame, "row", 420, 90);
        frame.Show(frame.Object);
    }
}

static class ItemThumbSamples
{
    [Sample]
    static void Simple(ItemThumb thumb) => Fill(thumb, "item-elbow-grease", ItemThumbData.ThumbType.SIMPLE);

    [Sample]
    static void Owned(ItemThumb thumb) => Fill(thumb, "item-loose-screw", ItemThumbData.ThumbType.WITH_QUANTITY);

    [Sample]
    static void Enough(ItemThumb thumb) => Fill(thumb, "item-claim-slip", ItemThumbData.ThumbType.WITH_QUANTITY_USEQUANTITY);

    [Sample]
    static void TooFew(ItemThumb thumb) =>
        Fill(thumb, "item-very-last-piece", ItemThumbData.ThumbType.WITH_QUANTITY_USEQUANTITY).UpdateUseQuantity(20);

    [Sample]
    static void Selected(ItemThumb thumb) => Fill(thumb, "item-sunlit-tonic").ShowSelectedImage(true);

    [Sample]
    static void Fragment(ItemThumb thumb) => Fill(thumb, "item-missing-piece").SetFragment(ItemType.FRAGMENT);

    [Sample]
    static void Loading(ItemThumb thumb) => KeepLoading(Fill(thumb, "item-wrong-key"));

    [Sample]
    static void Missing(ItemThumb thumb) => Miss(Fill(thumb, "item-wrong-key"));

    [Sample]
    static void Sizes(ItemThumb thumb) =>
        Each(thumb, Enum.GetValues<ItemThumbData.ThumbSize>()[..^1], static (each, size) => Fill(each, "item-small-bell", size: size));

    static ItemThumb Fill(
        ItemThumb thumb,
        string item,
        ItemThumbData.ThumbType type = ItemThumbData.ThumbType.WITH_USEQUANTITY,
        ItemThumbData.ThumbSize size = ItemThumbData.ThumbSize.Size240
    )
    {
        thumb.UpdateData(new(Examples.ItemOf(item), size, type) { useQuantity = 3 }, null);
        return thumb;
    }
}

static class ShopItemThumbSamples
{
    [Sample]
    static void Tonic(ShopItemThumb thumb)
    {
        thumb.Object.Size = new(190, 190);
        thumb.UpdateData(Examples.Tonic.AssetId, Examples.Tonic.Rarity);
    }
}

static class RewardThumbContainerSamples
{
    [Sample]
    static void Weapon(RewardThumbContainer place) => Fill(place, Prizes.Of(Examples.Weapon));

    [Sample]
    static void Character(RewardThumbContainer place) => Fill(place, Prizes.Of(Examples.CharacterOf(2)));

    [Sample]
    static void Item(RewardThumbContainer place) => Fill(place, Prizes.Tonics(12));

    [Sample]
    static void Stones(RewardThumbContainer place) => Fill(place, Prizes.Stones(50));

    [Sample]
    static void Gold(RewardThumbContainer place) => Fill(place, Prizes.Points(PointType.GOLD, 25_000));

    [Sample]
    static void Ticket(RewardThumbContainer place) => Fill(place, Prizes.Points(PointType.GACHA_TICKET, 2));

    [Sample]
    static void Stamina(RewardThumbContainer place) => Fill(place, Prizes.Points(PointType.STAMINA, 30));

    static void Fill(RewardThumbContainer place, Reward reward) =>
        place.UpdateData(reward, RewardThumbSize.SIZE_210, ItemThumbData.ThumbType.WITH_USEQUANTITY, static _ => { }, null, null);
}

static class QuestOnceRewardThumbSamples
{
    [Sample]
    static void Stones(QuestOnceRewardThumb thumb) => Room(thumb, 130, 130).UpdateData(Prizes.Stones(50));

    [Sample]
    static void Gold(QuestOnceRewardThumb thumb) => Room(thumb, 130, 130).UpdateData(Prizes.Points(PointType.GOLD, 3000));

    [Sample]
    static void Weapon(QuestOnceRewardThumb thumb) => Room(thumb, 130, 130).UpdateData(Prizes.Of(Examples.Weapon));

    [Sample]
    static void Empty(QuestOnceRewardThumb thumb) => Room(thumb, 130, 130).UpdateData(null);
}

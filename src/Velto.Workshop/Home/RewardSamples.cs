namespace Velto.Workshop;

static class EventHuntRewardPopupSamples
{
    [Sample]
    static void GradeS(EventHuntRewardPopupViewModel popup)
    {
        popup.PopupData = new GenericPopupData { ButtonType = PopupFooterButtonType.OK };
        (popup.FixedGrade, popup.Data) = (
            HuntGrade.S,
            new() { UserHuntData = new UserHuntOutGameData { HuntRewardMap = new() { [HuntGrade.S] = Presents.Some[1..4] } } }
        );
    }
}

static class EventCollectiveRewardPopupSamples
{
    [Sample]
    static void Three(EventCollectiveRewardPopupViewModel popup) =>
        (popup.PopupData, popup.Rewards) = (new GenericPopupData { ButtonType = PopupFooterButtonType.OK }, Presents.Some[1..4]);
}

static class EventEmblemRewardPopupSamples
{
    [Sample]
    static void Won(EventEmblemRewardPopupViewModel popup) =>
        (popup.PopupData, popup.Data) = (
            new GenericPopupData { ButtonType = PopupFooterButtonType.OK },
            new() { assetId = "emblem_03", name = "The Small Bell" }
        );
}

static class WeaponDetailPopupSamples
{
    [Sample]
    static void Own(WeaponDetailPopupViewModel popup)
    {
        var weapon = Examples.Weapon;
        (weapon.AssetId, weapon.Position) = ("prop_sword_001_ssr_ea", WeaponPosition.ATTACK);
        (popup.PopupData, popup.UserWeapon, popup.IsUserWeapon, popup.HasLockIcon, popup.CanEnhance, popup.IsSetLiberate) = (
            new GenericPopupData(),
            weapon,
            true,
            true,
            true,
            true
        );
    }
}

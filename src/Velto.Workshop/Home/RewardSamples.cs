namespace Velto.Workshop;

static class EventHuntRewardPopupSamples
{
    [Sample]
    static void GradeS(EventHuntRewardPopupViewModel popup)
    {
        popup.PopupData = new GenericPopupData { ButtonType = PopupFooterButtonType.OK };
        popup.FixedGrade = HuntGrade.S;
        popup.Data = new() { UserHuntData = new UserHuntOutGameData { HuntRewardMap = new() { [HuntGrade.S] = Presents.Some[1..4] } } };
    }
}

static class EventCollectiveRewardPopupSamples
{
    [Sample]
    static void Three(EventCollectiveRewardPopupViewModel popup)
    {
        popup.PopupData = new GenericPopupData { ButtonType = PopupFooterButtonType.OK };
        popup.Rewards = Presents.Some[1..4];
    }
}

static class EventEmblemRewardPopupSamples
{
    [Sample]
    static void Won(EventEmblemRewardPopupViewModel popup)
    {
        popup.PopupData = new GenericPopupData { ButtonType = PopupFooterButtonType.OK };
        popup.Data = new() { assetId = "emblem_03", name = "The Small Bell" };
    }
}

static class WeaponDetailPopupSamples
{
    [Sample]
    static void Own(WeaponDetailPopupViewModel popup)
    {
        var weapon = Examples.Weapon;
        weapon.AssetId = "prop_sword_007_ssr_wa";
        weapon.Position = WeaponPosition.ATTACK;
        popup.PopupData = new GenericPopupData();
        popup.UserWeapon = weapon;
        popup.IsUserWeapon = true;
        popup.HasLockIcon = true;
        popup.CanEnhance = true;
        popup.IsSetLiberate = true;
    }
}

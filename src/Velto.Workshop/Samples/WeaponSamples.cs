namespace Velto.Workshop;

static class Enhancing
{
    public static WeaponEnhanceBaseWeaponData Target => new(Examples.Weapon);

    /// <param name="levels">How many it gains.</param>
    public static CultivationAnimationData Result(int levels)
    {
        var before = Examples.Weapon;
        var after = Examples.Weapon;
        before.ExpPercentage = 0.4f;
        after.ExpPercentage = 0.7f;
        after.Level += levels;
        after.Param = Examples.Parameters(80 + levels);
        return new()
        {
            baseWeapon = before,
            beforeWeaponData = before,
            afterWeaponData = after,
            beforeEvolvePoint = 42,
            afterEvolvePoint = 42 + levels * 2,
        };
    }
}

static class WeaponEnhanceConfirmPopupSamples
{
    [Sample]
    static void TenThings(WeaponEnhanceConfirmPopupViewModel popup)
    {
        var tonic = Examples.Tonic;
        tonic.UseQuantity = 8;
        popup.WeaponBaseData = Enhancing.Target;
        popup.MaterialItems = [tonic, tonic, tonic];
        popup.MaterialWeapons = Examples.Weapons(7).ConvertAll(static weapon => new WeaponEnhanceMaterialWeaponData(weapon, false));
        popup.AfterWeaponData = new AddParamWeaponData { ChangeSkillList = [popup.WeaponBaseData.WeaponData.ChainSkillList![0]] };
        popup.AutoSkillUpProbability = 35;
        popup.PopupData = new GenericPopupData { ButtonType = PopupFooterButtonType.CONFIRM_OK };
    }
}

static class WeaponEnhanceResultPopupSamples
{
    [Sample]
    static void SixLevels(WeaponEnhanceResultPopupViewModel popup) => Show(popup, 6);

    [Sample]
    static void ToTheLast(WeaponEnhanceResultPopupViewModel popup) => Show(popup, 16);

    [Sample]
    static void NoLevel(WeaponEnhanceResultPopupViewModel popup) => Show(popup, 0);

    static void Show(WeaponEnhanceResultPopupViewModel popup, int levels)
    {
        popup.AnimationData = Enhancing.Result(levels);
        popup.PopupData = new GenericPopupData { ButtonType = PopupFooterButtonType.OK };
    }
}

static class WeaponEnhanceSkillUpResultPopupSamples
{
    [Sample]
    static void Two(WeaponEnhanceSkillUpResultPopupViewModel popup)
    {
        var result = Enhancing.Result(1);
        result.skillUp = true;
        result.upActiveSkills = [new(Risen(result.afterWeaponData!.ChainSkillList![1]))];
        result.upAutoSkill = Risen(result.afterWeaponData.PassiveSkill!);
        popup.AnimationData = result;
        popup.PopupData = new GenericPopupData { ButtonType = PopupFooterButtonType.OK };
    }

    [Sample]
    static void AnIdea(WeaponEnhanceSkillUpResultPopupViewModel popup)
    {
        var after = Examples.WeaponWithAnIdea;
        popup.AnimationData = new()
        {
            baseWeapon = after,
            beforeWeaponData = Examples.WeaponWithAnIdea,
            afterWeaponData = after,
            skillUp = true,
            upActiveSkills = [new(Risen(after.ChargeSkillList![^1]))],
        };
        popup.PopupData = new GenericPopupData { ButtonType = PopupFooterButtonType.OK };
    }

    static UserWeaponSkillData Risen(IUserWeaponSkillData skill)
    {
        var risen = (UserWeaponSkillData)skill;
        risen.Level++;
        return risen;
    }
}

static class WeaponEnhanceMaterialSortPopupSamples
{
    [Sample]
    static void Plain(WeaponEnhanceMaterialSortPopupViewModel popup) => popup.PopupData = new GenericPopupData();
}

static class WeaponCultivationInformationSamples
{
    [Sample]
    static void Enhancing(WeaponCultivationInformation view)
    {
        var weapon = Examples.Weapon;
        var expected = new AddParamWeaponData
        {
            Param = Examples.Parameters(96),
            TotalPower = 5410,
            Level = 71,
            MaxLevel = 80,
            Exp = 200,
            MaxExp = 900,
            AddedExp = 5210,
        };
        view.SetParam(weapon);
        view.UpdateParamBox(expected, weapon);
        view.UpdateLevelContainer(weapon, expected);
        view.UpdateDescription(I18nHelper.Get("WEAPON_MATERIAL_SELECT_DIRECTION"));
    }

    [Sample]
    static void Empty(WeaponCultivationInformation view) => view.UpdateDescription(I18nHelper.Get("WEAPON_BASE_SELECT_DIRECTION"));
}

static class WeaponPagerSamples
{
    [Sample]
    static void OneChosen(WeaponPager pager) => Show(pager, new WeaponSelection(), WeaponCellView.WeaponCellType.BASE_WEAPON, chosen: 1);

    [Sample]
    static void TenOfTen(WeaponPager pager) =>
        Show(pager, new WeaponSelection(10, keepsLocked: true), WeaponCellView.WeaponCellType.MULTI_SELECTABLE, chosen: 10);

    public static void Show(WeaponPager pager, WeaponSelection selection, WeaponCellView.WeaponCellType type, int chosen)
    {
        var weapons = Examples.Weapons(1000);
        selection.Show(weapons.Where(static weapon => !weapon.IsLock).Skip(2).Take(chosen));
        pager.Setup<WeaponGridListView>(Fill, null, null, position => position == WeaponPosition.ATTACK ? 3 : 0);
        pager.Refresh();

        void Fill(WeaponGridListView grid, WeaponPosition position) =>
            grid.SetupWeaponList(
                position == WeaponPosition.ALL ? weapons : weapons.FindAll(weapon => weapon.Position == position),
                type,
                Sortkey.LEVEL,
                selection.Mark
            );
    }
}

static class GrowthCostSamples
{
    [Sample]
    static void Items(GrowthCost cost)
    {
        cost.Setup("Break its limit?", 16_000, 54_300);
        cost.ShowItems(Growing.Slips, null);
    }

    [Sample]
    static void Weapons(GrowthCost cost)
    {
        cost.Setup("Break its limit?", 16_000, 54_300);
        cost.ShowWeapons(Examples.Weapons(3));
    }
}

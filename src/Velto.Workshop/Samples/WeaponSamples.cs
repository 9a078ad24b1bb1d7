namespace Velto.Workshop;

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

    static void Show(WeaponPager pager, WeaponSelection selection, WeaponCellView.WeaponCellType type, int chosen)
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

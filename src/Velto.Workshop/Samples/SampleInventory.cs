namespace Velto.Workshop;

/// <summary>The belongings of a player without any server.</summary>
sealed class SampleInventory(InventoryContentType type, int characterCount, int weaponCount) : IInventoryDelegate
{
    readonly List<InventoryCharacterCellData> _characters =
    [
        .. Enumerable
            .Range(0, characterCount)
            .Select(static i => new InventoryCharacterCellData { CharacterData = Examples.CharacterOf(i % 12), Installed = i < 4 }),
    ];

    readonly List<InventoryWeaponCellData> _weapons = Examples
        .Weapons(weaponCount)
        .ConvertAll(static weapon => new InventoryWeaponCellData { WeaponData = weapon });

    public void OnCellTap(TableCell cell) { }

    public void OnOpenWarehouseSelectPopup() { }

    public void OnOpenSortPopup() { }

    public List<InventoryWeaponCellData> GetWeaponDataListByPosition(WeaponPosition position) =>
        position == WeaponPosition.ALL ? _weapons : _weapons.FindAll(data => data.WeaponData.Position == position);

    public List<InventoryCharacterCellData> GetCharacterDataList() => _characters;

    public InventoryContentType GetContentType() => type;

    public int GetWeaponBoxLimitNumber() => 1000;

    public Sortkey GetFilterSortKey() => Sortkey.LEVEL;

    public int GetOwnedNumber() => _characters.Count + _weapons.Count;
}

static class InventoryContentViewSamples
{
    [Sample]
    static void Weapons(InventoryContentView page) => page.Run(page.Init(new SampleInventory(InventoryContentType.WEAPON, 0, 186)));

    [Sample]
    static void Characters(InventoryContentView page) => page.Run(page.Init(new SampleInventory(InventoryContentType.CHARACTER, 40, 0)));
}

namespace Velto.Workshop;

/// <summary>Weapons, companions and items as menus show them in space; each can be turned and zoomed, and a double tap puts it back.</summary>
public sealed class Props : ServedPage
{
    const int COLUMNS = 3;
    const float PixelsPerUnit = 178;
    static readonly Vector2 Cell = new(350, 375);

    IWeaponData[] _weapons = [];
    IItemData[] _items = [];

    public Rarity Rarity { get; set; } = Rarity.SSR;
    public WeaponLayoutAdjusterBase? Adjuster { get; set; }

    protected override IEnumerable<string?> Needs()
    {
        // Of each kind the one that is nearest to the wanted rarity.
        _weapons =
        [
            .. Works
                .WeaponDataManager.GetAllDataList()
                .Where(static weapon =>
                    weapon.Position == WeaponPosition.ATTACK
                    || weapon.Category is WeaponCategory.BIO or WeaponCategory.SHIELD or WeaponCategory.RING
                )
                .GroupBy(static weapon => weapon.Category)
                .Select(kind => kind.MinBy(weapon => Math.Abs(weapon.Rarity - Rarity))!)
                .OrderBy(WeaponUtil.Is2DProp),
        ];
        _items = [.. Works.ItemDataManager.GetAllDataList().DistinctBy(static item => item.Type).Take(3)];
        return
        [
            "motion/",
            "property/bio",
            .. _weapons.Select(static weapon =>
                WeaponUtil.Is2DProp(weapon)
                    ? ABInfoResolver.GetPropDetailInfo(weapon.AssetId)?.assetBundleName
                    : ABInfoResolver.GetPropModelName(weapon.AssetId)
            ),
            .. _items.Select(static item => ABInfoResolver.GetPropItemThumbInfo(item.AssetId)?.assetBundleName),
        ];
    }

    protected override async Routine Load()
    {
        var items = ItemFactory.Instance;
        await WeaponFactory.Instance.Create(_weapons, [.. _weapons.Select(weapon => Stand(weapon.BaseName))], Object, null, Adjuster);
        foreach (var item in _items)
            await Answer.Of<SceneObject?>(done => items.Create(item, Stand(item.Name), done));
        items.CreateGoldSprite(Stand("Gold"));
        items.CreateTicketSprite(Stand("Ticket"));
    }

    SceneObject Stand(string name)
    {
        var (row, column) = Math.DivRem(Object.AllBelow<ModelViewer3D>().Count(), COLUMNS);
        var cell = new SceneObject(name, Object) { Offset = new Vector2(column - 1, 2 - row) * (Cell + new Vector2(6)), Size = Cell };
        cell.Add<Image>().Sprite = Sprite.Named("inset");
        var viewer = cell.AddChild<ModelViewer3D>();
        viewer.Object.Size = Cell;
        viewer.Object.Offset = new(0, 16);
        viewer.OnDoubleTapAction = viewer.Reset;
        var label = new SceneObject("Name", cell) { Offset = new(0, 26 - Cell.Y / 2), Size = new(Cell.X - 20, 40) }.Add<Label>();
        label.Text = name;
        label.Style = TextStyle.Named("bold28");
        label.Align = Alignment.Centre;
        label.Hittable = false;
        // Models look along z, away from the player.
        return new("Stand", viewer.Target) { Scale = new(PixelsPerUnit), Rotation = Turn.Degrees(0, 180, 0) };
    }
}

static class PropsSamples
{
    [Sample]
    static void Best(Props page) { }

    [Sample]
    static void Plain(Props page) => page.Rarity = Rarity.R;

    [Sample]
    static void Upright(Props page) => page.Adjuster = new WeaponLayoutAdjusterEnhance();
}

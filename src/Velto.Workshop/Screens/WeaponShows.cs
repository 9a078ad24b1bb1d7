namespace Velto.Workshop;

/// <summary>The show of a grown weapon, again and again.</summary>
public sealed class WeaponShows : ServedPage
{
    const int ITEMS = 3;
    const float REST = 2;

    public WeaponCategory Weapon { get; set; }
    public int Copies { get; set; }
    public bool IsLiberation { get; set; }

    CultivationAnimationData _data = null!;

    /// <summary>The best weapon of its kind, with what it has used up.</summary>
    /// <param name="copies">None uses items up.</param>
    public static CultivationAnimationData Grown(WeaponCategory category, int copies, bool isLiberation)
    {
        var weapon = Works.WeaponDataManager.GetAllDataList().Where(one => one.Category == category).MaxBy(static one => one.Rarity)!;
        var items = Works.ItemDataManager.GetAllDataList().Where(static item => item.Type == ItemType.EVOLVE).Take(ITEMS);
        return new()
        {
            baseWeapon = weapon,
            beforeWeaponData = new UserWeaponData(weapon),
            afterWeaponData = new UserWeaponData(weapon) { Liberation = isLiberation ? 1 : 0 },
            materialWeapons = [.. Enumerable.Repeat(weapon, copies)],
            materialItems = copies > 0 ? [] : [.. items.Select(static item => new UserItemData(item))],
        };
    }

    protected override IEnumerable<string?> Needs()
    {
        _data = Grown(Weapon, Copies, IsLiberation);
        var weapon = _data.baseWeapon;
        return
        [
            "motion/",
            "property/bio",
            "ef/ef_cm",
            "se_en",
            "stagecultivation",
            WeaponUtil.Is2DProp(weapon)
                ? ABInfoResolver.GetPropDetailInfo(weapon.AssetId)?.assetBundleName
                : ABInfoResolver.GetPropModelName(weapon.AssetId),
            .. _data.materialItems.Select(static item => ABInfoResolver.GetPropItemThumbInfo(item.AssetId)?.assetBundleName),
        ];
    }

    protected override async Routine Load()
    {
        var show = Object.AddChild<EnhanceControler>();
        var isReady = await Answer.Of<bool>(done =>
        {
            show.OnReady = done;
            show.Setup(_data);
        });
        if (!isReady)
            return;
        show.OnComplete = () => Run(Repeat(show));
        show.Play();
    }

    async Routine Repeat(EnhanceControler show)
    {
        await Wait.Seconds(REST);
        show.Object.Destroy();
        await Load();
    }
}

static class WeaponShowsSamples
{
    static void Of(WeaponShows page, WeaponCategory weapon, int copies = 0, bool isLiberation = false)
    {
        page.Weapon = weapon;
        page.Copies = copies;
        page.IsLiberation = isLiberation;
    }

    [Sample]
    static void Evolution(WeaponShows page) => Of(page, WeaponCategory.SWORD);

    [Sample]
    static void LimitBreak(WeaponShows page) => Of(page, WeaponCategory.AXE, copies: 3);

    [Sample]
    static void Liberation(WeaponShows page) => Of(page, WeaponCategory.WAND, isLiberation: true);

    [Sample]
    static void Companion(WeaponShows page) => Of(page, WeaponCategory.BIO, copies: 1);

    [Sample]
    static void Ring(WeaponShows page) => Of(page, WeaponCategory.RING, copies: 4);

    [Sample]
    static void Lance(WeaponShows page) => Of(page, WeaponCategory.LANCE);
}

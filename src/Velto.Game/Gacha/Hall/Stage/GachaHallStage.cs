namespace Velto;

/// <summary>Fetches the hall's scenery and puts each part where it can be shown, hidden or moved.</summary>
public class GachaHallStage : Component
{
    const string HALL = "stage_gacha.dat",
        TABLETS = "stage_gacha_tablets.dat";

    Routine? _loading;

    public bool IsLoaded { get; private set; }

    /// <summary>Begins at once, so that the pages before which the hall idles soon have it behind them.</summary>
    public void Setup(GachaFacilityObjectView objects, GachaSekibanTemplateData tablets) => _loading ??= Run(Fetch(objects, tablets));

    /// <summary>False when there is no hall to be had.</summary>
    public async Routine<bool> Load()
    {
        await Wait.Until(() => _loading is null or { IsEnded: true });
        return IsLoaded;
    }

    async Routine Fetch(GachaFacilityObjectView objects, GachaSekibanTemplateData tablets)
    {
        var group = await AssetGroups.Load(Object, HALL, TABLETS);
        if (group.Get<Template>(0) is not { } template || group.AssetRequestOps[1]?.GetAllAssets() is not { } models)
        {
            group.UnloadAsset();
            return;
        }
        Furnish(template.Create(objects.Background), objects);
        var looks = models.OfType<Template>().ToDictionary(static model => model.Name);
        tablets.Fill([.. Enum.GetValues<Rarity>().Select(rarity => LooksOf(rarity, looks))]);
        group.KeepFor(Object);
        IsLoaded = true;
    }

    static void Furnish(SceneObject hall, GachaFacilityObjectView objects)
    {
        Take("arch", objects.Arch);
        Take("sun_moon", objects.SunMoon);
        Take("tablets", objects.Tablets);
        hall.Find("sky_round")?.Add<GachaStageRotater>();
        hall.Find("cloud_far")?.Add<GachaStageRotater>();
        if (hall.Find("sea") is { } sea)
        {
            sea.Add<GachaOceanUpDown>();
            sea.Add<GachaOceanUVScroll>();
        }
        hall.Find("waves")?.Add<GachaWaveUVScroll>();

        void Take(string name, SceneObject place) => hall.Find(name)?.Parent = place;
    }

    // Points have no rarity of their own; they come as plain as the plainest things.
    static GachaSekibanTemplateData.SekibanTemplateComponentData LooksOf(Rarity rarity, Dictionary<string, Template> looks)
    {
        var name = (rarity is Rarity.ALL or Rarity.NONE ? Rarity.N : rarity).ToString().ToLowerInvariant();
        return new()
        {
            rarity = rarity,
            sekibanTemplate = looks.GetValueOrDefault("tablet_" + name),
            pedestalTemplate = looks.GetValueOrDefault("pedestal_" + name),
        };
    }
}

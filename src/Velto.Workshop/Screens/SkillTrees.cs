namespace Velto.Workshop;

/// <summary>The skill tree of a weapon, as the game opens it. With a node to learn, the show plays again and again.</summary>
public sealed class SkillTrees : ServedPage
{
    public string Weapon { get; set; } = "weapon-sword-high-water-mark";
    public int Level { get; set; } = 120;
    public int[] Learnt { get; set; } = [1, 2, 3, 4, 100, 101, 300, 301];

    /// <summary>The whole tree, seen from its greatest height.</summary>
    public bool IsFar { get; set; }
    public int Learn { get; set; }

    protected override IEnumerable<string?> Needs() =>
        [
            "skilltree",
            "tree-",
            "ef/ef_ui_godlay",
            "ef/ef_en_inlight",
            "se_skilltree",
            "bgm_common_010",
            "bgm_common_007",
            WeaponData.AssetId,
        ];

    UserWeaponData WeaponData =>
        new(Works.UserWeaponDataManager.GetInitialUserWeaponData(Works.WeaponDataManager.GetData(Weapon)!))
        {
            UserWeaponId = "shown",
            Level = Level,
            SkillTreeIds = Learnt,
        };

    protected override async Routine Load()
    {
        Engine.Current.Root.GetOrAdd<OutGameAudioManager>();
        var kernel = Engine.Current.Kernel;
        var screen = kernel.Create<SkillTreeViewModel>()!;
        var view = (SkillTreeView)View.InstantiateFor(screen, Object)!;
        await Wait.Until(() => screen.OnLoadContentView);
        await Wait.Frame;
        screen.SkillTreeSelectBase!.Target = WeaponData;
        kernel.Events.Publish(new SkillTreeSubContentTypeChangeEvent { Type = SkillTreeSubContentType.WORLD_CONTENT });
        await Wait.Until(() => screen.SubContentType == SkillTreeSubContentType.WORLD_CONTENT);
        view.Object.AllBelow<SkillTreeUIController>().Single().UpdateWeaponParameter(WeaponData);
        if (IsFar)
            view.LookDownSkillTree(null);
        if (Learn > 0)
            Run(Show(screen.SkillTreeNodeList!));
    }

    async Routine Show(SkillTreeNodeListViewModel nodes)
    {
        await Wait.Seconds(1.5f);
        var tapped = SkillTreeViewManager.Instance.NodeDict[Learn];
        for (var node = tapped; node is { Data: { IsLearning: false } data }; node = node.Parent)
            nodes.CompleteCandidateList.Add(data);
        nodes.SkillTreeActionType = SkillTreeActionType.COMPLETE;
    }
}

static class SkillTreesSamples
{
    [Sample]
    static void SSR(SkillTrees page) { }

    [Sample]
    static void SR(SkillTrees page)
    {
        page.Weapon = "weapon-sword-weathervane";
        page.Level = 90;
    }

    [Sample]
    static void R(SkillTrees page)
    {
        page.Weapon = "weapon-sword-harbour-issue";
        page.Level = 15;
        page.Learnt = [];
    }

    [Sample]
    static void FarSSR(SkillTrees page) => page.IsFar = true;

    [Sample]
    static void FarSR(SkillTrees page)
    {
        SR(page);
        page.IsFar = true;
    }

    [Sample]
    static void FarR(SkillTrees page)
    {
        R(page);
        page.IsFar = true;
    }

    [Sample]
    static void Learning(SkillTrees page) => page.Learn = 111;
}

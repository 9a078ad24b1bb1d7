using Vessa;

namespace Velto;

/// <summary>Builds the characters that the player sees, from models, weapons and motions of the asset delivery. What is missing is replaced by a stand-in.</summary>
public class CharacterFactory : Singleton<CharacterFactory>
{
    static VeltoAssetManager Assets => VeltoAssetManager.Instance;

    // ---- people

    /// <param name="invoker">The character stands below it, and its assets go when it goes.</param>
    /// <param name="onComplete">Gets null when nothing could be built.</param>
    public async Routine CreateHumanoidChara<T>(
        CoreCharaCreateInfo createInfo,
        SceneObject invoker,
        Action<T?, LoadError?>? onComplete,
        bool withFallback = true
    )
        where T : BaseCharaController, new()
    {
        var requests = new List<IAssetRequestOp>();
        var made = await BuildHumanoid<T>(createInfo, invoker, withFallback, requests);
        GiveBackWith(made, requests);
        onComplete?.Invoke(made, null);
    }

    async Routine<T?> BuildHumanoid<T>(CoreCharaCreateInfo info, SceneObject invoker, bool withFallback, List<IAssetRequestOp> requests)
        where T : BaseCharaController, new()
    {
        // All on their way before the first is waited for.
        var isArmed = !string.IsNullOrEmpty(info.weaponAssetId) && info.weaponCategory != WeaponCategory.NONE;
        var prop = isArmed ? Asked(LoadProp(info.weaponAssetId, invoker)) : null;
        var figure = Asked(LoadCharaTemplate(info.assetId, info.rarity, info.limitBreak, invoker));
        var motions = Asked(LoadWeaponAnimationClips(info.skeletonType, info.weaponCategory, invoker));
        var extras = LoadAnimationClips(info.loadAnimationClipNameList, invoker).ConvertAll(Asked);
        await Wait.Until(() => requests.TrueForAll(static request => request.IsDone));
        if (invoker.IsDestroyed)
            return null; // what had come is given back already, and isn't missing

        Template? weapon = null;
        if (prop is not null)
        {
            if (prop.IsCanceled)
                return null;
            weapon = prop.GetAsset<Template>();
            if (weapon is null)
            {
                Log.Error(LogUtils.Fallback($"Fallback Prop {info.weaponAssetId}"));
                if (!withFallback)
                    return null;
                if (LoadFallbackWeaponTemplate(info.weaponAssetId, invoker) is { } other)
                    weapon = (await Wanted(other)).GetAsset<Template>();
            }
        }

        if (figure.IsCanceled)
            return null;
        var template = figure.GetAsset<Template>();
        if (template is null)
        {
            Log.Error(LogUtils.Fallback($"CharaTemplate : {info.assetId}"));
            if (!withFallback)
                return null;
            template = (await Wanted(LoadFallbackCharaTemplate(info.skeletonType, invoker))).GetAsset<Template>();
        }

        if (motions.IsCanceled)
            return null;
        var clips = MotionsOf(motions);
        if (clips.Count == 0)
        {
            Log.Error(LogUtils.AB($"WeaponClips is Null. : {info.assetId}"));
            return null;
        }
        foreach (var request in extras)
        {
            if (request.GetAsset<Motion>() is { } clip)
                clips.Add(clip);
            else
                Log.Error(LogUtils.AB($"AnimationClipのLoadに失敗しました. : {request.AssetBundleName}"));
        }

        var level = new SceneObject(info.assetId, invoker);
        var root = CreateCharaRoot(info.assetId, template, CharacterAssetUtility.LoadLocalSkeletonProperty(info.skeletonType), level);
        if (root is null)
        {
            level.Destroy();
            return null;
        }
        var controller = level.Add<T>();
        controller.Init(info, root, clips);
        if (weapon is not null)
            controller.AddWeapon(weapon, EquipWeaponType.MAIN);
        return controller;

        IAssetRequestOp Asked(IAssetRequestOp request)
        {
            requests.Add(request);
            return request;
        }

        async Routine<IAssetRequestOp> Wanted(IAssetRequestOp request)
        {
            Asked(request);
            await Wait.Until(() => request.IsDone);
            return request;
        }
    }

    public void ChangeWeapon(BaseCharaController charaCtrl, string weaponAssetId, Action? onComplete) =>
        Run(_ChangeWeapon(charaCtrl, weaponAssetId, onComplete));

    async Routine _ChangeWeapon(BaseCharaController charaCtrl, string weaponAssetId, Action? onComplete)
    {
        var prop = LoadProp(weaponAssetId, charaCtrl.Object);
        await Wait.Until(() => prop.IsDone);
        if (!prop.IsCanceled && prop.GetAsset<Template>() is null)
        {
            Log.Error(LogUtils.Fallback($"Fallback Prop {weaponAssetId}"));
            if (LoadFallbackWeaponTemplate(weaponAssetId, charaCtrl.Object) is { } other)
            {
                prop = other;
                await Wait.Until(() => prop.IsDone);
            }
        }
        var motions = LoadWeaponAnimationClips(charaCtrl.SkeletonType, weaponAssetId, charaCtrl.Object);
        await Wait.Until(() => motions.IsDone);
        if (!charaCtrl.IsDestroyed && !prop.IsCanceled && !motions.IsCanceled)
        {
            charaCtrl.RegisterAnimClipDic(MotionsOf(motions));
            if (charaCtrl.ChangeMainWeapon(prop.GetAsset<Template>()) is { } held)
                prop.SetUnloadTriggerObject(held); // who tries on many weapons keeps only one
        }
        onComplete?.Invoke();
    }

    public void RemoveWeapon(BaseCharaController charaCtrl, Action? onComplete) => Run(_RemoveWeapon(charaCtrl, onComplete));

    async Routine _RemoveWeapon(BaseCharaController charaCtrl, Action? onComplete)
    {
        var motions = LoadWeaponAnimationClips(charaCtrl.SkeletonType, WeaponCategory.GLOVE, charaCtrl.Object);
        await Wait.Until(() => motions.IsDone);
        if (!charaCtrl.IsDestroyed && !motions.IsCanceled)
        {
            charaCtrl.RegisterAnimClipDic(MotionsOf(motions));
            charaCtrl.RemoveWeapon();
        }
        onComplete?.Invoke();
    }

    // ---- beasts

    /// <summary>Where anything is missing, the whole beast is replaced by a plain one.</summary>
    public async Routine CreateBeastChara<T>(CoreCharaCreateInfo createInfo, SceneObject invoker, Action<T?, LoadError?>? onComplete)
        where T : BaseCharaController, new()
    {
        IAssetRequestOp[] requests =
        [
            LoadSkeletonProperty(createInfo.skeletonType, invoker),
            LoadCharaTemplate(createInfo.assetId, createInfo.rarity, 0, invoker),
            LoadBeastAnimationClips(createInfo.skeletonType, invoker),
        ];
        await Wait.Until(() => requests.All(static request => request.IsDone));
        T? made = null;
        if (!invoker.IsDestroyed && !requests.Any(static request => request.IsCanceled))
        {
            var property = requests[0].GetAsset<SkeletonProperty>();
            var template = requests[1].GetAsset<Template>();
            var lack =
                property is null ? LogUtils.Fallback($"Fallback SkeletonProp : {createInfo.assetId}")
                : template is null ? LogUtils.Fallback($"BeastEnemy CharaTemplate : {createInfo.assetId}")
                : requests[2].GetAllAssets() is null
                    ? LogUtils.Character($"BeastEnemy AnimationClips  is null. All Fallback : {createInfo.assetId}")
                : null;
            if (lack is null)
                made = BuildBeast<T>(createInfo, template, property, MotionsOf(requests[2]), invoker);
            else
            {
                Log.Error(lack);
                Log.Error(
                    LogUtils.Fallback($"[CharacterFactory] CreateBeastChara, CreateFallBackBeastChara complete {createInfo.assetId}")
                );
                await CreateFallBackBeastChara<T>(createInfo, invoker, found => made = found);
            }
        }
        GiveBackWith(made, requests);
        onComplete?.Invoke(made, null);
    }

    public async Routine CreateFallBackBeastChara<T>(CoreCharaCreateInfo coreCharaCreateInfo, SceneObject invoker, Action<T?>? onComplete)
        where T : BaseCharaController, new()
    {
        var skeleton = coreCharaCreateInfo.skeletonType.Contains(CharacterDefine.CHARA_BOSS, StringComparison.Ordinal)
            ? "boss001"
            : "enem001";
        IAssetRequestOp[] requests =
        [
            LoadFallbackCharaTemplate(coreCharaCreateInfo.skeletonType, invoker),
            LoadBeastAnimationClips(skeleton, invoker),
        ];
        await Wait.Until(() => requests.All(static request => request.IsDone));
        var clips = MotionsOf(requests[1]);
        if (clips.Count == 0)
            Log.Error($"CreateFallBackBeastChara Fail {requests[1].AssetBundleName}");
        var made =
            clips.Count == 0
                ? null
                : BuildBeast<T>(
                    coreCharaCreateInfo,
                    requests[0].GetAsset<Template>(),
                    CharacterAssetUtility.LoadLocalSkeletonProperty(coreCharaCreateInfo.skeletonType),
                    clips,
                    invoker
                );
        GiveBackWith(made, requests);
        onComplete?.Invoke(made);
    }

    T? BuildBeast<T>(
        CoreCharaCreateInfo info,
        Template? template,
        SkeletonProperty? property,
        IReadOnlyList<Motion> clips,
        SceneObject invoker
    )
        where T : BaseCharaController, new()
    {
        if (CreateCharaRoot(info.assetId, template, property, invoker) is not { } root)
            return null;
        var controller = root.Object.Add<T>();
        controller.Init(info, root, clips);
        return controller;
    }

    static void GiveBackWith(BaseCharaController? made, IEnumerable<IAssetRequestOp> requests)
    {
        foreach (var request in requests)
            if (made is null)
                request.UnloadAsset();
            else
                request.SetUnloadTriggerObject(made.Object);
    }

    // ---- parts

    static List<Motion> MotionsOf(IAssetRequestOp request) => [.. (request.GetAllAssets() ?? []).OfType<Motion>()];

    public CharaRoot? CreateCharaRoot(string assetId, Template? charaTemplate, SkeletonProperty? sklProp, SceneObject parent)
    {
        if (charaTemplate is null)
        {
            Log.Error($"Invalid No Asset : {assetId} ");
            return null;
        }
        var root = new SceneObject($"Root_{assetId}", parent).Add<CharaRoot>();
        var adjuster = new SceneObject(CharacterDefine.SCALE_ADJUSTER, root.Object).Add<CharaScaleAdjuster>();
        var fbx = charaTemplate.Create(adjuster.Object).GetOrAdd<FbxChara>();
        fbx.ApplySkeletonProperty(sklProp);
        fbx.Object.Add<AnimationEventNotify>();
        root.Init(fbx, adjuster, SetupShadow(adjuster.Object, fbx, sklProp?.shadowScale ?? 1));
        return root;
    }

    static CharacterShadow SetupShadow(SceneObject parent, FbxChara fbx, float scale)
    {
        var shadow = CharacterAssetUtility.LoadLocalCharacterShadow(parent);
        shadow.SklWaist = fbx.SklWaist;
        shadow.Object.Scale = new(scale);
        return shadow;
    }

    public IAssetRequestOp LoadCharaTemplate(string assetId, Rarity rarity, int limitbreak, SceneObject unloadTriggerObject) =>
        Assets.LoadAsset(ABInfoResolver.GetCharaModelName(assetId, rarity, limitbreak) ?? "", null, unloadTriggerObject);

    public IAssetRequestOp LoadFallbackCharaTemplate(string skeletonType, SceneObject unloadTriggerObject) =>
        Assets.LoadAsset(
            ABInfoResolver.GetFallbackCharaModelName(CharacterAssetUtility.GetFallbackCharaAssetId(skeletonType)) ?? "",
            null,
            unloadTriggerObject
        );

    public IAssetRequestOp LoadSkeletonProperty(string skeletonType, SceneObject unloadTriggerObject) =>
        Assets.LoadAsset(ABInfoResolver.GetPropertyABInfo(skeletonType)?.assetBundleName ?? "", null, unloadTriggerObject);

    public IAssetRequestOp LoadProp(string assetId, SceneObject unloadTriggerObject) =>
        Assets.LoadAsset(ABInfoResolver.GetPropModelName(assetId) ?? "", null, unloadTriggerObject);

    /// <summary>Null for gloves: bare hands serve as well.</summary>
    public IAssetRequestOp? LoadFallbackWeaponTemplate(string weaponAssetId, SceneObject unloadTriggerObject) =>
        ABInfoResolver.GetPropCategoryName(weaponAssetId) is { } category && !category.Contains("glove", StringComparison.Ordinal)
            ? CharacterAssetUtility.LoadFallbackWeaponTemplate(category, unloadTriggerObject)
            : null;

    public IAssetRequestOp LoadWeaponAnimationClips(string? skeltonType, WeaponCategory weaponCategory, SceneObject unloadTriggerObject) =>
        WeaponClips(skeltonType, CharacterDefine.ResolveWeaponType(weaponCategory), unloadTriggerObject);

    public IAssetRequestOp LoadWeaponAnimationClips(string? skeltonType, string weaponAssetId, SceneObject unloadTriggerObject) =>
        WeaponClips(skeltonType, CharacterDefine.ResolveWeaponName(ABInfoResolver.GetPropCategoryName(weaponAssetId)), unloadTriggerObject);

    static IAssetRequestOp WeaponClips(string? skeleton, string weapon, SceneObject unloadTriggerObject) =>
        Assets.LoadAsset(
            $"mot_{CharacterAssetUtility.ConvertSkeletonGiantToHuman(skeleton ?? "")}_{weapon}_clips.dat",
            null,
            unloadTriggerObject
        );

    public IAssetRequestOp LoadBeastAnimationClips(string skeltonType, SceneObject unloadTriggerObject) =>
        Assets.LoadAsset($"mot_{skeltonType}_clips.dat", null, unloadTriggerObject);

    public List<IAssetRequestOp> LoadAnimationClips(IReadOnlyList<string>? loadAnimClipList, SceneObject unloadTriggerObject) =>
        [.. (loadAnimClipList ?? []).Select(name => Assets.LoadAsset(name + ".dat", null, unloadTriggerObject))];
}

using Vessa;

namespace Velto;

/// <summary>Builds the models of one user's fighters and loads all that they will show and say.</summary>
/// <remarks>What a battle can't begin without is waited for; the rest is loaded behind it. The other file holds the effects.</remarks>
public partial class CharaCreateHelper : Component
{
    static VeltoAssetManager Assets => VeltoAssetManager.Instance;
    static InGameVoiceManager Voices => InGameVoiceManager.Instance;

    readonly List<CreateCharaData> _charaList = [];
    ModelLoading? _preLoading;
    CharacterShadow? _preloadShadow;
    bool _isFirstCharaCreated = true;

    /// <param name="onCharaCreated">Called when the model stands, or when it is clear that there will be none.</param>
    public async Routine Create(InGameCharaCreateInfo createInfo, InGameCharacter ingameChara, bool isMyUser, Action? onCharaCreated)
    {
        _charaList.Add(new(createInfo, ingameChara));
        if (!isMyUser && !createInfo.IsEnemy)
            ShowPreload();
        if (isMyUser)
            LoadAhead(createInfo, ingameChara);
        await CreateModel(createInfo, ingameChara, onCharaCreated);
        if (ingameChara.IsDestroyed)
            return;
        if (ingameChara.IsBodyLost)
            HidePreload();
        onCharaCreated?.Invoke();
        if (isMyUser)
            await LoadMyUserAssets(createInfo, ingameChara, null);
        if (createInfo.IsEnemyBoss())
            await LoadInitBossAssets(createInfo, ingameChara);
        LoadRestAsset();
    }

    async Routine CreateModel(InGameCharaCreateInfo info, InGameCharacter chara, Action? onLateModel)
    {
        var isHumanoid = CharacterDefine.IsHumanoidSkeleton(info.skeletonType);
        var factory = CharacterFactory.Instance;
        var building = Run(
            isHumanoid
                ? factory.CreateHumanoidChara<BaseCharaController>(HumanoidOf(info), Object, Take)
                : factory.CreateBeastChara<BaseCharaController>(
                    CoreCharaCreateInfo.CreateBeastCreateInfo(info.assetId, info.skeletonType),
                    Object,
                    Take
                )
        );
        await TimerUtils.WaitUntilWithTimeOut(() => building.IsEnded, InGameDefine.LOAD_CHARACTER_ASSET_TIMEOUT);
        if (building.IsEnded)
            return;
        // The battle goes on without it; a model that still comes is put in then.
        LogTimeOut(info, isHumanoid);
        chara.AddChara(null);

        void Take(BaseCharaController? model, LoadError? error)
        {
            if (chara.IsDestroyed)
            {
                model?.Object.Destroy();
                return;
            }
            if (model is not null)
                Run(Model.MakeReady(model.Object)); // a hunt's lobby hides the field
            var isLate = chara.IsBodyLost;
            chara.AddChara(model);
            // It has been reported without a body, and nobody else would show this one. A dead enemy has left already.
            if (isLate && (chara.IsPlayerCharacter || !chara.IsDead))
                onLateModel?.Invoke();
        }
    }

    static CoreCharaCreateInfo HumanoidOf(InGameCharaCreateInfo info) =>
        CoreCharaCreateInfo.CreateHumanoidInfo(
            info.assetId,
            info.skeletonType,
            info.rarity,
            info.limitBreak,
            info.AttackWeaponAssetId,
            info.AttackWeaponCategory,
            info.loadAnimationClipNameList,
            IdleType.IDLE
        );

    static void LogTimeOut(InGameCharaCreateInfo info, bool isHumanoid)
    {
        Log.Warn($"[CharaCreateHelper] {(isHumanoid ? "CreateHumanoidChara" : "CreateBeastChara")} Timeout {info.assetId}");
        LogExecutor(isHumanoid ? "Vessa LoadExecutor" : "Vessa", VessaManager.LoadExecutor);
        LogExecutor("Vessa Downloader", VessaManager.DownloadExecutor);
    }

    static void LogExecutor(string name, IExecutor? executor)
    {
        if (executor is not null)
            Log.Warn(
                $"[CharaCreateHelper] {name} MaxParallel : {executor.MaxParallel}, ExecutingCount : {executor.ExecutingCount}, QueuedCount : {executor.QueuedCount}"
            );
    }

    // ---- before the battle

    // What will be waited for one by one is asked for at once, beside the model.
    void LoadAhead(InGameCharaCreateInfo info, InGameCharacter chara)
    {
        Run(LoadPicture(ABInfoResolver.GetCharaBustupThumbInfo(info.assetId, info.limitBreak), chara));
        Run(LoadSpecialSkillCutinImage(info, chara, null));
        LoadLines(info, InGameVoiceManager.INIT_PLAYER_VOICE_LIST.Cast<int>());
    }

    public virtual async Routine LoadMyUserAssets(InGameCharaCreateInfo createInfo, InGameCharacter ingameChara, Action<float>? onProgress)
    {
        await LoadPicture(ABInfoResolver.GetCharaBustupThumbInfo(createInfo.assetId, createInfo.limitBreak), ingameChara);
        await Within(InGameDefine.LOAD_SPECIAL_SKILL_EFFECT_TIMEOUT, LoadSpecialSkillEffect(createInfo, ingameChara, null));
        if (_isFirstCharaCreated)
        {
            await Within(InGameDefine.LOAD_SPECIAL_SKILL_CUTIN_IMAGE_TIMEOUT, LoadSpecialSkillCutinImage(createInfo, ingameChara, null));
            _isFirstCharaCreated = false;
        }
        await Within(InGameDefine.LOAD_INIT_PLAYER_VOICE_TIMEOUT, Voices.LoadInitPlayerVoice(createInfo.voiceId, null, onProgress));
    }

    public async Routine LoadInitBossAssets(InGameCharaCreateInfo createInfo, InGameCharacter inGameChara)
    {
        if (CharaEffectUtil.ResolveSpecialSkill(createInfo) is [_, ..])
            await LoadSpecialSkillCutinImage(createInfo, inGameChara, null);
        if (CharacterDefine.IsHumanoidSkeleton(createInfo.skeletonType))
            await Voices.LoadBossVoice(createInfo.voiceId, isInitLoad: true);
    }

    public async Routine LoadSpecialSkillCutinImage(InGameCharaCreateInfo info, InGameCharacter inGameChara, Action? onComplete)
    {
        await LoadPicture(ABInfoResolver.GetCharaHalfIllustInfo(info.CutinAssetId, info.limitBreak), inGameChara);
        onComplete?.Invoke();
    }

    static async Routine LoadPicture(LoadAssetBundleInfo? picture, InGameCharacter owner)
    {
        if (picture is not null)
            await Loaded(Assets.LoadAllAssets(picture.assetBundleName, owner.Object));
    }

    static async Routine<IAssetRequestOp> Loaded(IAssetRequestOp request)
    {
        await Wait.Until(() => request.IsDone);
        return request;
    }

    // A load that takes longer goes on, but nobody waits for it.
    async Routine Within(float seconds, Routine load)
    {
        var running = Run(load);
        await TimerUtils.WaitUntilWithTimeOut(() => running.IsEnded, seconds);
    }

    // ---- behind the battle

    /// <summary>For all who were recorded since the last time, also those whose models are still on their way.</summary>
    public virtual void LoadRestAsset()
    {
        var waiting = _charaList.Where(static one => !one.ingameChara.IsDestroyed).ToArray();
        _charaList.Clear();
        foreach (var (info, chara) in waiting)
        {
            Run(LoadEffect(info, chara));
            if (!info.IsEnemy)
                Run(LoadSpecialSkillCutinImage(info, chara, null));
            LoadLines(info, LinesOf(info, chara));
            Run(CreateBio(info, chara));
        }
    }

    void LoadLines(InGameCharaCreateInfo info, IEnumerable<int> lines)
    {
        if (!CharacterDefine.IsHumanoidSkeleton(info.skeletonType) || InGameCharaUtil.Quality is { IsVoiceOff: true })
            return;
        foreach (var line in lines)
            Run(Voices.Load(info.voiceId, line));
    }

    static IEnumerable<int> LinesOf(InGameCharaCreateInfo info, InGameCharacter chara)
    {
        var mode = InGameView.Data.InGameType;
        if (info.IsEnemy)
        {
            var boasts = info.IsEnemyBoss() && mode != InGameType.TUTORIAL;
            return InGameVoiceManager.HUMANOID_BOSS_VOICE_LIST.Where(line => boasts || !IsBossLine(line)).Cast<int>();
        }
        if (!chara.BelongUser.IsMyUser)
            return InGameVoiceManager.OTHER_PLAYER_VOICE_LIST.Cast<int>();
        var own = Enum.GetValues<BattleVoice>().Where(static line => !IsBossLine(line)).Cast<int>();
        return mode == InGameType.HUNT ? own.Concat(Enum.GetValues<HuntBattleVoice>().Cast<int>()) : own;
    }

    static bool IsBossLine(BattleVoice line) => line <= BattleVoice.BOSS_APPEAR;

    // ---- companion

    public bool HasShowableBio(InGameCharaCreateInfo createInfo)
    {
        if (createInfo.bioWeapon is not { Rarity: Rarity.SSR } bio)
            return false;
        if (string.IsNullOrEmpty(bio.AssetId))
            Log.Error($"InValid SSR Bio. AssetId is null or Empty : {bio.WeaponId}");
        return !string.IsNullOrEmpty(bio.AssetId);
    }

    // Beside the user and not below it, or it could not lag behind.
    public virtual Routine CreateBio(InGameCharaCreateInfo info, InGameCharacter charaCtrl) =>
        CreateBio(info, charaCtrl, Object.Parent, Object);

    protected async Routine CreateBio(InGameCharaCreateInfo info, InGameCharacter chara, SceneObject? parent, SceneObject chased)
    {
        if (!HasShowableBio(info))
        {
            if (chara.HasBio())
                chara.RemoveBio();
            return;
        }
        await PropFactory.Instance.CreateBioSSR(info.bioWeapon.AssetId, Object, Take);

        void Take(SceneObject? prop, SkeletonProperty? property)
        {
            if (prop is null || chara.IsDestroyed)
            {
                prop?.Destroy();
                return;
            }
            var bio = prop.GetOrAdd<InGameBiometrics>();
            prop.Parent = parent;
            prop.Layer = chara.BelongUser.Object.Layer;
            bio.SetChaseTarget(chased);
            bio.ApplyProp(property);
            chara.AttachBio(bio);
        }
    }

    // ---- placeholder

    public virtual void ShowPreload()
    {
        if (_preloadShadow == null)
        {
            _preloadShadow = CharacterAssetUtility.LoadLocalCharacterShadow(Object);
            _preloadShadow.Object.Name = "PreloadShadow";
        }
        _preLoading = _preLoading.Live ?? Object.AddChild<ModelLoading>();
        SetPreloadActive(true);
    }

    public virtual void HidePreload() => SetPreloadActive(false);

    void SetPreloadActive(bool isActive)
    {
        _preloadShadow?.Object.Active = isActive;
        _preLoading?.Object.Active = isActive;
    }
}

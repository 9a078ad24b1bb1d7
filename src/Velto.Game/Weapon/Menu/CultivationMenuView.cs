using Feature = Velto.ModuleLockDefine.Target;

namespace Velto;

/// <summary>The polishing bench, and before it a button for each way to grow.</summary>
public class CultivationMenuView : CultivationMenuViewBase
{
    const string STAGE_ASSETID = "stagecultivation.dat";
    const float SMALL = 0.6f,
        NEAR = 1,
        FAR = 0.9f,
        GROWING_SECONDS = 0.75f,
        BREATH_SECONDS = 15,
        FIELD_OF_VIEW = 50;
    const int NO_CHAPTER = -1;
    static readonly Vector2 LOCK_SIZE = new(440, 64);
    static readonly Vector3 LOCK_POSITION = new(-244, -32, 0),
        EYE = new(0, 2.5f, 9.5f),
        IN_VIEW = new(0, 0.9f, 0),
        BEHIND_THE_RING = new(0, 1, -6);

    [Scene]
    CultivationMenuBtn _weaponEnhanceBtn,
        _weaponLimitBreakBtn,
        _weaponEvolutionBtn,
        _skillTreeBtn,
        _dissolveBtn,
        _charaLimitBreakBtn;

    [Scene]
    SceneObject _uiContents,
        _sellButtonContainer,
        _world,
        _stageAnchor;

    [Scene]
    CultivationMenuMotionExecuter _motionExecuter;

    [Scene(Optional = true)]
    Template? _stageTemplate;

    bool _stageLoaded;

    /// <summary>The buttons have begun to slide in.</summary>
    public Action? OnStartTutorial { get; set; }
    public VeltoButtonBase EnhanceBtn => _weaponEnhanceBtn.VeltoButtonBase;

    protected override void Bind()
    {
        base.Bind();
        Run(LoadStage());
    }

    async Routine LoadStage()
    {
        var template = _stageTemplate;
        if (template is null)
        {
            var request = VeltoAssetManager.Instance.LoadAsset(STAGE_ASSETID, null, Object);
            await Wait.Until(() => request.IsDone);
            template = request.GetAsset<Template>();
        }
        if (this.InstantiateAsset(template) is { } stage)
        {
            stage.Parent = _stageAnchor;
            new SceneObject("Lanterns", stage) { Position = BEHIND_THE_RING }.Add<CultivationStageLantern>();
            var eye = new SceneObject("Eye", _world) { Position = EYE };
            eye.LookAt(IN_VIEW);
            ShellCameras.Film(_world, eye, FIELD_OF_VIEW);
        }
        else
            Log.Error($"LoadStage Error. {STAGE_ASSETID}");
        _stageLoaded = true;
    }

    protected override async Routine OnLoadContentView()
    {
        _motionExecuter.Setup(Object);
        await Wait.Until(() => _stageLoaded);
        _stageAnchor.Scale = new(SMALL);
        SetupBtns();
        await Wait.Frame;
        _stageAnchor.ScaleTo(NEAR, GROWING_SECONDS).OnDone(Breathe);
    }

    void Breathe() => _stageAnchor.ScaleTo(FAR, BREATH_SECONDS, Ease.InOutQuad).Repeat(back: true);

    protected override void OnStartContentView()
    {
        _motionExecuter.Execute();
        OnStartTutorial?.Invoke();
    }

    // ---- the buttons

    void SetupBtns()
    {
        Setup(_weaponEnhanceBtn, "WEAPON_ENHANCE", Feature.NONE, OutGameContentsType.WeaponEnhance);
        Setup(_weaponLimitBreakBtn, "LIMIT_BREAK", Feature.WEAPON_LIMIT_BREAK, OutGameContentsType.WeaponLimitBreak);
        Setup(_weaponEvolutionBtn, "WEAPON_EVOLUTION", Feature.EVOLUTION, OutGameContentsType.WeaponEvolution);
        Setup(_skillTreeBtn, "EVOLVETREE", Feature.NONE, OutGameContentsType.SkillTree);
        Setup(_dissolveBtn, "WEAPON_DISSOLVE", Feature.NONE, OutGameContentsType.WeaponDissolve);
        Setup(_charaLimitBreakBtn, "CHARA_LIMIT_BREAK", Feature.CHARACTER_LIMIT_BREAK, OutGameContentsType.CharacterLimitBreak);
        CommonUIFactory
            .Instance.CreateMiniSubButton(
                MiniSubButton.ButtonType.GRAY,
                _sellButtonContainer,
                MiniSubButton.ButtonWidth.WIDTH_288,
                I18nHelper.Get("WEAPON_SELL")
            )
            .OnClickHandler = () => ChangeCultivationContent(OutGameContentsType.WeaponSell);
    }

    /// <param name="feature">What a quest may keep closed; none is always open.</param>
    void Setup(CultivationMenuBtn button, string titleKey, Feature feature, OutGameContentsType content)
    {
        button.Setup(I18nHelper.Get(titleKey), () => ChangeCultivationContent(content));
        var chapter = feature == Feature.NONE ? NO_CHAPTER : GetRelationalChapterIfLocked(feature);
        if (chapter == NO_CHAPTER)
            return;
        var label = CommonUIFactory.Instance.CreateModuleLockLabel(button.Object, LOCK_POSITION, chapter, ModuleLockLabel.Size.L);
        label.Object.Size = LOCK_SIZE;
        button.Lock();
    }

    int GetRelationalChapterIfLocked(Feature module) => IsLocked(module) ? GetRelationalChapter(module) : NO_CHAPTER;

    bool IsLocked(Feature module)
    {
        var isLocked = false;
        ExecuteIsLocked(new ModuleLockCheckData { module = module, onValidate = answer => isLocked = answer });
        return isLocked;
    }

    int GetRelationalChapter(Feature module)
    {
        var chapter = NO_CHAPTER;
        ExecuteGetRelationalChapter(new ModuleLockRelationChapterGetData { module = module, onValidate = answer => chapter = answer });
        return chapter;
    }

    void ChangeCultivationContent(OutGameContentsType content)
    {
        _uiContents.Active = false;
        ExecuteChangeCultivationContent(content);
    }
}

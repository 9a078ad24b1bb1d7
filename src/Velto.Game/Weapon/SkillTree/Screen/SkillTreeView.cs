namespace Velto;

/// <summary>The choice of a weapon, or its tree in space with all that is flat over it.</summary>
public class SkillTreeView : SkillTreeViewBase
{
    const float NODES_HEIGHT = 0.01f;

    [Scene]
    SceneObject _3dContainer;

    [Scene]
    Template<SkillTreeNodeListView> _nodeListViewTemplate;

    [Scene]
    Template<SkillTree3DContentView> _3dContentViewTemplate;

    [Scene]
    Template<SkillTreeSelectBaseView> _baseSelectTemplate;

    [Scene]
    SkillTreeCameraController _cameraController;

    [Scene]
    SkillTreeGestureView _gestureView;

    [Scene]
    VeltoButtonBase _backButton;

    [Scene]
    SkillTreeUIController _uiController;

    [Scene]
    WeaponCultivationInformation _cultivationInfo;

    [Scene]
    SceneObject _bg;

    SkillTreeNodeListView? _nodeListView;
    SkillTree3DContentView? _3dContentView;
    SkillTreeSelectBaseView? _baseSelectView;

    /// <summary>For the guide of the first day: the screen is there.</summary>
    public Action? OnStartTutorial { get; set; }

    /// <summary>And: the whole tree is in view.</summary>
    public Action? On3DContentStart { get; set; }

    public VeltoButtonBase? TutorialWeaponThumb => _baseSelectView?.TutorialWeaponThumb;
    public VeltoButtonBase? TutorialOkButton => _baseSelectView?.TutorialOKButton;
    public VeltoButtonBase? SkillNodeButton => _uiController.TutorialSkillNodeButton;

    protected override Routine OnLoadContentView()
    {
        _gestureView.SetCameraController(_cameraController);
        CreateSelection();
        _backButton.OnClickHandler = BackToSelectBase;
        _backButton.SetActive(false);
        _uiController.SetParentComponent(_cultivationInfo);
        _uiController.RegisterResetClickHandler(ExecuteSkillTreeShowResetPopup);
        return base.OnLoadContentView();
    }

    void CreateSelection()
    {
        if (SkillTree is not { SkillTreeSelectBase: { } selection })
        {
            Log.Error("SkillTreeViewModel is null");
            return;
        }
        _baseSelectView = Instantiate<SkillTreeSelectBaseView>(_baseSelectTemplate, selection, _uiController.SubContent);
        _baseSelectView.SetParentContentComponent(_cultivationInfo);
        _baseSelectView.Init(ExecuteBackFromSkillTree);
    }

    protected override void OnStartContentView()
    {
        OnStartTutorial?.Invoke();
        base.OnStartContentView();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        SkillTreeViewManager.Instance.Clear();
    }

    // ---- from one half to the other

    protected override void SubContentTypeChanged(SkillTreeSubContentType value)
    {
        if (value == SkillTreeSubContentType.WORLD_CONTENT)
            ShowTree();
        else if (value == SkillTreeSubContentType.SELECT_BASE)
            ShowSelection();
    }

    void ShowTree()
    {
        if (SkillTree is not { SkillTree3DContent: { } content, SkillTreeNodeList: { Target: { } weapon } nodes })
        {
            Log.Error("SkillTreeViewModel is null");
            return;
        }
        OutGameAudioManager.Instance.PlayBGM(OutGameAudioManager.SKILLTREE_BGM);
        _baseSelectView.SetActive(false);
        _bg.Active = false;
        _3dContainer.Active = true;
        _3dContentView = Instantiate<SkillTree3DContentView>(_3dContentViewTemplate, content, _3dContainer);
        _3dContentView.Object.Rotation = Turn.Degrees(90, 0, 0);
        _3dContentView.Setup(weapon.Attribute);
        _nodeListView = Instantiate<SkillTreeNodeListView>(_nodeListViewTemplate, nodes, _3dContainer);
        _nodeListView.Object.Position = new(0, NODES_HEIGHT, 0);
        _nodeListView.Setup();
        _nodeListView.UIController = _uiController;
        _nodeListView.CameraController = _cameraController;
        _nodeListView.WorldContent = _3dContentView.SkillTreeContent;

        _backButton.SetActive(true);
        _cameraController.Reset();
        _gestureView.InitValue();
        _uiController.ChangeSubContentTypeToWorldContent();
        if (weapon.SkillTreeIds is [_, ..])
            _uiController.EnableResetButton();
        else
            _uiController.DisableResetButton();
        if (TutorialView.Instance?.IsForceTutorial() == true)
            _cameraController.LookDownAnimation(StartTreeTutorial);
        else
            _cameraController.FirstAnimation(() => _uiController.IsFirstAnimation = false);
    }

    void StartTreeTutorial()
    {
        _uiController.IsFirstAnimation = false;
        _uiController.ShowText();
        On3DContentStart?.Invoke();
    }

    void ShowSelection()
    {
        OutGameAudioManager.Instance.PlayBGM(OutGameAudioManager.WEAPON_ENHANCE_BGM);
        _bg.Active = true;
        _backButton.SetActive(false);
        _baseSelectView.SetActive(true);
        _baseSelectView?.Init(null);
        _uiController.ChangeSubContentTypeToSelectBase();
        _3dContentView.Live?.Object.Destroy();
        _nodeListView.Live?.Object.Destroy();
        _3dContainer.Active = false;
        SkillTreeViewManager.Instance.NodeDict.Clear();
    }

    // ---- back

    protected override void IsBackButtonPressedChanged(bool value)
    {
        if (!value)
            return;
        SkillTree!.IsBackButtonPressed = false;
        if (_backButton.Object.Active)
            BackToSelectBase();
        else if (_baseSelectView.Live is { Object.Active: true } selection)
            selection.OnBackButtonClick();
    }

    public void BackToSelectBase() => ExecuteBatckToSelectBase();

    public void BackToCultivationMenu() => ExecuteBackFromSkillTree();

    // ---- for the guide

    public void DisableScroll() => _baseSelectView?.DisableScroll();

    public void LookDownSkillTree(Action? onComplete) => _cameraController.LookDownAnimation(onComplete);

    public void TargetingSkillNode(Action? onComplete) => _cameraController.SkillNodeTargetingAnimation(onComplete);
}

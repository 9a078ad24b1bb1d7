using static Velto.SkillTreeDefine;

namespace Velto;

/// <summary>All that is flat over the tree: the weapon, the reset button, and a label and a button for each node.</summary>
public class SkillTreeUIController : Component
{
    const float FADE_SECONDS = 0.4f;
    const int RESET_FONT_SIZE = 35;

    /// <summary>The first skill of a new player's sword.</summary>
    const string TUTORIAL_SKILL = "skill-charge-mid-r-li-phy-12";

    [Scene]
    SceneObject _resetAnchor,
        _bgImage,
        _subContent,
        _textContainer,
        _buttonContainer,
        _canvasGroup,
        _textCanvasGroup;

    [Scene]
    Template<SkillTreeNodeText> _paramterNodeTextTemplate;

    [Scene]
    Template<SkillTreeSkillNodeText> _skillNodeTextTemplate;

    [Scene]
    Template<SkillTreeNodeButton> _buttonTemplate;

    [Scene]
    SkillTreeScaler _debugSlider;

    WeaponCultivationInformation? _cultivationInfo;
    MiniSubButton _resetButton = null!;
    VeltoButtonBase? _tutorialSkillNodeButton;
    bool _canReset;

    static SkillTreeViewManager Manager => SkillTreeViewManager.Instance;

    public SceneObject SubContent => _subContent;

    /// <summary>Until the camera's first flight has ended the labels come and go with the rest.</summary>
    public bool IsFirstAnimation { get; set; }
    public VeltoButtonBase? TutorialSkillNodeButton => _tutorialSkillNodeButton.Live;

    protected override void OnWake()
    {
        _resetButton = CommonUIFactory.Instance.CreateMiniSubButton(
            MiniSubButton.ButtonType.GRAY,
            _resetAnchor,
            MiniSubButton.ButtonWidth.WIDTH_288,
            I18nHelper.Get("RESET")
        );
        _resetButton.SetFontSize(RESET_FONT_SIZE);
        ChangeSubContentTypeToSelectBase();
        _debugSlider.SetActive(false);
        IsFirstAnimation = true;
    }

    protected override void OnEnabled() => Manager.CameraModeChanged += CameraModeChanged;

    protected override void OnDisabled() => Manager.CameraModeChanged -= CameraModeChanged;

    /// <summary>The panel comes and goes with the overlay from now on.</summary>
    public void SetParentComponent(WeaponCultivationInformation cultivationInfo)
    {
        _cultivationInfo = cultivationInfo;
        cultivationInfo.Object.Parent = _canvasGroup;
        cultivationInfo.UpdateDescription(I18nHelper.Get("WEAPON_BASE_SELECT_DIRECTION"));
    }

    // ---- the two halves of the screen

    public void ChangeSubContentTypeToSelectBase()
    {
        Tween.Stop(_canvasGroup);
        _canvasGroup.Alpha = 1;
        _canvasGroup.Touchable = true;
        _bgImage.Active = false;
        _resetButton.SetActive(false);
        RemoveNodeText();
        RemoveNodeButton();
        _cultivationInfo.SetActive(true);
        _cultivationInfo?.UpdateDescription(I18nHelper.Get("WEAPON_BASE_SELECT_DIRECTION"));
        HideLabelsAtOnce();
    }

    public void ChangeSubContentTypeToWorldContent()
    {
        _canvasGroup.Alpha = 0;
        _bgImage.Active = true;
        _resetButton.SetActive(true);
        _cultivationInfo?.UpdateDescription(I18nHelper.Get("SKILL_TREE_NODE_SELECT_DIRECTION"));
        Hide();
        CreateNodeText();
        CreateNodeButton();
        IsFirstAnimation = true;
        HideLabelsAtOnce();
    }

    void HideLabelsAtOnce()
    {
        Tween.Stop(_textCanvasGroup);
        _textCanvasGroup.Alpha = 0;
    }

    public void UpdateWeaponParameter(IUserWeaponData weapon) => _cultivationInfo?.SetParam(weapon);

    // ---- coming and going

    public void CameraModeChanged(object sender, CameraMode mode)
    {
        var isNear = mode == CameraMode.NEAR;
        if (isNear)
            Show();
        else
            Hide();
        if (!IsFirstAnimation)
            return;
        if (isNear)
            ShowText();
        else
            HideText();
    }

    public void Show()
    {
        _canvasGroup.Touchable = true;
        _canvasGroup.FadeTo(1, FADE_SECONDS).OnDone(ApplyReset);
    }

    public void Hide()
    {
        _canvasGroup.Touchable = false;
        _canvasGroup.FadeTo(0, FADE_SECONDS);
    }

    public void ShowText() => _textCanvasGroup.FadeTo(1, FADE_SECONDS);

    public void HideText() => _textCanvasGroup.FadeTo(0, FADE_SECONDS);

    // ---- the reset button

    public void RegisterResetClickHandler(Action onClick) => _resetButton.OnClickHandler = onClick;

    public void EnableResetButton() => SetCanReset(true);

    public void DisableResetButton() => SetCanReset(false);

    void SetCanReset(bool value)
    {
        _canReset = value;
        ApplyReset();
    }

    void ApplyReset()
    {
        if (_canReset)
            _resetButton.EnableTap();
        else
            _resetButton.DisableTap();
    }

    // ---- labels

    public void CreateNodeText()
    {
        foreach (var node in Manager.NodeDict.Values)
            if (node.Data is { } data)
                switch (SkillTreeNodeUtils.GetNodeType(data))
                {
                    case NodeType.SKILL:
                        CreateSkillNodeText(data);
                        break;
                    case NodeType.PARAMETER:
                        CreateParameterNodeText(data);
                        break;
                }
    }

    public SkillTreeNodeText CreateParameterNodeText(ISkillTree data)
    {
        var type = SkillTreeNodeUtils.GetParameterType(data.EffectParam);
        var unit = type == SkillTreeDefine.ParameterType.CRITICAL ? "%" : "";
        var gain = SkillTreeNodeUtils.GetParameterPoint(data.EffectParam, type);
        var label = _paramterNodeTextTemplate.Create(_textContainer);
        label.Setup($"{SkillTreeNodeUtils.GetParameterPrefix(type, omit: false)} +{gain}{unit}", data.TreeNodeId, data.IsLearning);
        return Manager.NodeTextDict[data.TreeNodeId] = label;
    }

    public SkillTreeSkillNodeText CreateSkillNodeText(ISkillTree data)
    {
        var skill = data.Skill!;
        var label = _skillNodeTextTemplate.Create(_textContainer);
        label.Setup(skill.Name, data.TreeNodeId, data.IsLearning, skill.SkillType, skill.Category, skill.Attribute);
        Manager.NodeTextDict[data.TreeNodeId] = label;
        return label;
    }

    public void RemoveNodeText()
    {
        _textContainer.DestroyChildren();
        Manager.NodeTextDict.Clear();
    }

    // ---- buttons

    public void CreateNodeButton()
    {
        var isTutorial = TutorialView.Instance?.IsForceTutorial() == true;
        foreach (var (id, node) in Manager.NodeDict)
        {
            var button = _buttonTemplate.Create(_buttonContainer);
            button.SetSeType(VeltoButtonBase.SeType.NONE); // the node has a sound of its own
            button.Setup(id, node.HandledTapped);
            if (isTutorial && node.Data?.Skill?.SkillId == TUTORIAL_SKILL)
                _tutorialSkillNodeButton = button;
        }
    }

    public void RemoveNodeButton()
    {
        _buttonContainer.DestroyChildren();
        _tutorialSkillNodeButton = null;
    }
}

using static Velto.SkillTreeDefine;

namespace Velto;

/// <summary>What the nodes would give, and their price in points. Without enough points the OK button can't be used.</summary>
public class SkillTreeCompleteConfirmPopupView : SkillTreeCompleteConfirmPopupViewBase
{
    const float FRAME = 320,
        POINTS = 164,
        GAIN_ROW = 144,
        GAP = 16;
    const int GAINS_IN_ROW = 4;

    [Scene]
    SceneObject _requirePointAnchor,
        _ownPointAnchor,
        _luckPointAnchor,
        _parameterUINodeContainer,
        _skillUINodeContainer;

    [Scene]
    Template<SkillTreeUINode> _parameterUINode;

    [Scene]
    Template<SkillDetailMiniPopupView> _skillDetailTemplate;

    [Scene]
    Label _parameterEmptyText,
        _skillEmptyText;

    LabeledNumber _requirePoint = null!,
        _luckPoint = null!;
    DiffNumber _ownPoint = null!;

    /// <summary>For the guide of the first day.</summary>
    public Action? OnStart { get; set; }
    public VeltoButtonBase? TutorialOKButton => _buttonTemplate?.BtnDic.GetValueOrDefault(I18nHelper.Get("OK"));

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        if (SkillTreeCompleteConfirmPopup is { Target: { } weapon, CompleteList: var nodes })
        {
            _skillEmptyText.SetActive(false);
            _parameterEmptyText.SetActive(false);
            if (nodes.Count > 0)
                CreateSkillTreeUINode([.. nodes]);
            var required = nodes.Sum(node => SkillTreeNodeUtils.GetRequiredSkillTreePoint(weapon.Rarity, node.TreeNodeId));
            var own = SkillTreeNodeUtils.GetOwnSkillTreePoint(weapon.Rarity, weapon.Level, weapon.SkillTreeIds);
            SetPointInformation(required, own);
            SetupFooterButton(own >= required);
        }
        return base.CreatePopup(data);
    }

    protected override void OnStartPopup()
    {
        OnStart?.Invoke();
        base.OnStartPopup();
    }

    // ---- what it gives

    void CreateSkillTreeUINode(List<ISkillTree> nodes)
    {
        var gains = UnionData(nodes);
        foreach (var (type, gain) in gains)
        {
            var row = _parameterUINode.Create(_parameterUINodeContainer);
            row.SetGlowColor(SkillTreeNodeUtils.GetParameterColor(type));
            row.SetPointText(type == SkillTreeDefine.ParameterType.CRITICAL ? $"+{gain}%" : $"+{gain}");
            row.SetLabelText(SkillTreeNodeUtils.GetParameterPrefix(type, omit: true));
        }
        _parameterEmptyText.SetActive(gains.Count == 0);
        var skills = SkillTreeSkillList.Fill(_skillUINodeContainer, _skillDetailTemplate, nodes, _skillEmptyText);
        FitTo((gains.Count + GAINS_IN_ROW - 1) / GAINS_IN_ROW, skills);
    }

    // The popup is as high as what it has to tell.
    void FitTo(int gainRows, float skills)
    {
        var gains = Math.Max(1, gainRows) * GAIN_ROW + GAP;
        _parameterUINodeContainer.Size = _parameterUINodeContainer.Size with { Y = gains };
        _skillUINodeContainer.Offset = new(0, -(POINTS + gains + GAP));
        _skillEmptyText.Object.Offset = _skillUINodeContainer.Offset;
        SetSize(_bg.Object.Size with { Y = FRAME + POINTS + gains + GAP + skills });
    }

    static SortedDictionary<SkillTreeDefine.ParameterType, int> UnionData(List<ISkillTree> nodes)
    {
        var sums = new SortedDictionary<SkillTreeDefine.ParameterType, int>();
        foreach (var node in nodes)
        {
            if (SkillTreeNodeUtils.GetNodeType(node) != NodeType.PARAMETER)
                continue;
            var type = SkillTreeNodeUtils.GetParameterType(node.EffectParam);
            sums[type] = sums.GetValueOrDefault(type) + SkillTreeNodeUtils.GetParameterPoint(node.EffectParam, type);
        }
        return sums;
    }

    // ---- what it costs

    void SetPointInformation(int require, int own)
    {
        var factory = CommonUIFactory.Instance;
        var points = I18nHelper.Get("SKILL_TREE_OWN_PT");
        _requirePoint = factory.CreateLargeLabeledNumber(
            _requirePointAnchor,
            I18nHelper.Get("SKILL_TREE_REQUIRED_PT"),
            LabelType.NONE,
            null
        );
        _luckPoint = factory.CreateLargeLabeledNumber(_luckPointAnchor, points, LabelType.NONE, null);
        _ownPoint = factory.CreateLargeDiffNumber(_ownPointAnchor, points, LabelType.NONE, null);
        var isEnough = own >= require;
        _ownPoint.SetActive(isEnough);
        _luckPoint.SetActive(!isEnough);
        _requirePoint.SetNumber(require);
        _ownPoint.SetNumber(own, own - require);
        _luckPoint.SetNumber(own);
        if (!isEnough)
            _requirePoint.SetNumTextColor(VeltoConfig.CAUTION_RED_TEXT_COLOR);
    }

    void SetupFooterButton(bool isSufficient) =>
        _buttonTemplate?.AddFooterButton(
            [
                new(MainButton.ButtonType.GRAY, I18nHelper.Get("CANCEL"), ExecuteClosePopup),
                new(MainButton.ButtonType.ORANGE, I18nHelper.Get("OK"), isSufficient ? ExecuteUseSkillTreePoint : null),
            ],
            true
        );
}

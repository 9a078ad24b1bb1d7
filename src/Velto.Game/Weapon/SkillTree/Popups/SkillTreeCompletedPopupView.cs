using static Velto.SkillTreeDefine;

namespace Velto;

/// <summary>The new skills, the points that are left, and the parameters, which rise before the player's eyes.</summary>
public class SkillTreeCompletedPopupView : SkillTreeCompletedPopupViewBase
{
    const float PAUSE_SECONDS = 0.2f,
        FRAME = 320,
        NUMBERS = 500;

    [Scene]
    SceneObject _diffNumberAnchor,
        _skillUINodeContainer;

    [Scene]
    Template<SkillDetailMiniPopupView> _skillDescriptionTemplate;

    [Scene]
    Label _skillEmptyText;

    [Scene]
    DiffStatusContainer _diffStatusContainer;

    DiffNumber _diffNumber = null!;

    /// <summary>For the guide of the first day.</summary>
    public Action? OnStart { get; set; }
    public VeltoButtonBase? TutorialOKButton => _buttonTemplate?.BtnDic.GetValueOrDefault(I18nHelper.Get("OK"));

    protected override async Routine CreatePopup(GenericPopupData? data)
    {
        AddFooterButton(MainButton.ButtonType.ORANGE, "OK", ExecuteClosePopup);
        if (SkillTreeCompletedPopup is not { Target: { } weapon } popup)
        {
            await base.CreatePopup(data);
            return;
        }
        List<ISkillTree> nodes = [.. popup.CompleteList];
        var skills = SkillTreeSkillList.Fill(_skillUINodeContainer, _skillDescriptionTemplate, nodes, _skillEmptyText);
        SetSize(_bg.Object.Size with { Y = FRAME + NUMBERS + skills });
        var required = nodes.Sum(node => SkillTreeNodeUtils.GetRequiredSkillTreePoint(weapon.Rarity, node.TreeNodeId));
        var own = SkillTreeNodeUtils.GetOwnSkillTreePoint(weapon.Rarity, weapon.Level, weapon.SkillTreeIds);
        _diffNumber = CommonUIFactory.Instance.CreateLargeDiffNumber(
            _diffNumberAnchor,
            I18nHelper.Get("SKILL_TREE_OWN_PT"),
            LabelType.NONE,
            null
        );
        _diffNumber.SetNumber(own, own - required);
        _diffStatusContainer.SetParameter(weapon.Param);
        await base.CreatePopup(data);
        await Wait.Seconds(PAUSE_SECONDS);
        _diffStatusContainer.ShowAfterParameter(After(weapon.Param, nodes), 1);
    }

    static ParameterData After(IParameterData before, List<ISkillTree> nodes) =>
        new()
        {
            Hp = before.Hp + Gain(nodes, SkillTreeDefine.ParameterType.HP),
            Critical = before.Critical + SkillTreeNodeUtils.GetCriticalPoint(nodes),
            Speed = before.Speed + Gain(nodes, SkillTreeDefine.ParameterType.SPEED),
            PhysicalAttack = before.PhysicalAttack + Gain(nodes, SkillTreeDefine.ParameterType.PHYSICAL_ATTACK),
            PhysicalDefense = before.PhysicalDefense + Gain(nodes, SkillTreeDefine.ParameterType.PHYSICAL_DEFENCE),
            MagicAttack = before.MagicAttack + Gain(nodes, SkillTreeDefine.ParameterType.MAGIC_ATTACK),
            MagicDefense = before.MagicDefense + Gain(nodes, SkillTreeDefine.ParameterType.MAGIC_DEFENCE),
        };

    static int Gain(List<ISkillTree> nodes, SkillTreeDefine.ParameterType type) => SkillTreeNodeUtils.GetParameterPoint(nodes, type);

    protected override void OnStartPopup()
    {
        OnStart?.Invoke();
        base.OnStartPopup();
    }
}

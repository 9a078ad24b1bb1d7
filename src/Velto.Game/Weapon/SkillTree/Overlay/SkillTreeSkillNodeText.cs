namespace Velto;

/// <summary>The name of a skill under its node, with the kind of skill that it is.</summary>
public class SkillTreeSkillNodeText : SkillTreeNodeText
{
    [Scene]
    ChargeSkillIcon _chargeSkillIcon;

    [Scene]
    ChainSkillIcon _chainSkillIcon;

    SkillType _type;

    SkillIcon? Icon =>
        _type switch
        {
            SkillType.CHARGE => _chargeSkillIcon,
            SkillType.CHAIN => _chainSkillIcon,
            _ => null,
        };

    public void Setup(string text, int treeNodeId, bool isLerning, SkillType type, SkillCategory category, Attribute attr)
    {
        Setup(text, treeNodeId, isLerning);
        _type = type;
        Icon?.UpdateIcon(attr, category);
        Icon.SetActive(true);
    }

    public override void Hide()
    {
        base.Hide();
        Icon.SetActive(false);
    }

    public override void Show()
    {
        base.Show();
        Icon.SetActive(true);
    }
}

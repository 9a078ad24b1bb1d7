namespace Velto;

/// <summary>A chain skill: a dark pictogram in the frame of its attribute.</summary>
public class ChainSkillIcon : SkillIcon
{
    public enum Size
    {
        SIZE_150 = 150,
        SIZE_108 = 108,
        SIZE_72 = 72,
    }

    const float ORG_SIZE = 150;

    public override void UpdateIcon(Attribute attr, SkillCategory category)
    {
        _icon.Sprite = Sprite.Named(GlyphOf(category));
        _icon.Color = Color.Named("ink");
        _frame.Sprite = CommonUIFactory.Instance.GetChainSkillFrame(attr);
    }

    public void SetSize(Size size) => Object.Scale = new((int)size / ORG_SIZE, (int)size / ORG_SIZE, 1);

    /// <summary>The bare pictogram, to be coloured.</summary>
    internal static string GlyphOf(SkillCategory category) =>
        category switch
        {
            SkillCategory.PHYSICAL_ATTACK => "glyph_sword",
            SkillCategory.MAGIC_ATTACK => "glyph_magic",
            SkillCategory.JAMMING => "glyph_jamming",
            SkillCategory.DEBUFF => "glyph_debuff",
            SkillCategory.BUFF => "glyph_grow",
            SkillCategory.DEFENSE => "glyph_shield",
            _ => "icon_null",
        };
}

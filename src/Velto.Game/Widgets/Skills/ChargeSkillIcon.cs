namespace Velto;

/// <summary>A charge skill: a pictogram in the colours of its attribute.</summary>
public class ChargeSkillIcon : SkillIcon
{
    public enum Size
    {
        SIZE_144 = 144,
        SIZE_102 = 102,
        SIZE_72 = 72,
    }

    const float ORG_SIZE = 144;

    public override void UpdateIcon(Attribute attr, SkillCategory category)
    {
        _icon.Sprite = Sprite.Named(ChainSkillIcon.GlyphOf(category));
        _frame.Sprite = CommonUIFactory.Instance.GetChargeSkillFrame(attr);
        Gradient.Get(_icon.Object).UpdateGradient(Gradient.DIRECTION.TILT, ResolveColors(attr));
    }

    public void SetSize(Size size) => Object.Scale = new((int)size / ORG_SIZE, (int)size / ORG_SIZE, 1);

    public static Color[] ResolveColors(Attribute attr) =>
        attr switch
        {
            Attribute.DARK => [new(1, 0.6314f, 0.9765f), new(0.5804f, 0.5294f, 0.9961f), new(0.1373f, 0.2510f, 0.7529f)],
            Attribute.EARTH => [new(0.9412f, 0.6745f, 0.2157f), new(0.9412f, 0.6745f, 0.2157f), new(0.6353f, 0.2314f, 0.0118f)],
            Attribute.LIGHT => [new(0.9882f, 1, 0.6706f), new(0.9137f, 0.8314f, 0.2863f), new(0.8667f, 0.7216f, 0.0431f)],
            Attribute.WATER => [new(0, 0.8941f, 1), new(0.2901f, 0.6235f, 0.8823f), new(0.3607f, 0.3373f, 0.8078f)],
            Attribute.WIND => [new(0.7137f, 0.9765f, 0.5569f), new(0.2392f, 0.8549f, 0.4196f), new(0.0078f, 0.4471f, 0.4745f)],
            _ => [new(1, 0.47f, 0), new(0.9686f, 0.0784f, 0.0784f)],
        };
}

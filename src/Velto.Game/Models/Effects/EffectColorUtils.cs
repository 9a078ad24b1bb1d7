namespace Velto;

/// <summary>The colour of each attribute, and the names of the effects that come in those colours.</summary>
public static class EffectColorUtils
{
    public static readonly Color NONE_COLOR = new(0.65f, 0.59f, 1),
        FIRE_COLOR = new(1, 0.27f, 0.19f),
        WATER_COLOR = new(0.39f, 0.98f, 1),
        WIND_COLOR = new(0.38f, 1, 0.39f),
        EARTH_COLOR = new(1, 0.49f, 0.15f),
        LIGHT_COLOR = new(1, 0.97f, 0.43f),
        DARK_COLOR = new(0.6f, 0.1f, 1);

    public static Color GetAttrColor(Attribute attr)
    {
        switch (attr)
        {
            case Attribute.NONE:
                return NONE_COLOR;
            case Attribute.FIRE:
                return FIRE_COLOR;
            case Attribute.WATER:
                return WATER_COLOR;
            case Attribute.WIND:
                return WIND_COLOR;
            case Attribute.EARTH:
                return EARTH_COLOR;
            case Attribute.LIGHT:
                return LIGHT_COLOR;
            case Attribute.DARK:
                return DARK_COLOR;
            default:
                Log.Error($"Invalid Attribute : {attr}");
                return Color.White;
        }
    }

    public static string? GetAttrEffectTemplateName(string? baseName, Attribute attribute, EffectDefine.EffectLv efLv)
    {
        if (!string.IsNullOrEmpty(baseName))
            return $"{baseName}_{EffectDefine.AttributeToIntString(attribute)}{EffectDefine.GetEffectLvKey(efLv)}";
        Log.Error("baseName is null or empty");
        return null;
    }
}

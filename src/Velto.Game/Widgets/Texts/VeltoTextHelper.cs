namespace Velto;

/// <summary>The three kinds of lettering.</summary>
[Spare]
public enum DynamicFontType
{
    A_OTF_FolkPro_Bold,
    A_OTF_FolkPro_Heavy,
    FOT_NewRodinProN_DB,
}

/// <summary>Sets the text beside it to one of the game's faces, sizes and colours.</summary>
[Spare]
public class VeltoTextHelper : Component
{
    public enum FontSize
    {
        SIZE_48,
        SIZE_42,
        SIZE_36,
        SIZE_30,
        SIZE_26,
        SIZE_22,
        SIZE_20,
    }

    public enum TextColor
    {
        WHITE,
        GRAY,
        BLACK,
        ORANGE,
        RED,
        SKYBLUE,
        DARKGRAY,
    }

    static readonly TextFace[] Faces = [TextFace.Bold, TextFace.Heavy, TextFace.Medium];
    static readonly int[] Sizes = [48, 42, 36, 30, 26, 22, 20];

    // csharpier-ignore
    static readonly Color[] Colors =
    [
        VeltoConfig.NORMAL_TEXT_COLOR, VeltoConfig.WEAK_TEXT_COLOR, VeltoConfig.BLACK_TEXT_COLOR, VeltoConfig.ATTENTION_ORANGE_TEXT_COLOR,
        VeltoConfig.CAUTION_RED_TEXT_COLOR, VeltoConfig.MINUS_BLUE_TEXT_COLOR, VeltoConfig.NAGATION_COLOR
    ];

    Label Text => Object.GetOrAdd<Label>();

    public void SetFont(DynamicFontType dynamicFont) => Text.Style = Text.Style with { Face = Faces[(int)dynamicFont] };

    public void SetFontSize(FontSize fontSize) => Text.Style = Text.Style with { Size = Sizes.ElementAtOrDefault((int)fontSize) };

    public void SetTextColor(TextColor textColor) => Text.Color = Enum.IsDefined(textColor) ? Colors[(int)textColor] : Color.White;
}

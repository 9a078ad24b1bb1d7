namespace Velto;

/// <summary>What a popup shows around its own content: title, buttons, and how the screen behind it is dimmed.</summary>
public class PopupData
{
    public string? Title;
    public DynamicBgType DynamicBgType = DynamicBgType.BLUR_AND_BLACK;

    /// <summary>Whether the screen behind is still drawn.</summary>
    public bool visibleSrcSceneObject;
    public PopupFooterButtonType ButtonType;

    /// <summary>Further buttons.</summary>
    public List<PopupFooterButtonElementTypeData> ButtonDatas = [];
}

namespace Velto.Tools;

/// <summary>Shows a person of the game's data.</summary>
public class InGameCharaButton : VeltoButtonBase
{
    [Scene]
    Label _text;

    public InGameCharaCreateInfo Info { get; private set; } = null!;

    public void Setup(InGameSimpleCharaCheck target, InGameCharaCreateInfo info)
    {
        Info = info;
        _text.Text = $"{info.charaName}\n{info.assetId}\n{info.charaMasterId}";
        OnClickHandler = () => target.LoadCharacter(info);
    }
}

namespace Velto.Tools;

/// <summary>Shows somebody who only plays in stories.</summary>
[Spare]
public class InGameNpcButton : InGameCheckButton
{
    public void Setup(InGameSimpleCharaCheck target, InGameCharaCreateInfo info)
    {
        Write($"{info.charaName}\n{info.assetId}\n{info.charaMasterId}");
        OnClickHandler = () => target.LoadCharacter(info);
    }
}

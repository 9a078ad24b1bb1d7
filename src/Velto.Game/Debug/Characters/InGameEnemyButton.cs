namespace Velto.Tools;

/// <summary>Shows a beast of the game's data.</summary>
public class InGameEnemyButton : InGameCheckButton
{
    public InGameCharaCreateInfo Info { get; private set; } = null!;

    public void Setup(InGameSimpleCharaCheck target, InGameCharaCreateInfo info)
    {
        Info = info;
        Write($"{info.charaName}\n{info.assetId}\n{info.charaMasterId}");
        OnClickHandler = () => target.LoadEnemy(info);
    }
}

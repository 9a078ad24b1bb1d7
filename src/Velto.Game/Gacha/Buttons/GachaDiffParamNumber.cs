namespace Velto;

/// <summary>What the player has, or what a draw costs him.</summary>
[Spare]
public class GachaDiffParamNumber : DiffParamNumber
{
    SceneObject _fromObj => _fromText.Object;

    public void Setup(GachaUseType type, bool isNeed, bool isShortage)
    {
        _fromObj.Active = !isNeed;
        var caption = I18nHelper.Get(isNeed ? "NEED" : "HAVE");
        _labelType = type switch
        {
            GachaUseType.STONE or GachaUseType.PAID_STONE => DiffParamLabelType.STONE,
            GachaUseType.TICKET => DiffParamLabelType.TICKET,
            GachaUseType.GOLD => DiffParamLabelType.GOLD,
            _ => _labelType,
        };
        Setup();
        SetLabel(caption, _labelType);
        if (!isShortage)
            return;
        _fromObj.Active = false;
        _toText.Color = VeltoConfig.CAUTION_RED_TEXT_COLOR;
    }
}

namespace Velto;

/// <summary>Base of the pages from which can be drawn for stones: what they report, and the ways to their chances.</summary>
public abstract class GachaOfferView : Component
{
    [Scene]
    protected SceneObject _bottomTrans;

    [Scene]
    protected VeltoButtonBase _ratioPopupButton,
        _fixedRatioPopupButton;

    public Action<GachaDisplayData>? onGachaButtonTap,
        onBonusButtonTap;
    public Action<GachaRatioType>? onRatioTap,
        onFixedRatioTap;

    /// <summary>Where the page ends.</summary>
    public SceneObject BottomTrans => _bottomTrans;
}

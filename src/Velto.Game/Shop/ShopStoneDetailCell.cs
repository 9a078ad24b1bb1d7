namespace Velto.OutGame.Shop;

/// <summary>The player's stones: those that he was given, and those that he has paid for.</summary>
public class ShopStoneDetailCell : Component
{
    [Scene]
    SceneObject _earnedStoneAnchor,
        _paidStoneAnchor;

    LabeledNumber _earnedStone = null!,
        _paidStone = null!;

    protected override void OnWake()
    {
        _earnedStone = Create(_earnedStoneAnchor, "EARNED");
        _paidStone = Create(_paidStoneAnchor, "PAID");
    }

    static LabeledNumber Create(SceneObject anchor, string labelKey) =>
        CommonUIFactory.Instance.CreateSmallLabeledNumber(anchor, I18nHelper.Get(labelKey), LabelType.STONE);

    public void UpdateData(int earnedStone, int paidStone)
    {
        _earnedStone.SetNumber(earnedStone);
        _paidStone.SetNumber(paidStone);
    }
}

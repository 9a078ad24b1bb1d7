namespace Velto;

/// <summary>One thing that comes on top.</summary>
public class GachaBonusCell : Component
{
    [Scene]
    RewardThumbContainer rewardThumbContainer;

    [Scene]
    Label quantityText;

    public void UpdateData(GachaBonusData bonus, Look? look)
    {
        quantityText.Object.Active = bonus.DisplayQuantity;
        quantityText.Text = I18nHelper.Get("GACHA_BONUS_QUANTITY", bonus.Reward?.Quantity ?? 0);
        rewardThumbContainer.UpdateData(
            bonus.Reward,
            RewardThumbSize.SIZE_90,
            ItemThumbData.ThumbType.SIMPLE,
            null,
            null,
            (_, _) => Calm(look) // a picture comes with its own look
        );
        Calm(look);
    }

    // Taps belong to the strip.
    void Calm(Look? look)
    {
        if (IsDestroyed)
            return;
        foreach (var graphic in Object.AllBelow<Graphic>(inactive: true))
        {
            graphic.Hittable = false;
            if (look is { } spent)
                graphic.Look = spent;
        }
    }
}

namespace Velto;

/// <summary>Draws the player's step. It can always be tapped: who lacks stones is led to the shop.</summary>
public class GachaStepDrawButton : GachaDrawButton
{
    public override void UpdateData(GachaDisplayData data)
    {
        Data = data;
        _consumeTypeTxt.Text = I18nHelper.Get(data.UserConsumption?.StonePaymentType == StonePaymentType.PAID_ONLY ? "PAID" : "NEED");
        _firstBalloon.Active = false;
        ShowCount(data.DisplayDrawCount);
        ShowRegularPrice(data);
        _needTxt.Text = $"{data.UserConsumption?.Quantity:N0}";
        ColorPrice(data.IsDiscount ? VeltoConfig.ATTENTION_ORANGE_TEXT_COLOR : Color.White);
        SetLabels();
    }
}

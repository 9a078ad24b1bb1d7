namespace Velto;

/// <summary>The player's step, and what the steps are about.</summary>
public class GachaStepView : GachaOfferView
{
    const float defaultY = 213,
        shiftedY = 170;

    [Scene]
    StepGachaButtonHolder _buttonHolder;

    [Scene]
    Label _explanationText;

    public void Setup(GachaDetailData data)
    {
        var step = data.stepGachaSetGroupDisplayData;
        _buttonHolder.SetVisible(true);
        _buttonHolder.UpdateData(step.GachaDisplayData);
        _buttonHolder.onGachaButtonTap = option => onGachaButtonTap?.Invoke(option);
        _buttonHolder.onBonusButtonTap = option => onBonusButtonTap?.Invoke(option);
        _explanationText.Text = step.StepGachaSetGroupData.Description;
        _ratioPopupButton.OnClickHandler = () => onRatioTap?.Invoke(GachaRatioType.DEFAULT);
        ShowFixedRatio(
            step.GachaDisplayData.DisplayLabels?.Any(static label => label is GachaLabelType.FIXED_SR or GachaLabelType.FIXED_SSR) == true
        );
    }

    void ShowFixedRatio(bool isFixed)
    {
        _fixedRatioPopupButton.Object.Active = isFixed;
        _fixedRatioPopupButton.OnClickHandler = isFixed ? () => onFixedRatioTap?.Invoke(GachaRatioType.FIXED) : null;
        var ratio = _ratioPopupButton.Object;
        ratio.Offset = ratio.Offset with { Y = isFixed ? defaultY : shiftedY };
    }
}

namespace Velto;

/// <summary>What getting up again costs, and the seconds that are left to decide.</summary>
public class InGameContinuePopup : Component
{
    [Scene]
    Label _countDownTxt,
        _descTxt,
        _currentAmountTxt,
        _predictAmountTxt,
        _alertText;

    [Scene]
    SceneObject _goldContainer;

    [Scene]
    Image _ring;
    bool _notEnoughStone;
    int _needAmount,
        _remainingContineCount;

    public event Action? onTimeup;

    /// <param name="remainingContineCount">0 where there is no limit.</param>
    public void Setup(int amount, int neededAmount, int remainingContineCount)
    {
        _needAmount = neededAmount;
        _remainingContineCount = remainingContineCount;
        _notEnoughStone = amount < neededAmount;
        _currentAmountTxt.Write(amount);
        _predictAmountTxt.Write(amount - neededAmount);
        IsRemindedChanged(ContinueRemindType.NONE);
    }

    public void StartCountDown() => Run(CountDown());

    // It ends with the one time-up: a second one would give up twice.
    async Routine CountDown()
    {
        _ring.FillTo(0, InGameDefine.CONTINUE_COUNTDOWN_SECOND + 1, Ease.Linear);
        for (var count = InGameDefine.CONTINUE_COUNTDOWN_SECOND; count >= 0; count--)
        {
            CountDownChanged(count);
            await Wait.Seconds(1);
        }
        CountDownChanged(-1);
    }

    public void CountDownChanged(int count)
    {
        if (count < 0)
            onTimeup?.Invoke();
        _countDownTxt.Write(Math.Max(0, count));
    }

    public void IsRemindedChanged(ContinueRemindType type)
    {
        _goldContainer.Active = type != ContinueRemindType.RETIRE && !_notEnoughStone;
        _descTxt.Text = type switch
        {
            ContinueRemindType.CONTINUE => I18nHelper.Get("CONTINUE_REMIND"),
            ContinueRemindType.RETIRE => I18nHelper.Get("RETIRE_REMIND"),
            _ => Offer(),
        };
        _alertText.Text =
            type == ContinueRemindType.RETIRE ? I18nHelper.Get("RETIRE_ALERT")
            : _notEnoughStone ? I18nHelper.Get("CONTINUE_NOT_ENOUGH_STONE")
            : "";
    }

    string Offer()
    {
        var limit = _remainingContineCount == 0 ? "" : I18nHelper.Get("CONTINUE_LIMIT_COUNT", _remainingContineCount);
        return I18nHelper.Get("CONTINUE_DESC", _needAmount, limit);
    }
}

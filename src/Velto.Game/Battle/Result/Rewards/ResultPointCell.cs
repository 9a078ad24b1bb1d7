namespace Velto;

/// <summary>A row of the reward page whose number counts up from 0.</summary>
public class ResultPointCell : ResultCellBase
{
    [Scene]
    Label _cellTitleText,
        _noteText,
        _cellNumText;

    [Scene]
    Image _icon;
    ResultPointType _type;
    int _resultNum;
    Tween? _numberTween;
    bool _isNumberTweening;

    public ResultPointType PointType => _type;

    protected override void OnWake()
    {
        _cellNumText.Write(0);
        _icon.Sprite = Sprite.Named(
            _type switch
            {
                ResultPointType.EVENT_PT => "result_icon_event",
                ResultPointType.SCORE => "result_icon_score",
                _ => "result_icon_coin",
            }
        );
        AfterAwake();
    }

    protected virtual void AfterAwake() { }

    public virtual void SetResultData(BattleResult result) { }

    public void Setup(int num)
    {
        _resultNum = num;
        IsShow = true;
    }

    /// <summary>Something small to know about the number.</summary>
    public void SetNote(string text) => _noteText.Text = text;

    public void StartNumberTween(float duration)
    {
        if (_isNumberTweening)
            return;
        _isNumberTweening = true;
        // By the share: a float can't hold every digit of a large score.
        _numberTween = new Sequence()
            .For(_cellNumText)
            .Then(Tween.Value(0, 1, duration, share => _cellNumText.Write((int)((double)share * _resultNum))));
    }

    public void SkipNumberTween()
    {
        _isNumberTweening = true;
        _numberTween?.Stop();
        _cellNumText.Write(_resultNum);
    }
}

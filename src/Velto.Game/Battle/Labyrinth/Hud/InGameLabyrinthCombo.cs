namespace Velto;

/// <summary>Counts the party's hits at the right edge.</summary>
public class InGameLabyrinthCombo : InGameCombo
{
    const float SLIDE_DURATION = 0.3f;
    static readonly Vector2 HIDDEN = new(0, -220);
    static readonly Color BONUS_COLOR = Color.Bytes(255, 94, 201);

    protected override void OnWake()
    {
        _spBonusMoveTarget.Alpha = 0;
        _comboCanvasGroup.Alpha = 0;
    }

    public override void Init() => _cachedTr.Offset = HIDDEN;

    public override void Show() => _cachedTr.MoveTo(Vector2.Zero, SLIDE_DURATION);

    public override void Hide() => _cachedTr.MoveTo(HIDDEN, SLIDE_DURATION);

    public override void SpUpTween()
    {
        if (_spUpSeq is { IsRunning: true })
            return;
        _spUpSeq = new Sequence()
            .Then(_spBonusMoveTarget.FadeTo(1, 0.2f))
            .Then(_spBonusText.Object.Shake(0.6f, new(3, 3, 0)))
            .With(_spBonusText.ColorTo(BONUS_COLOR, 0.1f))
            .Pause(0.2f)
            .Then(_spBonusMoveTarget.FadeTo(0, 0.2f));
    }
}

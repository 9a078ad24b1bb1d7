namespace Velto;

/// <summary>The grades as lines one above the other, and a pointer that travels along them with the player's rate.</summary>
public class ResultHuntGraph : Component
{
    const float ARROW_RISE = 9,
        ABOVE_BEST = 45;

    [Scene(7)]
    Label[] _thresholdTexts;

    [Scene(7)]
    SceneObject[] _threasholds;

    [Scene]
    Image _arrow;
    float _afterPosY,
        _afterViaPosY;

    /// <summary>The two lines between which a rate lies.</summary>
    readonly record struct Bracket(int Lower, int Upper, int LowerLine, int UpperLine);

    public void Setup(int[] thresholds, int beforeRate, int afterRate)
    {
        var steps = thresholds.OrderDescending().Take(_threasholds.Length).ToArray();
        for (var i = 0; i < _threasholds.Length; i++)
        {
            _threasholds[i].Active = i < steps.Length;
            if (i < steps.Length)
                _thresholdTexts[i].Text = $"{steps[i]}";
        }
        var before = BracketOf(steps, beforeRate);
        SetArrow(HeightOf(before, beforeRate));
        _afterViaPosY = _arrow.Object.Offset.Y;
        if (beforeRate != afterRate)
            _afterViaPosY = _threasholds[beforeRate < afterRate ? before.UpperLine : before.LowerLine].Offset.Y + ARROW_RISE;
        _afterPosY = HeightOf(BracketOf(steps, afterRate), afterRate);
    }

    static Bracket BracketOf(int[] steps, int rate)
    {
        if (steps.Length == 0)
            return default;
        var lower = Array.FindIndex(steps, step => step <= rate);
        if (lower < 0)
            lower = steps.Length - 1;
        // Above the best grade the last two lines go on.
        if (lower == 0)
            lower = Math.Min(1, steps.Length - 1);
        var upper = Math.Max(0, lower - 1);
        return new(steps[lower], steps[upper], lower, upper);
    }

    float HeightOf(Bracket lines, int rate)
    {
        var low = _threasholds[lines.LowerLine].Offset.Y;
        var high = _threasholds[lines.UpperLine].Offset.Y;
        var share = lines.Upper == lines.Lower ? 0 : (rate - lines.Lower) / (float)(lines.Upper - lines.Lower);
        // The pole ends a little above the best grade, however far a rate may rise.
        return Math.Min(low + (high - low) * share, _threasholds[0].Offset.Y + ABOVE_BEST) + ARROW_RISE;
    }

    void SetArrow(float y) => _arrow.Object.Offset = _arrow.Object.Offset with { Y = y };

    public Vector2 GetArrowPosition() => _arrow.Object.Offset;

    public Sequence MoveGraphArrowToViaPosition(float duration) => MoveTo(_afterViaPosY, duration);

    public Sequence MoveGraphArrowToFinPosition(float duration) => MoveTo(_afterPosY, duration);

    Sequence MoveTo(float y, float duration) =>
        new Sequence()
            .At(0, static () => HudSounds.Play(SEAudioDefine.INGAME_HUNT_RESULT_COUNTUP))
            .At(0, _arrow.Object.MoveYTo(y, duration));

    public void DOComplete()
    {
        Tween.Stop(_arrow.Object);
        SetArrow(_afterPosY);
    }
}

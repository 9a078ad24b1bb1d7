namespace Velto;

/// <summary>A sunbeam that comes, turns a little and goes, again and again.</summary>
public class MapRayChild : Component
{
    const int SWAY = 10;
    static readonly Color Dark = new(0, 0, 0, 0);

    Vector3 _defaultEulerAngles;

    // One of each for good: beams play all the time, and the map must not leave garbage while it is dragged.
    Glide seq1 = null!,
        seq2 = null!;
    Quaternion _aim;
    float _turned,
        _lit;

    Quaternion Rest => Turn.Degrees(_defaultEulerAngles);

    protected override void OnWake()
    {
        _defaultEulerAngles = new(0, 0, Object.Angle);
        seq1 = new(this, () => _turned, SetTurned, Ease.OutQuad);
        seq2 = new(this, () => _lit, SetLit, Ease.Linear);
    }

    protected override void OnEnabled() => Play();

    protected override void OnFrame()
    {
        if (!seq2.IsRunning)
            Play();
    }

    protected override void OnDisabled() => Stop();

    void Play()
    {
        var duration = Chance.Between(2, 4);
        var delay = Chance.Between(0, 1.5f);
        var aim = _defaultEulerAngles + new Vector3(Sway(), Sway(), Sway());
        _aim = Turn.Degrees(aim);
        SetTurned(0);
        SetLit(0);
        seq1.To(1, 2 * duration, delay);
        seq2.To(2, 2 * duration, delay);

        static int Sway() => Chance.Below(2 * SWAY) - SWAY;
    }

    void Stop()
    {
        seq1.Stop();
        seq2.Stop();
    }

    void SetTurned(float share)
    {
        _turned = share;
        Object.Rotation = Quaternion.Slerp(Rest, _aim, share);
    }

    /// <param name="phase">Dark at 0 and at 2, brightest at 1.</param>
    void SetLit(float phase)
    {
        _lit = phase;
        Object.Get<Image>()!.Color = Color.Mix(Color.White, Dark, Math.Abs(phase - 1));
    }
}

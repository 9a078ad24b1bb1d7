namespace Velto;

/// <summary>How long the battle has lasted, in the upper left corner.</summary>
public class InGameWaveTime : InGameViewModuleBase
{
    public const long MAX_ELAPSED_TIME = (99 * 60 + 99) * TimeSpan.TicksPerSecond;
    static readonly Vector2 Hidden = new(-296, 0);

    // Ready made, because the time is told in every frame.
    static readonly string[] Seconds = [.. Enumerable.Range(0, 60).Select(static second => $":{second:D2}")];

    [Scene]
    Label _timerText;

    public long TargetTime { get; set; }
    SceneObject _moveTarget => Object;

    public void Init()
    {
        _moveTarget.Offset = Hidden;
        _timerText.Color = Color.Black;
    }

    public void Show() => Slide(Vector2.Zero, InGameView.Data.Tempo.waveTimeShowInfo);

    public void Hide() => Slide(Hidden, InGameView.Data.Tempo.waveTimeHideInfo);

    public void IsEnableChanged(bool isEnable) => _timerText.Object.Active = isEnable;

    public void OnChangeCurrentElapsedTime(long elapsedTime) => _ElapsedTimeChanged(elapsedTime);

    public void ElapsedTimeChanged(long elapsedTime) => _ElapsedTimeChanged(elapsedTime);

    public void _ElapsedTimeChanged(long elapsedTime)
    {
        if (elapsedTime > MAX_ELAPSED_TIME)
            return;
        var (minutes, seconds) = Math.DivRem((int)(Math.Max(0, elapsedTime) / TimeSpan.TicksPerSecond), 60);
        _timerText.Write(minutes, minutes < 10 ? "0" : "", Seconds[seconds]);
    }

    void Slide(Vector2 to, TweenInfo tempo)
    {
        if (_timerText.Object.Active)
            InGameTweenUtility.TweenAnchorPos(_moveTarget, to, tempo);
    }
}

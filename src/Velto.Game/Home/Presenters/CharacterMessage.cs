namespace Velto;

/// <summary>Base of the balloons of those who present a board: they pop up and type the line out.</summary>
public abstract class CharacterMessage : Component
{
    const float SecondsPerLetter = 0.045f;

    [Scene]
    SceneObject _plate;

    [Scene]
    Label _text;

    Tween? _typing;
    Action? _callback;

    /// <summary>The tail points at the speaker.</summary>
    public bool SpeakerIsRight
    {
        set => _plate.Scale = new(value ? -1 : 1, 1, 1);
    }

    protected override void OnWake() => Object.Scale = default;

    /// <returns>How long it takes.</returns>
    protected float Type(string line, Action? callback)
    {
        Tween.Stop(Object);
        Object.Scale = new(0.5f);
        Object.ScaleTo(1, 0.25f, Ease.OutBack);
        _typing?.Stop();
        _callback = callback;
        var seconds = line.Length * SecondsPerLetter;
        // What is not typed yet is there unseen, so that no word jumps to the next line halfway.
        _typing = Tween
            .Value(
                0,
                line.Length,
                seconds,
                typed => _text.Text = $"{line[..(int)typed]}<color=#00000000>{line[(int)typed..]}</color>",
                Ease.Linear
            )
            .OnDone(Finish);
        return seconds;
    }

    void Finish()
    {
        var callback = _callback;
        _callback = null;
        callback.SafeInvoke();
    }

    /// <summary>The whole line at once.</summary>
    public void Skip() => _typing?.Finish();

    protected override void OnDestroyed() => _typing?.Stop();
}

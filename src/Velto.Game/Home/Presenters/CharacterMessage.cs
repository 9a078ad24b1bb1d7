namespace Velto;

/// <summary>Base of the balloons of those who present a board: they pop up and type the line out.</summary>
public abstract class CharacterMessage : Component
{
    const float SecondsPerLetter = 0.045f;

    [Scene]
    SceneObject _plate;

    [Scene]
    TextEffect _text;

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
        var seconds = line.Length * SecondsPerLetter;
        _text.UpdateText(line, seconds, callback);
        if (seconds == 0)
            Skip(); // whoever waits for its end would wait for ever
        return seconds;
    }

    /// <summary>The whole line at once.</summary>
    public void Skip() => _text.Skip();
}

namespace Velto;

/// <summary>The balloon of those who present a board: it pops up and types the line out.</summary>
public class CharacterMessage : Component
{
    const float SecondsPerLetter = 0.045f;

    [Scene]
    SceneObject _plate;

    [Scene]
    Label _text;

    Tween? _typing;

    protected override void OnWake() => Object.Scale = default;

    /// <param name="speakerIsRight">The tail points at the speaker.</param>
    public void ShowMessage(string? line, bool speakerIsRight = false)
    {
        if (string.IsNullOrEmpty(line))
            return;
        _plate.Scale = new(speakerIsRight ? -1 : 1, 1, 1);
        Tween.Stop(Object);
        Object.Scale = new(0.5f);
        Object.ScaleTo(1, 0.25f, Ease.OutBack);
        _typing?.Stop();
        // What is not typed yet is there unseen, so that no word jumps to the next line halfway.
        _typing = Tween.Value(
            0,
            line.Length,
            line.Length * SecondsPerLetter,
            typed => _text.Text = $"{line[..(int)typed]}<color=#00000000>{line[(int)typed..]}</color>",
            Ease.Linear
        );
    }

    protected override void OnDestroyed() => _typing?.Stop();
}

namespace Velto;

/// <summary>What a key does to the text that is being typed, whatever the system calls it.</summary>
public enum EditKey
{
    Left,
    Right,
    Up,
    Down,
    Home,
    End,
    Backspace,
    Delete,
    Return,
    SelectAll,
    Copy,
    Cut,
    Paste,
}

/// <summary>Typing, as a player would: it goes to the <see cref="TextInput"/> that has the focus. Delivered with the next frame.</summary>
public static class Keyboard
{
    /// <summary>The input that gets what is typed.</summary>
    public static TextInput? Focused => Engine.Current.Keys.Focused.Live;

    public static void Type(string text) => Engine.Current.Keys.Queue(new(text, null, default, false, false));

    /// <summary>What the input method shows before the player accepts it.</summary>
    public static void Compose(string text) => Engine.Current.Keys.Queue(new(null, text, default, false, false));

    /// <summary>With <paramref name="select"/> the keys that move take the selection along, with <paramref name="word"/> they jump over words.</summary>
    public static void Press(EditKey key, bool select = false, bool word = false) =>
        Engine.Current.Keys.Queue(new(null, null, key, select, word));
}

sealed class KeyState
{
    public readonly record struct Stroke(string? Text, string? Composed, EditKey Key, bool Select, bool Word);

    readonly Queue<Stroke> _strokes = [];

    public TextInput? Focused { get; private set; }

    public void Queue(Stroke stroke) => _strokes.Enqueue(stroke);

    public void Deliver()
    {
        while (_strokes.TryDequeue(out var stroke))
        {
            if (Focused.Live is not { } input)
                continue;
            try
            {
                if (stroke.Text is { } text)
                    input.Type(text);
                else if (stroke.Composed is { } composed)
                    input.Composition = composed;
                else
                    input.Press(stroke.Key, stroke.Select, stroke.Word);
            }
            catch (Exception e)
            {
                Log.Error($"{input} failed at a key", e);
            }
        }
    }

    public void Focus(TextInput input)
    {
        if (Focused == input)
            return;
        Focused.Live?.Unfocus();
        Focused = input;
    }

    public void Unfocus(TextInput input)
    {
        if (Focused == input)
            Focused = null;
    }

    // A tap elsewhere ends typing before it does anything else.
    public void PointerPressed(IReadOnlyList<SceneObject> hits)
    {
        if (Focused.Live is not { } input)
            return;
        foreach (var hit in hits)
            for (var at = hit; at is not null; at = at.Parent)
                if (at == input.Object)
                    return;
        input.Unfocus();
    }
}

using System.Globalization;
using System.Text;

namespace Velto;

/// <summary>One or more lines typed by the player, with the system's input method and clipboard.</summary>
public sealed class TextInput : Control, IClick
{
    const double Blink = 0.5;

    [ThreadStatic]
    static TextLayout? _layout;

    [Scene(Optional = true)]
    SceneObject? _page;

    [Scene(Optional = true)]
    Label? _shown,
        _hintLabel;

    [Scene(Optional = true)]
    Image? _caret,
        _selection;
    string _text = "",
        _composition = "";
    int _at,
        _from; // the caret, and where the selection began
    double _steadyUntil;

    public string Text
    {
        get => _text;
        set
        {
            value ??= "";
            if (_text == value)
                return;
            _text = value;
            _from = Math.Min(_at, value.Length);
            _at = Math.Min(_at, value.Length);
            Show();
            Changed?.Invoke(value);
        }
    }

    /// <summary>In letters. What is typed or pasted beyond it isn't taken.</summary>
    public int Limit { get; set; } = int.MaxValue;

    public bool Multiline
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }
    public bool Hidden
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    /// <summary>Shown while nothing has been typed.</summary>
    public string Hint
    {
        get;
        set
        {
            field = value;
            Show();
        }
    } = "";

    /// <summary>The tap that opens it selects what stands there, so that typing replaces it.</summary>
    public bool OffersText { get; set; }

    /// <summary>Decides on each typed character; return '\0' to refuse it.</summary>
    public Func<char, char>? Filter { get; set; }
    public event Action<string>? Changed;

    /// <summary>The player has finished; <see cref="EndedBy"/> tells how.</summary>
    public event Action<string>? Ended;
    public TypingEnd EndedBy { get; private set; }
    public bool IsFocused { get; private set; }

    public void Focus()
    {
        if (IsFocused || !IsRunning)
            return;
        Engine.Current.Keys.Focus(this);
        IsFocused = true;
        _at = _from = _text.Length;
        Show();
    }

    public void Unfocus() => End(TypingEnd.Elsewhere);

    internal void End(TypingEnd how)
    {
        if (!IsFocused)
            return;
        EndedBy = how;
        IsFocused = false;
        Engine.Current.Keys.Unfocus(this);
        _composition = "";
        Show();
        Ended?.Invoke(_text);
    }

    protected override void OnWake() => Show();

    protected override void OnDisabled() => Unfocus();

    public void OnPointerClick(PointerEvent e)
    {
        if (!Answers)
            return;
        var isOpened = !IsFocused;
        Focus();
        if (OffersText && isOpened)
        {
            Press(EditKey.SelectAll, select: false, word: false);
            Pointer.TakeSecondTap(); // a double click selects it too
            return;
        }
        if (_shown.Live is not { } shown || _composition != "")
            return;
        var p = shown.Object.ToLocal(new(e.Position, 0));
        MoveCaret(
            NearestTo(new(p.X + shown.Object.Pivot.X * shown.Object.Size.X, (1 - shown.Object.Pivot.Y) * shown.Object.Size.Y - p.Y)),
            select: false
        );
    }

    // ---- typing

    /// <summary>Of the input method; it becomes text when the player accepts it.</summary>
    internal string Composition
    {
        get => _composition;
        set
        {
            _composition = value;
            Show();
        }
    }

    internal void Type(string typed)
    {
        _composition = "";
        if (!Answers)
            return;
        var accepted = new StringBuilder();
        foreach (var c in typed.ReplaceLineEndings("\n"))
        {
            if (char.IsControl(c) && !(c == '\n' && Multiline))
                continue;
            if ((Filter?.Invoke(c) ?? c) is not '\0' and var taken)
                accepted.Append(taken);
        }
        if (accepted.Length == 0)
        {
            Show(); // refused: what is selected stays
            return;
        }
        var (first, last) = Selected;
        // Together with what stands before it: a mark that joins the last letter needs no room.
        var text = Letters.Cut(string.Concat(_text.AsSpan(0, first), accepted.ToString()), Limit - Letters.Count(_text[last..]));
        Replace(first, last, text.Length > first ? text[first..] : "");
    }

    internal void Press(EditKey key, bool select, bool word)
    {
        var (first, last) = Selected;
        switch (key)
        {
            case EditKey.Left:
                MoveCaret(
                    !select && first != last ? first
                        : word ? WordBefore(_at)
                        : Before(_at),
                    select
                );
                break;
            case EditKey.Right:
                MoveCaret(
                    !select && first != last ? last
                        : word ? WordAfter(_at)
                        : After(_at),
                    select
                );
                break;
            case EditKey.Up or EditKey.Down when Multiline && _shown.Live is not null:
                MoveCaret(NearestTo(PlaceOf(_at) + new Vector2(0, LineHeight * (key == EditKey.Up ? -0.5f : 1.5f))), select);
                break;
            case EditKey.Up or EditKey.Home:
                MoveCaret(Multiline && key == EditKey.Home ? _text.AsSpan(0, _at).LastIndexOf('\n') + 1 : 0, select);
                break;
            case EditKey.Down or EditKey.End:
                MoveCaret(Multiline && key == EditKey.End && _text.IndexOf('\n', _at) is >= 0 and var end ? end : _text.Length, select);
                break;
            case EditKey.SelectAll:
                _from = 0;
                MoveCaret(_text.Length, select: true);
                break;
            case EditKey.Backspace:
                if (first != last)
                    Replace(first, last, "");
                else
                    Replace(word ? WordBefore(_at) : MarkBefore(_at), _at, "");
                break;
            case EditKey.Delete:
                if (first != last)
                    Replace(first, last, "");
                else
                    Replace(_at, word ? WordAfter(_at) : After(_at), "");
                break;
            case EditKey.Return:
                if (Multiline)
                    Type("\n");
                else
                    End(TypingEnd.Return);
                break;
            case EditKey.Paste:
                Type((Multiline ? Screen.Clipboard : Screen.Clipboard.ReplaceLineEndings(" ")).Replace('\t', ' '));
                break;
            case EditKey.Copy or EditKey.Cut:
                if (first == last || Hidden)
                    break;
                Screen.Clipboard = _text[first..last];
                if (key == EditKey.Cut)
                    Replace(first, last, "");
                break;
        }
    }

    (int First, int Last) Selected => (Math.Min(_at, _from), Math.Max(_at, _from));

    void Replace(int first, int last, string by)
    {
        if (!Answers)
            return;
        var text = string.Concat(_text.AsSpan(0, first), by, _text.AsSpan(last));
        _at = first + by.Length;
        _from = first + by.Length;
        if (text == _text)
        {
            Show();
            return;
        }
        _text = text;
        Show();
        Changed?.Invoke(text);
    }

    void MoveCaret(int to, bool select)
    {
        _at = to;
        if (!select)
            _from = to;
        Show();
    }

    int After(int at) => at >= _text.Length ? at : at + StringInfo.GetNextTextElementLength(_text, at);

    int Before(int at)
    {
        var before = 0;
        for (var i = 0; i < at; i = After(i))
            before = i;
        return before;
    }

    // A letter is written with its marks one after the other, and so it is taken back.
    int MarkBefore(int at)
    {
        var letter = Before(at);
        return letter < at - 1 && char.IsLetter(_text[letter]) && IsMark(_text[at - 1]) ? at - 1 : letter;
    }

    int WordBefore(int at)
    {
        while (at > 0 && !IsOfWord(_text[at - 1]))
            at--;
        while (at > 0 && IsOfWord(_text[at - 1]))
            at--;
        return at;
    }

    int WordAfter(int at)
    {
        while (at < _text.Length && IsOfWord(_text[at]))
            at++;
        while (at < _text.Length && !IsOfWord(_text[at]))
            at++;
        return at;
    }

    static bool IsOfWord(char letter) => char.IsLetterOrDigit(letter) || IsMark(letter);

    static bool IsMark(char letter) =>
        char.GetUnicodeCategory(letter) is UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark;

    // ---- what the player sees

    void Show()
    {
        if (_shown.Live is not { } shown)
            return;
        var text = string.Concat(_text.AsSpan(0, _at), _composition, _text.AsSpan(_at));
        var room = _page.Live?.Size ?? Object.Size;
        shown.Wrap = Multiline;
        shown.Align = Multiline ? Alignment.TopLeft : Alignment.Left;
        if (Multiline)
            shown.Object.Size = room;
        shown.Plain = true;
        shown.Text = Hidden ? new('•', text.Length) : text;
        _hintLabel?.Object.Active = text == "";
        _hintLabel?.Text = Hint;
        _hintLabel?.Align = shown.Align;
        var size = shown.TextSize;
        shown.Object.Size = Multiline ? new(room.X, Math.Max(room.Y, size.Y)) : new(Math.Max(room.X, size.X + 8), room.Y);

        var caret = PlaceOf(_at + _composition.Length);
        // The text moves so that the caret stays in sight.
        var shift = Vector2.Max(default, Multiline ? new(0, caret.Y + LineHeight - room.Y) : new(caret.X + 8 - room.X, 0));
        if (!IsFocused)
            shift = default;
        shown.Object.Offset = new(-shift.X, shift.Y);
        _steadyUntil = Clock.RealNow + Blink;
        Mark(_caret, caret - shift, new(4, 0));
        _caret?.Object.Active = IsFocused;
        var (first, last) = _composition == "" ? Selected : (_at, _at + _composition.Length);
        var start = PlaceOf(first);
        var end = PlaceOf(last);
        // Of several lines all is marked; in one, Hebrew is marked to the left.
        if (start.Y != end.Y)
            (start.X, end.X) = (0, room.X);
        _selection?.Object.Active = IsFocused && first != last;
        Mark(_selection, Vector2.Min(start, end) - shift, Vector2.Abs(end - start));
    }

    void Mark(Image? mark, Vector2 at, Vector2 size)
    {
        if (mark.Live is not { } found)
            return;
        var middle = Multiline ? 0 : ((_page.Live?.Size ?? Object.Size).Y - LineHeight) / 2;
        found.Object.Size = new(Math.Max(1, size.X), LineHeight + size.Y);
        found.Object.Offset = new(at.X, -at.Y - middle);
    }

    protected override void OnFrame()
    {
        if (IsFocused && _caret.Live is { } caret)
            caret.Object.Active = Clock.RealNow < _steadyUntil || (int)((Clock.RealNow - _steadyUntil) / Blink) % 2 == 1;
    }

    /// <summary>Where the input method opens its window, on the canvas.</summary>
    internal Vector2 CaretOnCanvas =>
        _caret.Live is { } caret && caret.Object.ToWorld(default) is var at
            ? new(at.X, at.Y)
            : new(Object.WorldPosition.X, Object.WorldPosition.Y);

    float LineHeight => (_shown?.Style.Size ?? 36) * 1.3f;

    // Upper left corner of the caret before the letter, counted from the text's upper left corner, y down.
    Vector2 PlaceOf(int index) => Arrange().CaretAt(index, _shown!.Style.LineGap);

    TextLayout Arrange()
    {
        var shown = _shown!;
        var layout = _layout ??= new();
        layout.Arrange(shown.Text, shown.Plain, shown.Style, Multiline ? shown.Object.Size.X : float.MaxValue);
        return layout;
    }

    int NearestTo(Vector2 place)
    {
        var layout = Arrange();
        var best = 0;
        var distance = float.MaxValue;
        for (var i = 0; ; i = After(i))
        {
            var at = layout.CaretAt(i, _shown!.Style.LineGap);
            var away = MathF.Abs(at.X - place.X) + (Multiline ? MathF.Abs(at.Y + LineHeight / 2 - place.Y) * 100 : 0);
            if (away < distance)
            {
                best = i;
                distance = away;
            }
            if (i >= _text.Length)
                return best;
        }
    }
}

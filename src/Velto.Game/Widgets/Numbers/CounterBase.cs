namespace Velto;

/// <summary>Base of the pickers with a minus and a plus button: a tap steps by one, a held button ever faster.</summary>
public abstract class CounterBase : Component
{
    const int StepsOfAStage = 5;

    static readonly Sprite[] Digits = [.. Enumerable.Range(0, 10).Select(static digit => Sprite.Named($"digit_{digit}"))];

    public int LOW_SPEED_OFFSET = 1,
        REGULAR_OFFSET = 1,
        HIGH_SPEED_OFFSET = 1;

    /// <summary>Frames from one step of a held button to the next.</summary>
    public int LOW_SPEED_FRAME = 1,
        REGULAR_FRAME = 1,
        HIGH_SPEED_FRAME = 1;

    [Scene]
    protected Image _minusImage,
        _plusImage;

    [Scene]
    protected PressTrigger _minus,
        _plus;

    /// <summary>The highest place first.</summary>
    [Scene(5)]
    Image[] _digits;

    protected Action<int>? _onChangedCallback;
    protected int _quantity;
    int _repeats;

    protected abstract int Largest { get; }

    protected override void OnWake()
    {
        _plus.Pressed = () => Press(_plusImage);
        _minus.Pressed = () => Press(_minusImage);
        _plus.Held = () => Step(_plus, 1);
        _minus.Held = () => Step(_minus, -1);
        _plus.Released = _minus.Released = () => _repeats = 0;
    }

    static void Press(Image button)
    {
        Tween.Stop(button.Object);
        new Sequence()
            .Then(button.Object.ScaleTo(1.4f, 0.2f, Ease.OutBack))
            .Then(button.Object.ScaleTo(1, 0.1f, Ease.InBack))
            .For(button.Object);
    }

    void Step(PressTrigger button, int direction)
    {
        (var offset, button.FramesBetween) = (_repeats++ / StepsOfAStage) switch
        {
            0 => (LOW_SPEED_OFFSET, LOW_SPEED_FRAME),
            1 => (REGULAR_OFFSET, REGULAR_FRAME),
            _ => (HIGH_SPEED_OFFSET, HIGH_SPEED_FRAME),
        };
        ChangeQuantityValue(direction * offset);
    }

    public void ChangeQuantityValue(int offset)
    {
        Change(offset);
        VeltoAudioManager.Instance.Live?.PlaySE(SEAudioDefine.TAP_SELECT_SE, false);
    }

    protected abstract void Change(int offset);

    protected void Report()
    {
        ConvertIntToSprite(_quantity);
        _onChangedCallback?.Invoke(_quantity);
    }

    /// <summary>Without leading zeros; nothing for a negative number.</summary>
    public void ConvertIntToSprite(int x)
    {
        x = Math.Min(x, Largest);
        for (int place = 0, rest = x; place < _digits.Length; place++, rest /= 10)
        {
            var digit = _digits[^(place + 1)];
            digit.Object.Active = rest > 0 || x == 0 && place == 0;
            if (digit.Object.Active)
                digit.Sprite = SpriteOf(x, place);
        }
    }

    /// <param name="place">0 for the units.</param>
    protected static Sprite SpriteOf(int x, int place) => Digits[Math.Abs(x / (int)Math.Pow(10, place) % 10)];
}

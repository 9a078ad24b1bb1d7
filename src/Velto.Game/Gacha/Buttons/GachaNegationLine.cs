namespace Velto;

/// <summary>Strikes a price through. It ends a little beyond the last digit and grows to the left.</summary>
public class GachaNegationLine : Component
{
    const float OFFSET = 16;

    [Scene]
    Image _line;

    Label? _text;
    float _width;

    public void Strike(Label text) => _text = text;

    protected override void OnFirstFrame()
    {
        if (_text.Live is null)
            Log.Error("Text is Null!!");
        Object.Pivot = new(1, 0.5f);
    }

    protected override void OnFrame()
    {
        if (_text.Live is not { } text)
            return;
        _line.Enabled = text.Object.Active;
        var width = text.TextSize.X + OFFSET;
        if (width != _width)
            Object.Size = Object.Size with { X = _width = width };
    }
}

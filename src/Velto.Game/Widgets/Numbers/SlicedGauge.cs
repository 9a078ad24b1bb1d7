namespace Velto;

/// <summary>A bar that grows by its width; a very short one is cut off, not squeezed.</summary>
public class SlicedGauge : Component
{
    [Scene]
    Image _gauge;

    [Scene(Optional = true)]
    Sprite? _orangeGauge,
        _yellowGauge;
    public float maxGaugeWidth = 100,
        orgGaugeWidth;
    float _progress;

    public float Progress
    {
        get => _progress;
        set
        {
            _progress = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1);
            UpdateGauge(_progress);
        }
    }

    public void SetMinGaugeWidth()
    {
        if (_gauge.Sprite is not { } sprite)
            Log.Error("gauge or Sprite is null");
        else
            orgGaugeWidth = sprite.Border.Left + sprite.Border.Right is > 0 and var ends ? ends : sprite.Size.X;
    }

    public void UpdateGauge(float per)
    {
        if (per >= 1 && _yellowGauge != null)
            _gauge.Sprite = _yellowGauge;
        else if (_orangeGauge != null)
            _gauge.Sprite = _orangeGauge;
        if (orgGaugeWidth <= 0)
            SetMinGaugeWidth();
        var width = maxGaugeWidth * per;
        var isSliced = width > orgGaugeWidth;
        _gauge.Object.Size = _gauge.Object.Size with { X = isSliced ? width : orgGaugeWidth };
        _gauge.Fill = isSliced || orgGaugeWidth <= 0 ? 1 : width / orgGaugeWidth;
    }
}

namespace Velto;

/// <summary>Keeps its object as wide or as high as another one.</summary>
[Spare]
public class UIStrech : Component
{
    SceneObject? _sizeAnchor;
    Vector2 _offset;
    bool _strecthX,
        _strecthY;

    /// <summary>What it stretches.</summary>
    public SceneObject RectTransform => Object;

    protected override void OnFrame() => Follow();

    public void Follow(SceneObject target, Vector2 offset, bool width, bool height)
    {
        _sizeAnchor = target;
        _offset = offset;
        _strecthX = width;
        _strecthY = height;
        Follow();
    }

    void Follow()
    {
        if (_sizeAnchor.Live is not { } other)
            return;
        var size = other.Size + _offset;
        RectTransform.Size = new(_strecthX ? size.X : RectTransform.Size.X, _strecthY ? size.Y : RectTransform.Size.Y);
    }
}

namespace Velto;

/// <summary>Keeps its object as wide or as high as another one.</summary>
public class UIStrech : Component
{
    SceneObject? _sizeAnchor;
    Vector2 _offset;
    bool _strecthX,
        _strecthY;

    protected override void OnFrame() => Follow();

    public void Follow(SceneObject target, Vector2 offset, bool width, bool height)
    {
        (_sizeAnchor, _offset, _strecthX, _strecthY) = (target, offset, width, height);
        Follow();
    }

    void Follow()
    {
        if (_sizeAnchor.Live is not { } other)
            return;
        var size = other.Size + _offset;
        Object.Size = new(_strecthX ? size.X : Object.Size.X, _strecthY ? size.Y : Object.Size.Y);
    }
}

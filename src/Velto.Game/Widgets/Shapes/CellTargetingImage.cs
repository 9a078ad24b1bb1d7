namespace Velto;

/// <summary>The frame that closes in on the chosen cell.</summary>
public class CellTargetingImage : Component
{
    const float FarScale = 1.5f;

    [Scene]
    Image _selectedImg;

    /// <summary>The frame has arrived.</summary>
    public bool IsShown { get; set; }

    /// <summary>Behind what the cell shows.</summary>
    public void Show(SceneObject target)
    {
        var frame = _selectedImg.Object;
        frame.Parent = target;
        frame.Index = 0;
        frame.Active = true;
        frame.ScaleTo(1, 0.45f, Ease.OutQuint).OnDone(() => IsShown = true);
    }

    public void Hide()
    {
        Tween.Stop(_selectedImg.Object);
        _selectedImg.Object.Active = false;
        _selectedImg.Object.Scale = new(FarScale);
    }

    public void HideAndShow(SceneObject target)
    {
        if (IsShown)
            Hide();
        Show(target);
    }
}

namespace Velto;

/// <summary>A short notice that slides across the battle.</summary>
public class InGameInfoMiniPopup : InGamePoolableObject
{
    const float SlideTime = 0.4f,
        HalfWidth = 490;

    [Scene]
    Label _text;

    SceneObject _cachedTr => Object;

    /// <param name="text">Shown as it is written: it holds players' names.</param>
    public void Show(string text, float canvasWidth, Action<InGameInfoMiniPopup>? onComplete)
    {
        IsUse = true;
        var outside = canvasWidth / 2 + HalfWidth;
        _cachedTr.Offset = _cachedTr.Offset with { X = outside };
        _text.Text = text;
        new Sequence()
            .For(this)
            .Then(_cachedTr.MoveXTo(0, SlideTime, Ease.OutQuart))
            .Pause(1.2f)
            .Then(_cachedTr.MoveXTo(-outside, SlideTime, Ease.InQuart))
            .OnDone(() =>
            {
                IsUse = false;
                Object.Active = false;
                onComplete?.Invoke(this);
            });
    }
}

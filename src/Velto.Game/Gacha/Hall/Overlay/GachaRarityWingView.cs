namespace Velto;

/// <summary>Wings behind the letters.</summary>
public class GachaRarityWingView : Component
{
    const float SECONDS = 0.5f;

    [Scene]
    Image _wingR,
        _wingL,
        _wingInsideR,
        _wingInsideL,
        _wingCenter;

    [Scene]
    SceneObject _canvasGroup;

    [Spare]
    public void Setup() { }

    public void Show() => _canvasGroup.FadeTo(1, SECONDS);

    public void Hide()
    {
        Tween.Stop(_canvasGroup);
        _canvasGroup.Alpha = 0;
    }
}

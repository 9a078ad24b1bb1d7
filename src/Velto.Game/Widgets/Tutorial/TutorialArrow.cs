namespace Velto;

/// <summary>Bobs above what the player should tap.</summary>
public class TutorialArrow : Component
{
    [Scene]
    SceneObject _arrow;
    float speed = 5,
        delta = 36;

    public SceneObject RectTransform => _arrow;

    protected override void OnFrame() => _arrow.Offset = new(0, delta * (MathF.Sin((float)(Clock.Now * speed % Math.Tau)) + 1) * 0.5f);
}

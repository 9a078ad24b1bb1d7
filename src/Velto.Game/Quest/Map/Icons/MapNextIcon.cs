namespace Velto;

/// <summary>The mark that bounces where the story goes on.</summary>
public class MapNextIcon : Component
{
    const float BOUNCE = 16;

    [Scene]
    SceneObject _mark;

    protected override void OnWake()
    {
        Hide();
        _mark.MoveYTo(_mark.Offset.Y + BOUNCE, 0.45f, Ease.OutQuad).Repeat(back: true);
    }

    public void Show() => Object.ScaleTo(1, 0.25f, Ease.OutBack).Delay(0.25f);

    public void Hide()
    {
        Tween.Stop(Object);
        Object.Scale = new(0, 0, 1);
    }
}

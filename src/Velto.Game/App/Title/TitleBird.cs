namespace Velto;

/// <summary>Flaps up and away to the right, at a pace of its own.</summary>
public class TitleBird : Component
{
    const float FAR_AWAY = 2000;

    [Scene]
    Image _image;
    readonly Sprite? _sprite1 = Sprite.Named("title_bird_up"),
        _sprite2 = Sprite.Named("title_bird_down");
    readonly Vector2 _speed = new(GameRandom.Range(1.5f, 2.5f), GameRandom.Range(0.3f, 0.75f));
    int _cnt;

    protected override void OnFrame()
    {
        _image.Sprite = ++_cnt % 6 < 3 ? _sprite1 : _sprite2;
        Object.Offset += _speed;
        if (Object.Offset.X > FAR_AWAY)
            Object.Destroy();
    }
}

namespace Velto;

/// <summary>A small runner and a blinking word: the game waits for its server, and takes no taps meanwhile.</summary>
public class LoadingConnecting : Component
{
    [Scene]
    SceneObject _background,
        _character;

    [Scene]
    Image _text;

    public bool IsShow { get; private set; }

    public void SetUp() => Hide(null);

    public void Show(Action? complete)
    {
        Object.Active = IsShow = true;
        Tween.Stop(_text);
        _text.Alpha = 1;
        _text.FadeTo(0, 0.5f, Ease.InQuad).Repeat(back: true);
        complete?.Invoke();
    }

    public void Hide(Action? complete)
    {
        Object.Active = IsShow = false;
        Tween.Stop(_text);
        complete?.Invoke();
    }
}

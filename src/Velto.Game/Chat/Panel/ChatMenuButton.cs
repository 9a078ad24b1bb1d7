namespace Velto;

/// <summary>Opens the phrases; its plus turns into a cross meanwhile.</summary>
public class ChatMenuButton : VeltoButtonBase
{
    const float OPEN = 225,
        SECONDS = 0.32f;

    [Scene]
    Image _icon;

    public void Open() => Turn(OPEN);

    public void Close() => Turn(0);

    void Turn(float angle)
    {
        Tween.Stop(_icon.Object);
        if (_icon.Object.Angle != angle)
            _icon.Object.TurnTo(angle, SECONDS, Ease.InOutQuad);
    }
}

namespace Velto.Tools;

/// <summary>One message of <see cref="InGameCheckErrorMessageManager"/>; it goes by itself.</summary>
public class InGameCheckErrorPanel : Component
{
    const float SECONDS = 3;

    [Scene]
    Label _text;

    public void ShowError(string msg)
    {
        _text.Text = msg;
        CheckTimer.Once(this, SECONDS, Object.Destroy);
    }
}

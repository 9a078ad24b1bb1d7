namespace Velto;

/// <summary>A link of a web page.</summary>
public class WebPageLink : VeltoButtonBase
{
    [Scene]
    Label _text;

    public void Setup(string text, Action onClick)
    {
        _text.Text = text;
        OnClickHandler = onClick;
    }
}

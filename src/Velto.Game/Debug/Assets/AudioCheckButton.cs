namespace Velto.Tools;

/// <summary>One name in the list of <see cref="AudioAssetCheck"/>.</summary>
public class AudioCheckButton : Component
{
    [Scene]
    VeltoButtonBase _button;

    [Scene]
    Label _text;

    public AudioAssetCheck checker = null!;
    string _clipId = "";

    protected override void OnWake() => _button.OnClickHandler = OnTappedButton;

    public void UpdateData(string clipId) => _text.Text = _clipId = clipId;

    public void OnTappedButton() => checker.Play(_clipId);
}

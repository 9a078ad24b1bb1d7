namespace Velto.Tools;

/// <summary>One name in the list of <see cref="AudioAssetCheck"/>.</summary>
public class AudioCheckButton : CheckButton
{
    public AudioAssetCheck checker = null!;
    string _clipId = "";

    public void UpdateData(string clipId) => _text.Text = _clipId = clipId;

    public override void OnTappedButton() => checker.Play(_clipId);
}

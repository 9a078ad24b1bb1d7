namespace Velto.Tools;

/// <summary>One line in the list of voices of <see cref="CharaAssetChecker"/>.</summary>
public class VoiceCheckButton : Component
{
    [Scene]
    VeltoButtonBase _button;

    [Scene]
    Label _text;

    public CharaAssetChecker checker = null!;
    int _voiceId;

    protected override void OnWake() => _button.OnClickHandler = OnTappedButton;

    public void UpdateData(int voiceId)
    {
        _voiceId = voiceId;
        _text.Text = $"{voiceId}:{VoiceNameList.GetVoiceName(voiceId)}";
    }

    public void OnTappedButton() => checker.PlayVoice(_voiceId);
}

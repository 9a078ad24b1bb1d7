namespace Velto.Tools;

/// <summary>One line in the list of voices of <see cref="CharaAssetChecker"/>.</summary>
public class VoiceCheckButton : CheckButton
{
    public CharaAssetChecker checker = null!;
    int _voiceId;

    public void UpdateData(int voiceId)
    {
        _voiceId = voiceId;
        _text.Text = $"{voiceId}:{VoiceNameList.GetVoiceName(voiceId)}";
    }

    public override void OnTappedButton() => checker.PlayVoice(_voiceId);
}

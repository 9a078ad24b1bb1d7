namespace Velto;

/// <summary>Opens the board of challenges and tells how far the player has come.</summary>
public class HomeChallengeMissionToggleBtn : VeltoButtonBase
{
    [Scene]
    Image _closeImage;

    [Scene]
    VeltoRawImage _rawImage;

    [Scene]
    Label _rateText;

    public void SetRate(int current, int total) => _rateText.Text = I18nHelper.Get("CHALLENGE_MISSION_STATE_RATE", current, total);

    public void UpdateImage(string challengeGroupId) =>
        _rawImage.UpdateImage(ABInfoResolver.GetHomeChallengeMissionBtnImage(challengeGroupId), null);

    public void ShowOpenView()
    {
        _closeImage.Object.Active = false;
        DisableView = false;
    }

    public void ShowCloseView()
    {
        _closeImage.Object.Active = true;
        DisableView = true;
    }
}

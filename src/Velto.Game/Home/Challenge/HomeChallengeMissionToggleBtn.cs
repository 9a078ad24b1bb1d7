namespace Velto;

/// <summary>Opens the board of challenges and tells how far the player has come.</summary>
public class HomeChallengeMissionToggleBtn : VeltoButtonBase
{
    [Scene]
    Image _closeImage;

    [Scene]
    VeltoRawImage _rawImage;

    [Scene]
    Label _titleText,
        _rateText;

    [Scene]
    NotiCircle _rewardNoti;

    public void SetRate(int current, int total) => _rateText.Text = I18nHelper.Get("CHALLENGE_MISSION_STATE_RATE", current, total);

    public void ShowReward(bool isWaiting) => _rewardNoti.SetNotiText(isWaiting ? "!" : "", NotiCircle.NotiSize.SIZE_60);

    public void UpdateImage(string challengeGroupId) =>
        _rawImage.UpdateImage(ABInfoResolver.GetHomeChallengeMissionBtnImage(challengeGroupId), null);

    public void ShowOpenView() => ShowView(isOpen: false);

    public void ShowCloseView() => ShowView(isOpen: true);

    // The board beside it says the rest while it is open.
    void ShowView(bool isOpen)
    {
        _closeImage.Object.Active = isOpen;
        DisableView = isOpen;
        _titleText.Object.Active = !isOpen;
        _rateText.Object.Active = !isOpen;
        _rawImage.Object.Active = !isOpen;
    }
}

namespace Velto;

/// <summary>Opens the board of challenges and tells how far the player has come.</summary>
public class HomeChallengeMissionToggleBtn : VeltoButtonBase
{
    [Scene]
    Image _icon,
        _closeImage;

    [Scene]
    Label _rateText;

    public void SetRate(int current, int total) => _rateText.Text = I18nHelper.Get("CHALLENGE_MISSION_STATE_RATE", current, total);

    public void ShowOpenView() => Show(isOpen: false);

    public void ShowCloseView() => Show(isOpen: true);

    void Show(bool isOpen) => (_closeImage.Object.Active, _icon.Object.Active) = (isOpen, !isOpen);
}

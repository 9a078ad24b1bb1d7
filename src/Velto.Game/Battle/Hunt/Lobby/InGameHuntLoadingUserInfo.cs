namespace Velto;

/// <summary>The name and rank of a hunter, before his stand.</summary>
public class InGameHuntLoadingUserInfo : Component
{
    const float ASIDE = 100,
        DURATION = 0.2f;

    [Scene]
    Label _userNameText,
        _userRankText;

    [Scene]
    Image _plate;
    Tween? _seq;

    protected override void OnWake() => SetVisible(0);

    void SetVisible(float alpha) => _userNameText.Alpha = _userRankText.Alpha = _plate.Alpha = alpha;

    public void Setup(string userName, int userRank)
    {
        _userRankText.Text = I18nHelper.Get("INGAME_HUNT_LOADING_RANK", userRank);
        _userNameText.Text = userName;
        SetVisible(0);
        Object.SetAnchoredPosX(ASIDE);
    }

    public void Show()
    {
        _seq?.Finish();
        _seq = new Sequence()
            .For(this)
            .At(0, Object.MoveXTo(0, DURATION))
            .At(0, _plate.FadeTo(1, DURATION))
            .At(0, _userNameText.FadeTo(1, DURATION))
            .At(0.1f, _userRankText.FadeTo(1, DURATION));
    }

    public void Hide()
    {
        _seq?.Finish();
        _seq = new Sequence()
            .For(this)
            .At(0, _plate.FadeTo(0, DURATION))
            .At(0, _userNameText.FadeTo(0, DURATION))
            .At(0, _userRankText.FadeTo(0, DURATION));
    }
}

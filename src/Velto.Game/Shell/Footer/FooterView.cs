namespace Velto;

/// <summary>The bar at the bottom of the menus: one button for each main screen, and the chat.</summary>
public class FooterView : FooterViewBase
{
    const float HIDDEN_Y = -250,
        SLIDE_SECONDS = 0.25f;

    [Scene]
    List<FooterButtonView> _buttonList;

    [Scene]
    ChatFooterIcon _chatButton;

    [Scene]
    SceneObject _ticketGachaNotiIcon;

    public IReadOnlyList<FooterButtonView> ButtonList => _buttonList;
    public ChatFooterIcon ChatButton => _chatButton;

    protected override void OnWake() => ResetButtonAction();

    /// <summary>The guide takes the buttons over for a while and gives them back with this.</summary>
    public void ResetButtonAction()
    {
        foreach (var button in _buttonList)
            button.OnClickHandler = () => OnClickFooterButton(button);
        _chatButton.OnClickHandler = ExecuteChatButtonClicked;
    }

    void OnClickFooterButton(FooterButtonView button) => ExecuteFooterButtonClicked(button.ContentType);

    protected override void CurrentContentChanged(OutGameContentsType type)
    {
        var selected = ConvertFooterOutGameContentType(type);
        foreach (var button in _buttonList)
            button.IsSelected = button.ContentType == selected;
    }

    static OutGameContentsType ConvertFooterOutGameContentType(OutGameContentsType type) =>
        type switch
        {
            OutGameContentsType.CharacterLimitBreak
            or OutGameContentsType.WeaponEnhance
            or OutGameContentsType.WeaponLimitBreak
            or OutGameContentsType.WeaponEvolution
            or OutGameContentsType.WeaponDissolve
            or OutGameContentsType.WeaponLiberate
            or OutGameContentsType.WeaponSell
            or OutGameContentsType.SkillTree => OutGameContentsType.CultivationMenu,
            OutGameContentsType.GachaTop or OutGameContentsType.GachaResult => OutGameContentsType.GachaDetail,
            OutGameContentsType.Quest => OutGameContentsType.Map,
            _ => type,
        };

    protected override void IsHideChanged(bool isHide)
    {
        if (isHide)
            HideFooter();
        else
            ShowFooter();
    }

    void HideFooter() => Slide(HIDDEN_Y);

    void ShowFooter() => Slide(0);

    void Slide(float y)
    {
        Tween.Stop(Object);
        Object.MoveYTo(y, SLIDE_SECONDS);
    }

    protected override void ChatIconDataChanged(ChatFooterIconData? data)
    {
        if (data is null)
        {
            _chatButton.SetNoti(0);
            return;
        }
        if (data.Type == ChatFooterIconType.HELP)
            _chatButton.SetHelpMode();
        else
            _chatButton.SetNormalMode();
        _chatButton.SetNoti(data.Type == ChatFooterIconType.HELP ? data.HelpNotiCount : data.NormalNotiCount);
    }

    protected override void IsActiveNotiChanged(bool value) => _ticketGachaNotiIcon.Active = value;
}

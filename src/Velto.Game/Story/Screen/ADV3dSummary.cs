namespace Velto;

/// <summary>What the player would miss, and the question whether he leaves all the same.</summary>
public class ADV3dSummary : Component
{
    const float MIN_CONFIRM_BUTTON_Y = 400,
        MAX_CONFIRM_BUTTON_Y = 1157,
        BUTTON_OFFSET_Y = 200,
        BUTTON_POS_X = 262;
    const float TextFromY = -50,
        ShowSeconds = 0.6f,
        VeilSeconds = 0.3f,
        HideSeconds = 0.2f;
    static readonly Color Veil = new(0, 0, 0, 0.8f);

    [Scene]
    Label _text,
        _heading;

    [Scene]
    Image _bg,
        _mark;

    [Scene]
    SceneObject _textContainer;
    MainButton? _yesButton,
        _cancelButton;
    int _hideId = -1;

    protected override void OnWake()
    {
        _text.Alpha = _heading.Alpha = _mark.Alpha = 0;
        _bg.Color = default;
    }

    public void Show(string text)
    {
        DelayedCall.Cancel(_hideId);
        _text.Text = text;
        _text.Alpha = 0;
        _text.Object.Offset = new(0, TextFromY);
        _text.Object.MoveYTo(0, ShowSeconds, Ease.OutSine);
        FadeWords(1, ShowSeconds);
        Tween.Stop(_bg);
        _bg.ColorTo(Veil, VeilSeconds, Ease.OutCubic);

        _yesButton = _yesButton.Live ?? Button(MainButton.ButtonType.ORANGE, "OK", Leave);
        _cancelButton = _cancelButton.Live ?? Button(MainButton.ButtonType.GRAY, "CANCEL", ADV3dUIManager.Instance.HideSummary);
        var y = Math.Clamp(TextFromY + _text.TextSize.Y + BUTTON_OFFSET_Y, MIN_CONFIRM_BUTTON_Y, MAX_CONFIRM_BUTTON_Y);
        _yesButton.Object.Position = new(BUTTON_POS_X, -y, 0);
        _cancelButton.Object.Position = new(-BUTTON_POS_X, -y, 0);
        ShowButtons(true);
    }

    MainButton Button(MainButton.ButtonType type, string captionKey, Action onClick)
    {
        var button = CommonUIFactory.Instance.CreateMainButton(type, _textContainer, I18nHelper.Get(captionKey));
        button.OnClickHandler = onClick;
        return button;
    }

    void Leave()
    {
        ADV3dCommandManager.Instance.CompleteAllStep(isSkipped: true);
        _yesButton!.DisableTap();
    }

    public void Hide()
    {
        ADV3dUIManager.Instance.EnableSkipButton();
        ShowButtons(false);
        FadeWords(0, HideSeconds);
        Tween.Stop(_bg);
        _bg.ColorTo(default, HideSeconds, Ease.OutCubic);
        _hideId = DelayedCall.Execute(HideSeconds, () => Object.Active = false, this);
    }

    void ShowButtons(bool areShown)
    {
        _yesButton.Live?.Object.Active = areShown;
        _cancelButton.Live?.Object.Active = areShown;
    }

    void FadeWords(float alpha, float seconds)
    {
        foreach (var graphic in (Graphic[])[_text, _heading, _mark])
        {
            Tween.Stop(graphic);
            graphic.FadeTo(alpha, seconds, Ease.OutCubic);
        }
    }
}

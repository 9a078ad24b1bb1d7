namespace Velto;

/// <summary>The common popup frame: it grows into place and closes with its buttons.</summary>
public class GenericPopupView : GenericPopupViewBase
{
    [Scene]
    protected SceneObject _content,
        _header,
        _main;

    [Scene]
    protected Image _bg;

    [Scene(Optional = true)]
    protected SceneObject? _gem;

    [Scene(Optional = true)]
    protected VeltoButtonBase? _closeButton;

    [Scene(Optional = true)]
    protected PopupTitleTemplate? _titleTemplate;

    [Scene(Optional = true)]
    protected PopupButtonTemplate? _buttonTemplate;

    [Scene(Optional = true)]
    protected PopupCloseButtonTemplate? _closeButtonTemplate;
    protected float _showDuration = 0.3f,
        _showDelay;
    protected Ease _showEase = Ease.OutBack;
    protected Vector3 _showDefScale = new(0.85f, 0.85f, 1);

    // As good as invisible until Show lets it grow. Not 0: a place without size can't be undone.
    protected override void OnWake() => _bg.Object.Scale = new(0.000001f);

    protected override void PopupDataChanged(PopupData? data) => Run(CreatePopup(data as GenericPopupData));

    /// <summary>Derived popups fill their body and then return the base's routine, which builds the frame.</summary>
    protected virtual async Routine CreatePopup(GenericPopupData? data)
    {
        if (data is null)
            return;
        SetupTitle(data.Title);
        SetupCloseButton();
        SetupButton(data.ButtonType);
        SetupButton(data.ButtonDatas);
        await OnLoadPopup(data);
    }

    protected virtual async Routine OnLoadPopup(GenericPopupData data) => await Wait.Frame;

    /// <summary>The popup is fully open.</summary>
    protected virtual void OnStartPopup() { }

    public void SetSize(Vector2 size) => _bg.Object.Size = size;

    public void SetupTitle(string? title)
    {
        if (!string.IsNullOrEmpty(title))
            _titleTemplate?.SetTitle(title);
    }

    /// <summary>For popups whose body says everything.</summary>
    protected void HideTitle()
    {
        _titleTemplate?.HideTitle();
        _gem?.Active = false;
        _bg.Sprite = new SimplePopupBgSpriteReference(hasTitle: false).GetSprite(SimplePopupBgType.OUT_GAME);
    }

    public void SetupCloseButton() => SetupCloseButton(() => Close(canceled: true));

    /// <summary>What the cross does, and a tap beside the popup.</summary>
    public void SetupCloseButton(Action onClicked) => _closeButtonTemplate?.Setup(_closeButton, onClicked);

    /// <summary>For popups with a single button of their own.</summary>
    public void AddFooterButton(MainButton.ButtonType type, string labelKey, Action onClick) =>
        _buttonTemplate?.AddFooterButton([new(type, I18nHelper.Get(labelKey), onClick)], true);

    /// <summary>A grey button that cancels, and beside it an orange one, which is returned.</summary>
    protected MainButton? AddFooterChoice(string cancelKey, string labelKey, Action onClick)
    {
        MainButtonData cancel = new(MainButton.ButtonType.GRAY, I18nHelper.Get(cancelKey), () => Close(canceled: true)),
            goOn = new(MainButton.ButtonType.ORANGE, I18nHelper.Get(labelKey), onClick);
        return _buttonTemplate?.AddFooterButton([cancel, goOn], true)[goOn.label];
    }

    protected virtual void SetupButton(PopupFooterButtonType type)
    {
        if (type == PopupFooterButtonType.NONE)
            return;
        MainButtonData[] buttons = type switch
        {
            PopupFooterButtonType.CONFIRM_ACCEPT => [Cancel("CANCEL"), Accept("ACCEPT")],
            PopupFooterButtonType.CONFIRM_OK => [Cancel("CANCEL"), Accept("OK")],
            PopupFooterButtonType.YES_NO => [Cancel("NO"), Accept("YES")],
            PopupFooterButtonType.CLOSE => [Cancel("CLOSE")],
            PopupFooterButtonType.OK => [Accept("OK")],
            _ => [],
        };
        if (buttons.Length > 0)
            _buttonTemplate?.AddFooterButton(buttons, true);
        else
            Log.Error($"Invalid FooterButton type : {type}");

        MainButtonData Cancel(string key) => new(MainButton.ButtonType.GRAY, I18nHelper.Get(key), () => Close(canceled: true));
        MainButtonData Accept(string key) => new(MainButton.ButtonType.ORANGE, I18nHelper.Get(key), () => Close(canceled: false));
    }

    protected virtual void SetupButton(List<PopupFooterButtonElementTypeData>? list)
    {
        if (list is { Count: > 0 })
            _buttonTemplate?.AddFooterButton(
                [
                    .. list.Select(button => new MainButtonData(
                        button.Color,
                        button.Label,
                        () => Close(canceled: button.ExecuteType == PopupFooterButtonElementExcuteType.CANCEL)
                    )),
                ],
                true
            );
    }

    /// <summary>A button at the foot, by the key of its label.</summary>
    protected MainButton? GetButton(string labelKey) => _buttonTemplate?.BtnDic.GetValueOrDefault(I18nHelper.Get(labelKey));

    protected void Close(bool canceled)
    {
        Popup!.IsCanceled = canceled;
        ExecuteClosePopup();
    }

    public override async Routine Show()
    {
        if (Popup is null)
        {
            Log.Error("GenericPopupView PopupViewModel is null.");
            return;
        }
        ExecuteStartPopupOpenTransition();
        Object.Active = true;
        await Wait.EndOfFrame;
        _bg.Object.Scale = _showDefScale;
        var opening = new Sequence().Then(_bg.Object.ScaleTo(1, _showDuration, _showEase).Delay(_showDelay));
        if (_closeButton.Live is { } closeButton)
            opening.At(0, closeButton.Object.ScaleTo(1, 0.26f, Ease.OutBack).Delay(0.26f));
        await opening;
        if (this == null)
            return; // the scene has changed meanwhile
        OnStartPopup();
        ExecuteFinishPopupOpenTransition();
    }

    public override async Routine Hide()
    {
        ExecuteStartPopupCloseTransition();
        Object.Active = false;
        Pointer.TakeSecondTap();
        ExecuteFinishPopupCloseTransition();
        await Wait.Frame;
    }
}

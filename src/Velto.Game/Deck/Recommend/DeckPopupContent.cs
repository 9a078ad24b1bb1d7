namespace Velto;

/// <summary>Base of the choices that open inside the recommendation's popup.</summary>
public abstract class DeckPopupContent : Component
{
    [Scene]
    protected Image _bg;

    [Scene]
    protected Label _title;

    [Scene]
    protected DeckToggleGroup _toggleGroup;

    [Scene]
    protected PopupButtonTemplate _buttonTemplate;

    protected float _showDuration = 0.3f,
        _showDelay;
    protected Ease _showEase = Ease.OutBack;
    protected Vector3 _showDefScale = new(0.75f);

    public virtual void Setup() { }

    public void SetupButton() =>
        _buttonTemplate.AddFooterButton(
            [
                new(MainButton.ButtonType.GRAY, I18nHelper.Get("CANCEL"), OnCancel),
                new(MainButton.ButtonType.ORANGE, I18nHelper.Get("OK"), OnOK),
            ],
            adjustLayout: true
        );

    public async Routine Show(Action? onComplete)
    {
        Object.Active = true;
        await Wait.EndOfFrame;
        ShowAnimation();
        onComplete?.Invoke();
    }

    public void ShowAnimation()
    {
        _bg.Object.Scale = _showDefScale;
        _bg.Object.ScaleTo(1, _showDuration, _showEase).Delay(_showDelay);
    }

    public async Routine Hide(Action? onComplete)
    {
        Object.Active = false;
        await Wait.Frame;
        onComplete?.Invoke();
    }

    public virtual void OnOK() => Run(Hide(null));

    public virtual void OnCancel() => Run(Hide(null));
}

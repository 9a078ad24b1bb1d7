namespace Velto;

/// <summary>Tells what liberating a weapon means.</summary>
public class LiberatableCheckPopup : MiniPopup
{
    [Scene]
    SceneObject _closeButtonContainer;
    VeltoButtonBase? _closeButton;

    public void Setup()
    {
        if (_closeButton.Live is not null)
            return;
        _closeButton = CommonUIFactory.Instance.CreateMainButton(
            MainButton.ButtonType.GRAY,
            _closeButtonContainer,
            I18nHelper.Get("CLOSE")
        );
        _closeButton.OnClickHandler = Hide;
        _closeButton.Object.GetOrAdd<BackKeyTap>(); // or the weapon's page would go with it
    }

    public void Show() => Run(ShowMiniPopup());

    public void Hide() => Run(HideMiniPopup(null));
}

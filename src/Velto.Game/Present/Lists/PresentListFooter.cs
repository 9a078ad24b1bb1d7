namespace Velto;

/// <summary>Takes everything out at once, and filters the list.</summary>
public class PresentListFooter : Component
{
    [Scene]
    SceneObject _receiveAllButtonContainer,
        _sortButtonContainer;
    VeltoButtonBase _receiveAllButton = null!;

    public void Setup(Action onReceiveAllButtonTapped, Action onSortButtonTapped)
    {
        var factory = CommonUIFactory.Instance;
        _receiveAllButton = factory.CreateMainButton(
            MainButton.ButtonType.ORANGE,
            _receiveAllButtonContainer,
            I18nHelper.Get("RECEIVE_ALL")
        );
        _receiveAllButton.OnClickHandler = onReceiveAllButtonTapped;
        factory
            .CreateHexaButton(_sortButtonContainer, HexaButton.ButtonWidth.WIDTH_240, I18nHelper.Get("REFINE"))
            .SetIcon(Sprite.Named("glyph_sort"))
            .OnClickHandler = onSortButtonTapped;
    }

    public void EnableReceiveAllButton() => _receiveAllButton.EnableTap();

    public void DisableReceiveAllButton() => _receiveAllButton.DisableTap();
}

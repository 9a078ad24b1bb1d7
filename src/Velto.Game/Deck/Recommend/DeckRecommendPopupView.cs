namespace Velto;

/// <summary>Asks what a recommended deck should be good at.</summary>
public class DeckRecommendPopupView : DeckRecommendPopupViewBase
{
    [Scene]
    SceneObject _okButtonContainer,
        _cancelButtonContainer;

    [Scene]
    Template<DeckRecommendContentView> _contentTemplate;

    DeckRecommendContentView _contentView = null!;

    public MainButton? OkButton { get; private set; }

    /// <summary>For the guide.</summary>
    public Action? OnCreatePopup { get; set; }

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        if (data is null || DeckRecommendPopup is not { } popup)
            return Routine.Done;
        popup.Attribute = Attribute.ALL;
        popup.ImportantPoint = DeckImportantPoint.TOTAL_RATING;
        SetupTitle(I18nHelper.Get("RECOMMEND_PARTY_BUTTON_LABEL"));
        var factory = CommonUIFactory.Instance;
        OkButton = factory.CreateMainButton(MainButton.ButtonType.ORANGE, _okButtonContainer, I18nHelper.Get("OK"));
        OkButton.OnClickHandler = () => Accept(popup);
        var cancelButton = factory.CreateMainButton(MainButton.ButtonType.GRAY, _cancelButtonContainer, I18nHelper.Get("CANCEL"));
        cancelButton.OnClickHandler = ExecuteClosePopup;
        _contentView = _contentTemplate.Create(_main);
        _contentView.Setup(popup.TargetDic);
        OnCreatePopup?.Invoke();
        return base.CreatePopup(data);
    }

    void Accept(DeckRecommendPopupViewModel popup)
    {
        popup.Attribute = _contentView.Attribute;
        popup.ImportantPoint = _contentView.DeckImportantPoint;
        popup.IsFixCharacter = _contentView.IsFixCharacter;
        ExecuteDeckRecommend();
        ExecuteClosePopup();
    }
}

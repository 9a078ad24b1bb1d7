namespace Velto;

/// <summary>The player's points and tokens in an event, and the ways to what they bring.</summary>
public class EventTopInfoView : Component
{
    [Scene]
    EventTopUIMotion _trophyContainer,
        _exchangeContainer,
        _footerContainer;

    [Scene]
    SubButton _trophyButton,
        _exchangeButton;

    [Scene]
    MiniSubButton _ruleButton;

    [Scene]
    Label _eventPt;

    [Scene]
    SceneObject _itemThumbAnchoredGrid;

    [Scene]
    NotiCircle _trophyNoti,
        _exchangeNoti;

    EventTopUIMotion[] Blocks => [_trophyContainer, _exchangeContainer, _footerContainer];

    public void Setup(EventTopData eventData, IEventTopViewDelegate target)
    {
        var hasGacha = !string.IsNullOrEmpty(eventData.EventGachaSetGroupId);
        _trophyButton.OnClickHandler = () => target.OnGotoTrophyView(eventData);
        _exchangeButton.SetLabel(I18nHelper.Get(hasGacha ? "EVENT_GOTO_GACHA" : "EVENT_EXCHANGE_ITEM"));
        _exchangeButton.OnClickHandler = hasGacha
            ? () => target.OnGotoEventGachaView(eventData)
            : () => target.OnGotoExchangeView(eventData);
        _ruleButton.SetFontSize(28).OnClickHandler = () => target.OnShowHowToPlay(eventData);
        _eventPt.Text = $"{eventData.EventPoint:N0}";
        SetupTrophyData(eventData.TrophyData);
        SetupExchangeData(eventData.ExchangeData);
        foreach (var block in Blocks)
            block.Setup();
    }

    void SetupTrophyData(EventTopTrophyData? trophyData)
    {
        _trophyNoti.SetNotiText(trophyData is { HasOpenable: true } ? "!" : "", NotiCircle.NotiSize.SIZE_60);
        if (trophyData?.EventTrophyGroup?.Trophies is not { Count: > 0 })
            _trophyButton.DisableTap();
    }

    void SetupExchangeData(EventTopExchangeData? exchangeData)
    {
        _exchangeNoti.SetNotiText(exchangeData is { HasExchangeable: true } ? "!" : "", NotiCircle.NotiSize.SIZE_60);
        foreach (var held in exchangeData?.ExchangeCollectionItems ?? [])
        {
            var place = new SceneObject("token", _itemThumbAnchoredGrid) { Size = new(130), Touchable = false };
            CommonUIFactory.Instance.CreateItemThumb(
                new(held, ItemThumbData.ThumbSize.Size130, ItemThumbData.ThumbType.WITH_USEQUANTITY) { useQuantity = held.Quantity },
                place,
                null
            );
        }
    }

    public void Show()
    {
        foreach (var block in Blocks)
            block.Show();
    }
}

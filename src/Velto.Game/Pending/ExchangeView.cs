namespace Velto;

public partial class ExchangeView : ExchangeViewBase
{
    [Scene]
    PageTitle _title;

    [Scene]
    SceneObject _exchangeListContentViewContainer;

    protected override void EventExchangeListContentChanged(EventExchangeListContentViewModel? content)
    {
        _title.SetTitle(I18nHelper.Get("EXCHANGE_PLACE"));
        _exchangeListContentViewContainer.DestroyChildren();
        if (content is null)
            _exchangeListContentViewContainer.AddChild<LaterPage>().Setup(OutGameContentsType.Exchange);
        else
            InstantiateFor(content, _exchangeListContentViewContainer);
    }
}

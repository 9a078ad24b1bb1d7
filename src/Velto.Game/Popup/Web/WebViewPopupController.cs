using static Velto.GameState;

namespace Velto;

/// <summary>Follows a link that leads from a page into the game, and closes the page.</summary>
public class WebViewPopupController : WebViewPopupControllerBase
{
    void ContentChange(OutGameContentsType contentType, ISubContentChangeData? subContentData = null) =>
        Publish(new ContentChangeEvent { content = contentType, nextSubContentData = subContentData });

    protected override void MoveContent(WebViewPopupViewModel viewModel, WebURLSchemaData arg)
    {
        var id = arg.Pramas.GetValueOrDefault("id");
        switch (Utility.LinkTypeStringToEnum(arg.Type))
        {
            case LinkContentType.NONE:
                return;
            case LinkContentType.QUEST:
                if (
                    id is not null
                    && Works.UserQuestDataManager.GetData(id) is { } quest
                    && this.GetQuestPath(quest.MapCityId) is { Length: > 0 } path
                )
                    this.MoveToQuest(path);
                break;
            case LinkContentType.EVENT_SCHEDULE:
                Leave(viewModel); // first, or it would close the popup that says why not
                this.MoveToEvent(id);
                return;
            case LinkContentType.GACHA when id is null:
                ContentChange(OutGameContentsType.GachaTop);
                break;
            case LinkContentType.GACHA:
                if (BannerController.PageOfGacha(id!) is { } page)
                    ContentChange(OutGameContentsType.GachaDetail, new GachaDetailContentData { DisplayId = page });
                break;
            case LinkContentType.EXCHANGE:
                if (id is null || Works.UserExchangeDataManager.GetData(id) is not null)
                    ContentChange(OutGameContentsType.Exchange);
                break;
            case LinkContentType.TROPHY:
                ContentChange(OutGameContentsType.Trophy);
                break;
            case LinkContentType.PRESENT:
                ContentChange(OutGameContentsType.Present);
                break;
            case LinkContentType.ENHANCE:
                ContentChange(OutGameContentsType.CultivationMenu);
                break;
            case LinkContentType.SHOP:
                Leave(viewModel);
                Publish(new ShopOpenEvent());
                return;
            case LinkContentType.CHAT:
                Publish(new OutGameChatEvent { IsChatButton = true });
                break;
            case LinkContentType.FRIEND:
                ContentChange(OutGameContentsType.Friend);
                break;
            case LinkContentType.HELP:
                Leave(viewModel);
                this.ShowHelp("", "", "");
                return;
            case LinkContentType.OPTION:
                ContentChange(OutGameContentsType.Option);
                break;
        }
        Leave(viewModel);
    }

    static void Leave(WebViewPopupViewModel page)
    {
        page.IsCanceled = true;
        page.ExecuteClosePopup();
    }
}

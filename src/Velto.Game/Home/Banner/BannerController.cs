using static Velto.GameState;

namespace Velto;

/// <summary>Leads from a banner to what it promises.</summary>
public class BannerController : BannerControllerBase
{
    public BannerViewModel? Banner => BannerViewModelManager.Last;

    public IBannerData? GetBannerData(int listIndex) => Banner?.BannerDataList.GetSafeValue(listIndex);

    public IBannerData? GetCurrentBannerData() => GetBannerData(Banner?.BannerDataListIndex ?? 0);

    void DoPublish(OutGameContentsType contentType, ISubContentChangeData? subContentData = null) =>
        Publish(new ContentChangeEvent { content = contentType, nextSubContentData = subContentData });

    protected override void MoveNextContent(BannerViewModel viewModel, IBannerData arg) => Follow(arg);

    public void Follow(IBannerData arg)
    {
        switch (Utility.BannerTypeStringToEnum(arg.Type))
        {
            case BannerType.NOTICE:
                this.ShowNews(arg.NoticeId, "", "");
                break;
            case BannerType.QUEST:
                MoveToPlaceOf(arg.QuestId);
                break;
            case BannerType.EVENT_SCHEDULE:
                this.MoveToEvent(arg.EventScheduleId);
                break;
            case BannerType.GACHA:
                MoveToGacha(arg.GachaId);
                break;
            case BannerType.EXCHANGE:
                if (string.IsNullOrEmpty(arg.ExchangeId) || Works.UserExchangeDataManager.GetData(arg.ExchangeId) is not null)
                    DoPublish(OutGameContentsType.Exchange);
                break;
            case BannerType.TROPHY:
                if (Works.UserTrophyDataManager.GetData(arg.TrophyId) is not null)
                    DoPublish(OutGameContentsType.Trophy);
                break;
            case BannerType.PRESENT:
                DoPublish(OutGameContentsType.Present);
                break;
            case BannerType.ENHANCE:
                DoPublish(OutGameContentsType.CultivationMenu);
                break;
            case BannerType.SHOP:
                Publish(new ShopOpenEvent());
                break;
            case BannerType.BROWSER:
                if (!string.IsNullOrEmpty(arg.Url))
                    this.ShowSimpleWebViewPopup(arg.Url, "", null, isOtherDomain: true);
                break;
            case BannerType.CHAT:
                Publish(new OutGameChatEvent { IsChatButton = true });
                break;
            case BannerType.FRIEND:
                DoPublish(OutGameContentsType.Friend);
                break;
            case BannerType.HELP:
                this.ShowHelp("", "", "");
                break;
            case BannerType.OPTION:
                DoPublish(OutGameContentsType.Option);
                break;
            case BannerType.HAPPY_BOX:
                this.ShowNews(VeltoConfig.HAPPY_BOX_NOTICE_ID, "", "");
                break;
            case BannerType.STEP_GACHA_SET_GROUP:
                DoPublish(OutGameContentsType.GachaDetail, new GachaDetailContentData { DisplayId = arg.StepGachaSetGroupId });
                break;
        }
    }

    void MoveToPlaceOf(string? questId)
    {
        if (
            !string.IsNullOrEmpty(questId)
            && Works.UserQuestDataManager.GetData(questId) is { } quest
            && this.GetQuestPath(quest.MapCityId) is { Length: > 0 } path
        )
            this.MoveToQuest(path);
    }

    void MoveToGacha(string? gachaId)
    {
        if (string.IsNullOrEmpty(gachaId))
            DoPublish(OutGameContentsType.GachaTop);
        else if (PageOfGacha(gachaId) is { } page)
            DoPublish(OutGameContentsType.GachaDetail, new GachaDetailContentData { DisplayId = page });
    }

    /// <summary>The page on which that draw is offered.</summary>
    internal static string? PageOfGacha(string gachaId) =>
        Works.UserGachaDataManager.GetData(gachaId) is not { } gacha ? null
        : Works.GachaSetDataManager.GetAllDataList().Find(set => set.GachaList.Any(offered => offered.GachaId == gacha.GachaId))?.GachaSetId
            is { Length: > 0 } page
            ? page
        : null;
}

namespace Velto;

/// <summary>The questions before a draw and the draw itself, the same on the arch's pages and on the result.</summary>
static class GachaDraws
{
    static GachaWork Work => ServiceContainer.WorkManager.GachaWork;

    extension(ContentController controller)
    {
        /// <param name="draw">Runs once the player has agreed to the price.</param>
        public void ConfirmGachaDraw(GachaDisplayData? option, Action draw)
        {
            if (option is not { UserGacha: { } gacha, UserConsumption: { } price })
            {
                Log.Error("[gacha] Gacha Not Found");
                return;
            }
            var need = price.Quantity;
            if (gacha.DrawType == GachaDrawType.CONTINUOUS)
            {
                if (price.UserPoint?.Current < price.Quantity)
                {
                    controller.WarnOfShortage();
                    return;
                }
                need *= option.DisplayDrawCount;
            }
            var useType = GachaDataUtil.GetGachaUseType(option);
            var held = Work.CurrentGachaUserPoint;
            controller.AskForDraw(
                "",
                new()
                {
                    UseType = useType,
                    DrawCount = option.DisplayDrawCount,
                    NeedValue = need,
                    GachaId = gacha.GachaId,
                    CurrentValue = useType switch
                    {
                        GachaUseType.GOLD => held.UserEnd,
                        GachaUseType.STONE => held.Stone,
                        GachaUseType.PAID_STONE => held.CompensationStone,
                        GachaUseType.TICKET => held.UserTicket,
                        _ => 0,
                    },
                },
                draw
            );
        }

        /// <summary>Such a ticket pays for one draw.</summary>
        public void ConfirmSpecialTicketDraw(GachaDisplayData? option, Action draw)
        {
            if (option?.UserGacha.GachaConsumption.Consumptions is not [{ Item: { } ticket }, ..])
            {
                Log.Error("[gacha] Gacha Not Found");
                return;
            }
            controller.AskForDraw(
                I18nHelper.Get("CONFIRM"),
                new()
                {
                    UseType = GachaUseType.ITEM,
                    GachaId = option.UserGacha.GachaId,
                    abInfo = ABInfoResolver.GetPropItemThumbInfo(ticket.AssetId),
                    CurrentValue = GameState.Works.UserItemDataManager.GetData(ticket.ItemId)?.Quantity ?? 0,
                    DrawCount = 1,
                    NeedValue = 1,
                    SpecialTicketName = ticket.Name,
                },
                draw
            );
        }

        void AskForDraw(string title, GachaDrawPopupData question, Action draw) =>
            PopupRequests.PublishPopup<GachaDrawPopupViewModel>(
                controller.Kernel,
                (popup, data) =>
                {
                    popup.Id = "GachaDrawPopup";
                    popup.FollowsAnswer = true; // to the number of tickets
                    popup.DrawPopupData = question;
                    data.Title = title;
                },
                onClose: (_, canceled) =>
                {
                    if (canceled)
                        return;
                    if (question.ReturnButtonType == GachaDrawPopupData.ButtonType.SHOP)
                        controller.Publish(new ShopOpenEvent());
                    else if (question.ReturnButtonType == GachaDrawPopupData.ButtonType.CONFIRM)
                        draw();
                }
            );

        void WarnOfShortage() =>
            PopupRequests.PublishSimplePopup(
                controller.Kernel,
                static (popup, data) =>
                {
                    popup.FollowsAnswer = true;
                    data.Title = I18nHelper.Get("CONFIRM");
                    data.BodyText = I18nHelper.Get("GACHA_END_SHORTAGE");
                    data.ButtonType = PopupFooterButtonType.CLOSE;
                    data.SimplePopupType = SimplePopupType.SIMPLE_CAUTION;
                }
            );

        /// <summary>Pays and draws, and goes where its prizes are shown. After a refusal the player stays where he is.</summary>
        /// <param name="displayId">The page to which the result leads back.</param>
        public async Routine DrawGacha(GachaDisplayData option, string displayId, OnMissionComplete onMissionComplete)
        {
            if (!await controller.Call(Work, onFail => Work.ExecuteDrawGacha(option, onFail, onMissionComplete)))
                return;
            var isBox = option.PointType == PointType.EVENT;
            controller.Publish(
                new ContentChangeEvent
                {
                    state = ContentChangeState.START,
                    content = isBox ? OutGameContentsType.GachaResult : OutGameContentsType.GachaAnim,
                    nextSubContentData = new GachaResultContentData
                    {
                        GachaDisplayId = displayId,
                        GachaDisplayData = option,
                        drawResult = Work.GetGachaResult()!,
                        FixedLabel = option.DisplayLabels?.FirstOrDefault() ?? GachaLabelType.NONE,
                    },
                    tipsCategory = isBox ? TipsCategory.NONE : TipsCategory.BEFORE_GACHA,
                }
            );
        }

        /// <summary>What comes on top of a draw.</summary>
        public void ShowGachaBonuses(GachaDisplayData option, string titleKey) =>
            PopupRequests.PublishPopup<RewardListPopupViewModel>(
                controller.Kernel,
                (popup, data) =>
                {
                    popup.Rewards = [.. (option.UserGacha.Bonuses ?? []).Select(static bonus => bonus.Reward).OfType<IReward>()];
                    data.Title = I18nHelper.Get(titleKey);
                    data.ButtonType = PopupFooterButtonType.CLOSE;
                }
            );
    }
}

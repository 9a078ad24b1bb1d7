namespace Velto;

/// <summary>Closes the menu and goes where the player wants.</summary>
public class MenuPopupController : MenuPopupControllerBase
{
    void DoPublish(Action subscribeAction)
    {
        Publish(new ClosePopupEvent());
        Publish(DynamicBgEvent.End(0.05f));
        subscribeAction();
    }

    void Go(OutGameContentsType content, ISubContentChangeData? target = null, bool isHideQuestShortcut = true) =>
        DoPublish(() =>
            Publish(
                new ContentChangeEvent
                {
                    content = content,
                    nextSubContentData = target,
                    isHideQuestShortcut = isHideQuestShortcut,
                }
            )
        );

    protected override void ChangeContent(MenuPopupViewModel viewModel, OutGameContentsType arg) => Go(arg);

    protected override void MoveToInventory(MenuPopupViewModel viewModel, InventoryContentType arg) =>
        Go(OutGameContentsType.Inventory, new InventoryContentData { contentType = arg });

    protected override void MoveToWarehouseTop(MenuPopupViewModel viewModel) => Go(OutGameContentsType.WarehouseTop);

    protected override void MoveToQuest(MenuPopupViewModel viewModel, string arg) =>
        Go(OutGameContentsType.Map, new TargetMapData(arg, MapContentType.QUEST), false);

    protected override void MoveToTitle(MenuPopupViewModel viewModel) =>
        DoPublish(() => GetViewModel<OutGameViewModel>()?.ExecuteReloadScene());

    protected override void MoveToEvent(MenuPopupViewModel viewModel) => DoPublish(this.MoveToEventList);

    protected override void MoveToADV(MenuPopupViewModel viewModel, string arg) =>
        Go(OutGameContentsType.ADV, new ADVInitSubContentData { advId = arg, onADVComplete = this.MoveToMap }, false);

    protected override void MoveToLabyrinthMap(MenuPopupViewModel viewModel)
    {
        if (
            GameState.Works.EventScheduleDataManager.GetOpenEventListWithTerm().Find(static each => each.Type == EventType.LABYRINTH) is
            { } labyrinth
        )
            DoPublish(() => this.MoveToLabyrinthMap(labyrinth.EventScheduleId));
        else
            PublishSimplePopup(
                static (_, popup) =>
                {
                    popup.Title = I18nHelper.Get("LABYRINTH_NOTICE_TITLE");
                    popup.BodyText = I18nHelper.Get("LABYRINTH_CLOSED");
                    popup.ButtonType = PopupFooterButtonType.CLOSE;
                }
            );
    }

    protected override void MoveToHelp(MenuPopupViewModel viewModel) => this.ShowHelp("", "", "");

    protected override void MoveToShop(MenuPopupViewModel viewModel) => Publish(new ShopOpenEvent());

    protected override void MoveToProfile(MenuPopupViewModel viewModel) =>
        this.ShowProfile(WorkManager.UserProfileDataManager.GetMyProfile());

    // Where no browser opens it, the game shows the page itself.
    protected override void MoveToGameWith(MenuPopupViewModel viewModel)
    {
        if (!Screen.OpenInBrowser(VeltoConfig.GAMEWITH_URL))
            this.ShowSimpleWebViewPopup(VeltoConfig.GAMEWITH_URL, I18nHelper.Get("MENU_GUIDE"), isOtherDomain: true);
    }
}

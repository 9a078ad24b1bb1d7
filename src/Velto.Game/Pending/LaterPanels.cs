namespace Velto;

// Panels over any screen that nobody answers for yet: their buttons must not be dead meanwhile.
public class LaterPanels : SystemService
{
    public override void Setup()
    {
        base.Setup();
        OnEvent<QuestShortcutEvent>().Subscribe(shortcut =>
        {
            if (shortcut.type is ModalBehaviourType.OPEN or ModalBehaviourType.TOGGLE) Publish(new ContentChangeEvent { content = OutGameContentsType.Map });
        });
        OnEvent<OutGameChatEvent>().Subscribe(chat => { if (chat.IsChatButton) Say("CHAT"); });
        OnEvent<ShopOpenEvent>().Subscribe(_ => Say("SHOP"));
    }

    void Say(string what) => PopupRequests.PublishSimplePopup(Kernel, (_, data) =>
        (data.SimplePopupType, data.Title, data.BodyText, data.ButtonType) = (SimplePopupType.SIMPLE_TITLE, I18nHelper.Get("LATER_" + what), I18nHelper.Get("LATER_SCREEN"), PopupFooterButtonType.CLOSE), false, null);
}

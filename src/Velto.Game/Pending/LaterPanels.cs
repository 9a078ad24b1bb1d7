namespace Velto;

// Panels over any screen that nobody answers for yet: their buttons must not be dead meanwhile.
public class LaterPanels : SystemService
{
    public override void Setup()
    {
        base.Setup();
        OnEvent<OutGameChatEvent>()
            .Subscribe(chat =>
            {
                if (chat.IsChatButton)
                    Say("CHAT");
            });
    }

    void Say(string what) => Say(I18nHelper.Get("LATER_" + what), I18nHelper.Get("LATER_SCREEN"));

    void Say(string title, string text) =>
        PopupRequests.PublishSimplePopup(
            Kernel,
            (_, data) =>
                (data.SimplePopupType, data.Title, data.BodyText, data.ButtonType) = (
                    SimplePopupType.SIMPLE_TITLE,
                    title,
                    text,
                    PopupFooterButtonType.CLOSE
                ),
            false,
            null
        );
}

namespace Velto;

/// <summary>Base of the guild's lists, forms and other pages that slide behind tabs.</summary>
public class GuildSubContentBase : Component
{
    public bool IsPreloaded { get; set; }

    public virtual void Setup() { }

    public virtual void Preload(Action? callback) { }

    public virtual void Show() { }

    public virtual void ShowAfter() { }

    public virtual void Hide() { }

    public async Routine WaitForPreload()
    {
        while (!IsPreloaded)
            await Wait.Frame;
    }

    public void ShowSimplePopup(string title, string body, SimplePopupType popupType, PopupFooterButtonType footerButtonType) =>
        PopupManagerView.Instance?.RequestSimplePopup(
            new()
            {
                SimplePopupType = popupType,
                ButtonType = footerButtonType,
                Title = title,
                BodyText = body,
            }
        );
}

namespace Velto;

/// <summary>Shows messages that can't wait, one after the other: above the loading screen and every popup, which stay as they are below.</summary>
/// <remarks>A failure comes at any moment. On the popup stack it would end the popup that somebody waits for, or be ended by the next one.</remarks>
public class AlertView : Component
{
    [Scene]
    Image _veil;
    readonly List<PopupViewModel> _waiting = [];

    protected override void OnWake() => Engine.Current.Kernel.Events.OnEvent<AlertEvent>().Subscribe(Add).EndWith(this);

    void Add(AlertEvent alert)
    {
        _waiting.Add(alert.Popup);
        if (!_veil.Object.Active)
            Run(WorkOff());
    }

    async Routine WorkOff()
    {
        _veil.Object.Active = true;
        Pointer.Back += OnBackButtonPressed;
        while (_waiting is [var popup, ..])
        {
            if (!popup.WillClose) // while another was read, what it speaks of may have ended
                await Show(popup);
            _waiting.Remove(popup);
        }
        Pointer.Back -= OnBackButtonPressed;
        _veil.Object.Active = false;
    }

    async Routine Show(PopupViewModel popup)
    {
        var view = View.Instantiate<PopupView>(Template.Find("Common/Popup/" + View.FamilyOf(popup.GetType()))!, popup, Object);
        await Wait.Frame;
        if (!popup.WillClose) // opening would undo an answer that came within that frame
        {
            await view.Show();
            await Wait.Until(() => popup.WillClose);
            await view.Hide();
        }
        view.Object.Destroy();
    }

    bool OnBackButtonPressed()
    {
        _waiting.FirstOrDefault()?.ExecutePopupBack();
        return true;
    }
}

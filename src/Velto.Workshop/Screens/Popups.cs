namespace Velto.Workshop;

/// <summary>The common popups, opened as the game opens them.</summary>
public sealed class Popups : Component
{
    protected override void OnWake() => VeltoProjectKernelScene.Start();

    public void Show(SimplePopupData data)
    {
        var kernel = Engine.Current.Kernel;
        var popup = kernel.Create<SimplePopupViewModel>()!;
        popup.PopupData = data;
        kernel.Events.Publish(new RequestPopupEvent { Popup = popup });
    }
}

static class PopupsSamples
{
    [Sample] static void Question(Popups popups) => popups.Show(new()
    {
        Title = "Sell the boathook?", BodyText = "It has served you well.\nThe merchant offers 400 solka and a pitying look.", ButtonType = PopupFooterButtonType.YES_NO,
    });

    [Sample] static void Caution(Popups popups) => popups.Show(new()
    {
        Title = "Take care", SimplePopupType = SimplePopupType.SIMPLE_CAUTION, BodyText = "This can't be undone.", ButtonType = PopupFooterButtonType.OK,
    });

    [Sample] static void Message(Popups popups) => popups.Show(new()
    {
        SimplePopupType = SimplePopupType.SIMPLE_NO_TITLE, BodyText = "A new day has begun on the isles.\nThe game returns to the title.", ButtonType = PopupFooterButtonType.CLOSE,
    });
}

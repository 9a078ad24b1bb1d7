using Vessa;

namespace Velto;

/// <summary>Speaks to the player for those who have no screen of their own.</summary>
public class CommonService : SystemService
{
    public override void Setup() => VeltoAssetManager.Instance.Stalled = AskForAnotherTry;

    async Routine<bool> AskForAnotherTry(DownloadError error)
    {
        for (var text = Controller.GetVessaErrorMessage(error); text is not null; text = await ServiceKeeper.Trouble())
            if (await Answer.Of<bool>(closed => PopupRequests.Alert(Kernel, text, PopupFooterButtonType.CONFIRM_OK, closed)))
                return false;
        return true;
    }
}

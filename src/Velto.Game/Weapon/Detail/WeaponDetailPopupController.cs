namespace Velto;

/// <summary>Leads on to the ways of growth. The lock is told to the server once, when the popup closes, or the game.</summary>
public class WeaponDetailPopupController : WeaponDetailPopupControllerBase
{
    bool _isStoringLock;

    public override void Setup()
    {
        base.Setup();
        Screen.Closing += OnClosing;
    }

    Routine? OnClosing() =>
        WeaponDetailPopupViewModelManager.Last is { } popup && IsLockChanged(popup) ? StartRoutine(StoreLock(popup)) : null;

    protected override void WeaponDetailLock(WeaponDetailPopupViewModel viewModel) => viewModel.IsLock = !viewModel.IsLock;

    protected override void WeaponDetailLiberateButtonClicked(WeaponDetailPopupViewModel viewModel) =>
        WeaponDetailFooterButtonClicked(viewModel, OutGameContentsType.WeaponLiberate);

    protected override void WeaponDetailFooterButtonClicked(WeaponDetailPopupViewModel viewModel, OutGameContentsType content)
    {
        ClosePopup(viewModel);
        StartRoutine(GoOn(viewModel.UserWeapon!.UserWeaponId, content));
    }

    // The next screen must know of a lock that was opened a moment ago.
    async Routine GoOn(string userWeaponId, OutGameContentsType content)
    {
        await Wait.Until(() => !_isStoringLock);
        var target = new WeaponCultivationSubcontentData { userWeaponId = userWeaponId };
        Publish(new ContentChangeEvent { content = content, nextSubContentData = target });
    }

    protected override void ClosePopup(PopupViewModel viewModel)
    {
        if (viewModel is WeaponDetailPopupViewModel popup && IsLockChanged(popup))
            StartRoutine(StoreLock(popup));
        base.ClosePopup(viewModel);
    }

    static bool IsLockChanged(WeaponDetailPopupViewModel popup) =>
        popup is { WillClose: false, UserWeapon: { } weapon } && weapon.IsLock != popup.IsLock;

    async Routine StoreLock(WeaponDetailPopupViewModel popup)
    {
        var work = WorkManager.WeaponDetailWork;
        work.Init(popup.UserWeapon!.UserWeaponId);
        _isStoringLock = true;
        try
        {
            var (isStored, stored) = await Ask<IUserWeaponData?>((done, fail) => work.Lock(popup.IsLock, done, fail, OnMissionComplete));
            if (!isStored)
                return;
            popup.UserWeapon = stored;
            popup.WillLock = true;
        }
        finally
        {
            _isStoringLock = false; // also when a failure leads to the title, which ends this
        }
    }
}

namespace Velto;

/// <summary>Opens the choice of weapons to sell, with one that the player brings along.</summary>
public class WeaponSellController : WeaponSellControllerBase
{
    static WeaponSellWork Work => WorkManager.WeaponSellWork;

    public WeaponSellViewModel? WeaponSell => WeaponSellViewModelManager.Last;

    // The Work first: the choice shows its lists from the start.
    protected override async Routine OnLoadContent()
    {
        this.PublishHideHeaderEvent();
        await WorkInit((WeaponSell?.InitSubContentData as WeaponCultivationSubcontentData)?.userWeaponId);
        WeaponSell?.WeaponSellSelectVM = Kernel.Create<WeaponSellSelectViewModel>();
        await base.OnLoadContent();
    }

    static async Routine WorkInit(string? userWeaponID)
    {
        Work.Init();
        if (await Work.WaitForIdle() && !string.IsNullOrEmpty(userWeaponID))
            Work.SetSellWeaponList(userWeaponID);
    }

    protected override void ContentBack(ContentViewModel viewModel) => WeaponSell?.IsBackButtonPressed = true;
}

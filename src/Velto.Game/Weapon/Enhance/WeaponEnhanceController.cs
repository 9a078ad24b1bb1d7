namespace Velto;

/// <summary>Begins the visit with the weapon that the player comes with, and passes the screen from step to step.</summary>
public class WeaponEnhanceController : WeaponEnhanceControllerBase
{
    WeaponEnhanceViewModel? WeaponEnhance => WeaponEnhanceViewModelManager.Last;

    public override void Setup()
    {
        base.Setup();
        OnEvent<WeaponEnhanceSubContentChangeEvent>().Subscribe(change => WeaponEnhance?.SubContentType = change.Type);
    }

    protected override Routine OnLoadContent()
    {
        WorkManager.WeaponEnhanceWork.Init((WeaponEnhance?.InitSubContentData as WeaponCultivationSubcontentData)?.userWeaponId);
        this.PublishHideHeaderEvent();
        return base.OnLoadContent();
    }

    protected override void ContentBack(ContentViewModel viewModel) => WeaponEnhance?.IsBackButtonPressed = true;
}

namespace Velto;

/// <summary>Applies each choice at once. Another size of the picture takes a moment in the dark, after which the choices are back.</summary>
public class QualitySettingPopupController : QualitySettingPopupControllerBase
{
    protected override void FramerateChange(QualitySettingPopupViewModel viewModel, bool arg) => Update(data => data.IsLowFrameRate = arg);

    protected override void BattleBGMChange(QualitySettingPopupViewModel viewModel, bool arg) => Update(data => data.IsBGMOff = arg);

    protected override void BattleVoiceChange(QualitySettingPopupViewModel viewModel, bool arg) => Update(data => data.IsVoiceOff = arg);

    protected override void BattleEffectChange(QualitySettingPopupViewModel viewModel, bool arg) =>
        Update(data => data.IsSpCameraOff = data.IsEffectOff = arg);

    // On a copy: the manager compares it with what holds now.
    static void Update(Action<QualitySettingData> change) => VeltoQualitySettingManager.Instance.UpdateQuality(Changed(change));

    static QualitySettingData Changed(Action<QualitySettingData> change)
    {
        var data = VeltoQualitySettingManager.Instance.CurrentQuality.Clone();
        change(data);
        return data;
    }

    protected override void ResolutionChange(QualitySettingPopupViewModel viewModel, Quality arg)
    {
        ClosePopup(viewModel);
        StartRoutine(
            this.ChangeQualityInTheDark(
                Changed(data => data.ResolutionSetting = arg),
                arg == Quality.LOW ? "LOW_RESOLUTION_CONFIRM" : "HIGH_RESOLUTION_CONFIRM",
                () => GetViewModel<OptionViewModel>()?.ExecuteShowQualitySettingPopup()
            )
        );
    }
}

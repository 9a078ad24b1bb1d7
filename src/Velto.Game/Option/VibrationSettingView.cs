namespace Velto;

/// <summary>Whether the device shakes when a battle is over.</summary>
public class VibrationSettingView : Component
{
    [Scene]
    LabeledCheckBox _battleResultSetting;

    public void Init(Action<VibrationSettingData> onChanged) =>
        _battleResultSetting.Setup(
            VeltoVibrationManager.Instance.CurrentData.IsBattleResultVibrate,
            isOn => onChanged(new() { IsBattleResultVibrate = isOn })
        );
}

using Vessa;

namespace Velto;

/// <summary>Shakes the device when a battle that plays by itself has ended.</summary>
public sealed class VeltoVibrationManager : Singleton<VeltoVibrationManager>
{
    /// <summary>For machines that can: a controller, a phone.</summary>
    public event Action? Vibrates;

    public VibrationSettingData CurrentData { get; private set; } = null!;

    protected override void AfterAwake() =>
        CurrentData = VeltoUserDataStorageUtility.GetStorage<VibrationSettingData>(VeltoUserDataStorageKey.VIBRATION) ?? Standard;

    static VibrationSettingData Standard => new() { IsBattleResultVibrate = true };

    public void BattleResultVibrate()
    {
        if (
            CurrentData.IsBattleResultVibrate
            && bool.TryParse(VeltoUserDataStorageUtility.GetStorage<string>(VeltoUserDataStorageKey.BATTTLE_AUTO), out var auto)
            && auto
        )
            Vibrates?.Invoke();
    }

    public void ChangeBattleResultVibrate(bool isVibrate)
    {
        CurrentData.IsBattleResultVibrate = isVibrate;
        Save();
    }

    public void ResetVibrationSetting()
    {
        CurrentData = Standard;
        Save();
    }

    void Save() => VeltoUserDataStorageUtility.SaveStorage(VeltoUserDataStorageKey.VIBRATION, CurrentData);
}

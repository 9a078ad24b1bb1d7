namespace Velto;

/// <summary>Calls the player back when a battle that plays by itself has ended. A desktop can't shake, so its window flashes.</summary>
public sealed class VeltoVibrationManager : Singleton<VeltoVibrationManager>
{
    public VibrationSettingData CurrentData { get; private set; } = null!;

    protected override void AfterAwake() =>
        CurrentData = VeltoUserDataStorageUtility.GetStorage<VibrationSettingData>(VeltoMachineStorageKey.VIBRATION) ?? Standard;

    static VibrationSettingData Standard => new() { IsBattleResultVibrate = true };

    public void BattleResultVibrate()
    {
        if (
            CurrentData.IsBattleResultVibrate
            && bool.TryParse(VeltoUserDataStorageUtility.GetStorage<string>(VeltoMachineStorageKey.BATTTLE_AUTO), out var auto)
            && auto
        )
            Screen.CallAttention();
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

    void Save() => VeltoUserDataStorageUtility.SaveStorage(VeltoMachineStorageKey.VIBRATION, CurrentData);
}

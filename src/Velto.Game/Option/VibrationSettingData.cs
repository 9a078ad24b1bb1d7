namespace Velto;

/// <summary>Whether the device shakes at the end of a battle.</summary>
public sealed class VibrationSettingData
{
    public bool IsBattleResultVibrate;

    public VibrationSettingData Clone() => (VibrationSettingData)MemberwiseClone();
}

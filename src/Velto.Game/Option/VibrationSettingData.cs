namespace Velto;

/// <summary>Whether the device shakes when a battle is over.</summary>
public class VibrationSettingData { public bool IsBattleResultVibrate { get; set; } = true; }

namespace Velto;

/// <summary>The wind-up over an enemy's head.</summary>
public class FieldChargeGauge : EnemyChargeGauge;

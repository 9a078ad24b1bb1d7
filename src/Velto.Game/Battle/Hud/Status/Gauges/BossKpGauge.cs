namespace Velto;

/// <summary>The thin bar below a boss's hit points.</summary>
public class BossKpGauge : GaugeBase;

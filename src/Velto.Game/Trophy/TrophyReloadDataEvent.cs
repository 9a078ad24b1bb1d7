namespace Velto;

/// <summary>The missions have changed.</summary>
[Spare]
public class TrophyReloadDataEvent;

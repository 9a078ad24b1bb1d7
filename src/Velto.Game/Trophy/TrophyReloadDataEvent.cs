namespace Velto;

/// <summary>The missions have changed.</summary>
public class TrophyReloadDataEvent;

namespace Velto;

/// <summary>Where users stand in the battle world.</summary>
public class WorldCharaInfo;

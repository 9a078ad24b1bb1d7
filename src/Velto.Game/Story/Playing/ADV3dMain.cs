namespace Velto;

/// <summary>Tells a story of version 0.</summary>
public class ADV3dMain : ADV3dMainBase;

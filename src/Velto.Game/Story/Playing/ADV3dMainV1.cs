namespace Velto;

/// <summary>Tells a story of version 1.</summary>
public class ADV3dMainV1 : ADV3dMainBase;

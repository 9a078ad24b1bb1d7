namespace Velto;

/// <summary>Takes touches and can't be seen.</summary>
public class UIGraphicCast : Graphic;

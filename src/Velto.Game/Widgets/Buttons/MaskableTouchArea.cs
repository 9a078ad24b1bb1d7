namespace Velto;

/// <summary>Receives touches and draws nothing.</summary>
[Spare]
public class MaskableTouchArea : Graphic;

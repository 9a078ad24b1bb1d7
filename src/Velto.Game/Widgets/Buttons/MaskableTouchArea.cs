namespace Velto;

/// <summary>Receives touches and draws nothing.</summary>
public class MaskableTouchArea : Graphic;

namespace Velto;

/// <summary>Takes the pointer over its whole rectangle and draws nothing.</summary>
public class TouchArea : Graphic;

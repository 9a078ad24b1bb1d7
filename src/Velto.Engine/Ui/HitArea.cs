namespace Velto;

/// <summary>Takes the pointer and draws nothing.</summary>
public sealed class HitArea : Graphic;

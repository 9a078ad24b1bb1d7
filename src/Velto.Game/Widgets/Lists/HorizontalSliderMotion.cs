namespace Velto;

/// <summary>How a page slides.</summary>
public sealed record HorizontalSliderMotion(float duration, Ease ease);

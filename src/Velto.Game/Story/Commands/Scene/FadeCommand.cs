namespace Velto.ADV3d;

/// <inheritdoc/>
public class FadeCommand : ADV3dFade2Command;

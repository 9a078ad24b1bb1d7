namespace Velto.ADV3d;

/// <inheritdoc/>
public class NarrationCommand : ADV3dNarrationCommand;

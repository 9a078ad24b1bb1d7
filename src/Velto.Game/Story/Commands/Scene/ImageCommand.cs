namespace Velto.ADV3d;

/// <inheritdoc/>
public class ImageCommand : ADV3dImageCommand;

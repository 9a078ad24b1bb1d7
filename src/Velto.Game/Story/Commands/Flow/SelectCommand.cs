namespace Velto.ADV3d;

/// <inheritdoc/>
public class SelectCommand : ADV3dSelectionCommand;

namespace Velto.ADV3d;

/// <inheritdoc/>
public class ChangeFaceCommand : ADV3dChangeFaceCommand;

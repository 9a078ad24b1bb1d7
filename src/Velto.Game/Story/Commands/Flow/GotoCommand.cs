namespace Velto.ADV3d;

/// <inheritdoc/>
public class GotoCommand : ADV3dGotoCommand;

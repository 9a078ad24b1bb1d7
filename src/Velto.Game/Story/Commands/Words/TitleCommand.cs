namespace Velto.ADV3d;

/// <inheritdoc/>
public class TitleCommand : ADV3dTitleCommand;

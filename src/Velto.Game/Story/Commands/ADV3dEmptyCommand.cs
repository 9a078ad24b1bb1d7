namespace Velto;

/// <summary>Stands for a command of no kind.</summary>
public class ADV3dEmptyCommand : ADV3dCommandBase;

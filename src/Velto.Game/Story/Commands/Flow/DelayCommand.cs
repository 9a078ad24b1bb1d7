namespace Velto.ADV3d;

/// <inheritdoc/>
public class DelayCommand : ADV3dDelayCommand;

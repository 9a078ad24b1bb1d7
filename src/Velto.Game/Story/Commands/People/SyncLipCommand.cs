namespace Velto.ADV3d;

/// <inheritdoc/>
public class SyncLipCommand : ADV3dSyncLipCommand;

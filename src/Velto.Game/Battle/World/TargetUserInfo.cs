namespace Velto;

/// <summary>What the camera needs to know of a user's target.</summary>
public readonly record struct TargetUserInfo(string? userId, EnemySize size, Vector3 position);

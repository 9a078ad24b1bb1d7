namespace Velto;

/// <summary>Where the panels lie, counted from the heads that they follow.</summary>
public class FieldStatusInfo
{
    /// <summary>An enemy's panel stays below the header and the other players' rows.</summary>
    public float maxPositionY = 560;

    /// <summary>By the player's place on the field.</summary>
    public Vector2[]? playerOffsets = [new(0, 12), new(0, 8), new(0, 8), new(0, 8)];

    protected FieldStatusPosition _smallStatus = new() { offset = new(0, 24) },
        _middleStatus = new() { offset = new(0, 20) },
        _largeStatus = new() { offset = new(0, 10) },
        _exLargeStatus = new();

    public Vector2 ResolvePlayerOffset(int fieldIndex) => playerOffsets.GetSafeValue(fieldIndex);

    public FieldStatusPosition ResolveStatus(EnemySize size) =>
        size switch
        {
            EnemySize.SMALL => _smallStatus,
            EnemySize.MIDDLE => _middleStatus,
            EnemySize.LARGE => _largeStatus,
            _ => _exLargeStatus,
        };
}

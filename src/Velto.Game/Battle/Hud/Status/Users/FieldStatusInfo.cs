namespace Velto;

/// <summary>Where the panels lie, counted from the head that they follow.</summary>
public class FieldStatusInfo
{
    /// <summary>An enemy's panel stays below the header and the other players' rows.</summary>
    public float maxPositionY = 560;

    /// <summary>By the player's place on the field.</summary>
    public Vector2[]? playerOffsets = [new(-16, -28), new(-16, -24), new(-16, -24), new(-16, -24)];

    protected FieldStatusPosition _smallStatus = new() { offset = new(-16, -12) },
        _middleStatus = new() { offset = new(-16, -6) },
        _largeStatus = new() { offset = new(-16, 0) },
        _exLargeStatus = new() { offset = new(-16, 0) };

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

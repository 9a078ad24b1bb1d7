namespace Velto;

/// <summary>The ground of a lobby: a grid of places to stand on, and how fast people walk between them.</summary>
public class GuildLobbyData
{
    readonly float _charaScale = 1,
        _walkSpeed = 1.5f,
        _runSpeed = 4;

    /// <summary>Columns and rows.</summary>
    public Vector2 gridMax = new(6, 8);

    /// <summary>How far the whole grid moves to the left and towards the viewer.</summary>
    public Vector2 movableRangeAdjust;
    public Vector2 margin = Vector2.One;

    /// <summary>Nobody goes there: something stands in the way.</summary>
    public Vector2[] preLockPositions = [new(0, 0), new(5, 0), new(3, 2), new(3, 3), new(4, 2), new(4, 3)];

    public float CharaScale => _charaScale;
    public float WalkSpeed => _walkSpeed * _charaScale;
    public float RunSpeed => _runSpeed * _charaScale;

    int Columns => (int)gridMax.X;
    int Rows => (int)gridMax.Y;

    public Vector3 GetPosition(int col, int row) =>
        new(
            margin.X * _charaScale * (col - Columns * 0.5f + 0.5f) - movableRangeAdjust.X,
            0,
            margin.Y * _charaScale * (row - Rows * 0.5f) - movableRangeAdjust.Y
        );

    /// <summary>Whether or not somebody stands there.</summary>
    public Vector3 GetRandomPosition() => GetPosition(Chance.Below(Columns), Chance.Below(Rows));
}

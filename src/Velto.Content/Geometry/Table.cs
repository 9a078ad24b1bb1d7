namespace Velto.Content;

/// <summary>Measures along one axis, read between the rows without overshooting: the first column says where, the others what.</summary>
sealed class Table(params float[][] rows)
{
    /// <summary>Pairs of place and value.</summary>
    public static Table Of(params float[] pairs) => new([.. pairs.Chunk(2)]);

    public float At(float x, int column = 1)
    {
        if (x <= rows[0][0])
            return rows[0][column];
        if (x >= rows[^1][0])
            return rows[^1][column];
        var i = 0;
        while (x > rows[i + 1][0])
            i++;
        var width = rows[i + 1][0] - rows[i][0];
        var t = (x - rows[i][0]) / width;
        float begin = Slope(i, column) * width,
            end = Slope(i + 1, column) * width,
            t2 = t * t,
            t3 = t2 * t;
        return (2 * t3 - 3 * t2 + 1) * rows[i][column]
            + (t3 - 2 * t2 + t) * begin
            + (3 * t2 - 2 * t3) * rows[i + 1][column]
            + (t3 - t2) * end;
    }

    // The harmonic mean of the slopes on both sides; level at summits and valleys.
    float Slope(int row, int column)
    {
        if (row == 0)
            return Rise(0);
        if (row == rows.Length - 1)
            return Rise(row - 1);
        float before = Rise(row - 1),
            after = Rise(row);
        return before * after <= 0 ? 0 : 2 * before * after / (before + after);

        float Rise(int i) => (rows[i + 1][column] - rows[i][column]) / (rows[i + 1][0] - rows[i][0]);
    }
}

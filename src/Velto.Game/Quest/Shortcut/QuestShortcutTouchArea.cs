namespace Velto;

/// <summary>A pentagon, drawn or only to be touched.</summary>
public class QuestShortcutTouchArea : Graphic
{
    static readonly int[] indices = [0, 1, 2, 2, 3, 4, 4, 0, 2];

    public Vector3[] pos = [new(0, 900, 0), new(856, 278, 0), new(529, -728, 0), new(-529, -728, 0), new(-856, 278, 0)];
    public bool isDraw = true;

    /// <summary>The corner at that place of the second and third triangle; -1 elsewhere.</summary>
    public static int ResolvePentagon(int i) => i is >= 3 and <= 8 ? indices[i] : -1;

    protected override void Build(ShapeBuilder shape)
    {
        if (!isDraw || pos.Length == 0)
            return;
        for (var i = 0; i < indices.Length; i += 3)
            shape.Triangle(Corner(i), Corner(i + 1), Corner(i + 2));

        ShapeBuilder.Corner Corner(int i) => new(new(pos[indices[i]].X, pos[indices[i]].Y), default, shape.Color);
    }
}

namespace Velto;

/// <summary>Changes one side of a rectangle's place, size, scale or pivot and keeps the other.</summary>
public static class RectTransformExtensions
{
    public static void SetAnchoredPos(this SceneObject t, float x, float y) => t.Offset = new(x, y);

    public static void SetAnchoredPosX(this SceneObject t, float x) => t.SetAnchoredPos(x, t.Offset.Y);

    public static void SetAnchoredPosY(this SceneObject t, float y) => t.SetAnchoredPos(t.Offset.X, y);

    public static Vector2 GetTranslatedPos(this SceneObject t, float x, float y) => t.Offset + new Vector2(x, y);

    public static void Translate(this SceneObject t, float x, float y) => t.Offset = t.GetTranslatedPos(x, y);

    public static void TranslateX(this SceneObject t, float x) => t.Translate(x, 0);

    public static void TranslateY(this SceneObject t, float y) => t.Translate(0, y);

    /// <summary>Between stretched edges, sizes count from what the parent gives.</summary>
    public static void SetSize(this SceneObject t, float x, float y) => t.Size = Stretch(t) + new Vector2(x, y);

    public static void SetWidth(this SceneObject t, float x) => t.Size = t.Size with { X = Stretch(t).X + x };

    public static void SetHeight(this SceneObject t, float y) => t.Size = t.Size with { Y = Stretch(t).Y + y };

    public static void SetScale(this SceneObject t, float x, float y) => t.Scale = new(x, y, 1);

    public static void SetScaleX(this SceneObject t, float x) => t.SetScale(x, t.Scale.Y);

    public static void SetScaleY(this SceneObject t, float y) => t.SetScale(t.Scale.X, y);

    public static void SetPivot(this SceneObject t, float x, float y) => t.Pivot = new(x, y);

    public static void SetPivotX(this SceneObject t, float x) => t.SetPivot(x, t.Pivot.Y);

    public static void SetPivotY(this SceneObject t, float y) => t.SetPivot(t.Pivot.X, y);

    static Vector2 Stretch(SceneObject t) => (t.Anchor.Max - t.Anchor.Min) * (t.Parent?.Size ?? default);
}

using System.Text.RegularExpressions;

namespace Velto;

/// <summary>What a player can see now: texts, pictures and the objects that they belong to.</summary>
public sealed partial class Sight
{
    const float Faintest = 0.05f;

    /// <param name="Alpha">Of the whole tree above, and its own.</param>
    /// <param name="InSpace">A flat picture in a world with depth.</param>
    public readonly record struct Seen(Graphic Graphic, int Order, float Alpha, bool InSpace);

    readonly List<Seen> _seen = [];
    readonly Engine _engine;

    Sight(Engine engine) => _engine = engine;

    public static Sight Of(Engine engine)
    {
        var sight = new Sight(engine);
        var order = engine.DrawOrder;
        var cameras = order.Cameras.ToArray();
        if (cameras.Length == 0)
            sight.Take(order.SeenBy());
        foreach (var camera in cameras)
            if (camera.Target.Live is null)
                sight.Take(order.SeenBy(camera), camera.FieldOfView > 0);
        return sight;
    }

    void Take(ReadOnlySpan<Drawn> drawn, bool inSpace = false)
    {
        foreach (var one in drawn)
            if (one is { Alpha: > Faintest, Component: Graphic graphic } && IsInside(one))
                _seen.Add(new(graphic, _seen.Count, one.Alpha * graphic.Alpha, inSpace));
    }

    static bool IsInside(Drawn drawn)
    {
        if (PointerHits.IsFolded(drawn.Object))
            return false;
        var middle = MiddleOf(drawn.Object);
        if (Math.Abs(middle.X) > Screen.Size.X / 2 || Math.Abs(middle.Y) > Screen.Size.Y / 2)
            return false;
        for (var clip = drawn.Clip; clip is not null; clip = clip.Outer)
            if (PointerHits.Covers(clip.Object, middle) == clip.Inverted)
                return false;
        return true;
    }

    public static Vector2 MiddleOf(SceneObject at)
    {
        var middle = at.ToWorld(new((new Vector2(0.5f) - at.Pivot) * at.Size, 0));
        return new(middle.X, middle.Y);
    }

    /// <summary>From back to front, also what something else covers.</summary>
    public IReadOnlyList<Seen> Everything => _seen;

    /// <summary>All texts, from back to front.</summary>
    public IEnumerable<string> Texts => _seen.Select(static seen => TextOf(seen.Graphic)).Where(static text => text != "");

    static string TextOf(Graphic graphic) =>
        graphic is Label { Alpha: > Faintest } label ? WordsOf(label).ReplaceLineEndings(" ").Trim() : "";

    static string WordsOf(Label label) =>
        (label.Plain ? label.Text : Tags().Replace(label.Text, "")).Replace(TextLayout.EscapedBracket, '<');

    /// <summary>The topmost object that fits, or none.</summary>
    /// <param name="what">A text as it is read, a text key, or the name of an object, a field or a component class.</param>
    /// <param name="within">Only what lies below this object.</param>
    /// <param name="number">1 is the first in drawing order, 2 the next; 0 takes the topmost.</param>
    public SceneObject? Find(string what, SceneObject? within = null, int number = 0)
    {
        var found = All(what).Where(at => within is null || IsBelow(at, within)).ToList();
        return number == 0 ? found.LastOrDefault() : found.ElementAtOrDefault(number - 1);
    }

    List<SceneObject> All(string what)
    {
        var text = Tags().Replace(Layouts.Translate(what), "");
        var whole = Labels(found => found.Equals(text, StringComparison.OrdinalIgnoreCase));
        if (whole.Count > 0)
            return whole;
        var named = Named(what);
        return named.Count > 0 ? named : Labels(found => found.Contains(text, StringComparison.OrdinalIgnoreCase));
    }

    List<SceneObject> Labels(Predicate<string> fits) =>
        _seen.Where(seen => TextOf(seen.Graphic) is { Length: > 0 } text && fits(text)).Select(static seen => seen.Graphic.Object).ToList();

    // An object is seen when something of it is.
    List<SceneObject> Named(string name)
    {
        var found = new List<SceneObject>();
        foreach (var seen in _seen)
            for (var at = seen.Graphic.Object; at is not null; at = at.Parent)
                if ((at.Name == name || at.Components.Exists(component => component.GetType().Name == name)) && !found.Contains(at))
                    found.Add(at);
        return found;
    }

    /// <summary>What would take a tap meant for the object; none when the tap gets there.</summary>
    public SceneObject? CoverOf(SceneObject target)
    {
        if (_engine.Pointer.HitsAt(MiddleOf(target)).FirstOrDefault() is not { } hit || IsBelow(hit, target) || IsBelow(target, hit))
            return null;
        return OrderOf(hit) > OrderOf(target) ? hit : null;
    }

    int OrderOf(SceneObject at) =>
        _seen.Where(seen => IsBelow(seen.Graphic.Object, at)).Select(static seen => seen.Order).DefaultIfEmpty(int.MaxValue).Max();

    public static bool IsBelow(SceneObject at, SceneObject above)
    {
        for (var up = at; up is not null; up = up.Parent)
            if (up == above)
                return true;
        return false;
    }

    [GeneratedRegex(@"</?(?:b|color|size)(?:=[^>]*)?>")]
    private static partial Regex Tags();
}

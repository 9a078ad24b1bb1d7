namespace Velto;

/// <summary>What must hold for every layout: nothing is missing, nothing is too small to hit, nothing lies off the canvas.</summary>
static class LayoutCheck
{
    const float SmallestButton = 60;

    public static IEnumerable<LayoutFault> Of(ScenePart part)
    {
        var plan = ClassPlan.Of(part.Type);
        foreach (var fault in plan.Faults)
            yield return fault;
        SceneObject? made = null;
        string? failure = null;
        try
        {
            made = plan.Build(part.Type.Name, null, null, Screen.Size);
        }
        catch (Exception e)
        {
            failure = e.Message;
        }
        if (made is null)
        {
            yield return Fault(failure!);
            yield break;
        }

        foreach (var field in plan.Fields.Except(plan.Absent))
            if (!field.Optional && LayoutReader.IsNode(field.Type) && field.Read(made.Components[0]) is null)
                yield return Fault($"'{field.Name}' stays empty; say what it is, or mark it Optional and write 'none {field.Name}'");

        LayoutFault Fault(string text) => new(part.Type.Name + ".ui", 1, text);

        foreach (var name in PushedOut(part.Type, made))
            yield return Fault($"'{name}' lies outside the canvas, and inside it in the layout that this one is derived from");

        foreach (var below in All(made).Where(below => below != made || made.Size != default)) // a bare control gets its size from who uses it
        {
            var hit = below.Components.Exists(static component => component is Button or Toggle);
            var size = below.Size * new Vector2(Math.Abs(below.World.M11), Math.Abs(below.World.M22));
            if (hit && (size.X < SmallestButton || size.Y < SmallestButton))
                yield return Fault($"'{below.Name}' is {size.X:0}x{size.Y:0}; a finger needs {SmallestButton:0} px");
            if (hit && made.Size == Screen.Size && !Inside(below, made))
                yield return Fault($"'{below.Name}' lies outside the canvas");
        }
    }

    /// <summary>What the class above shows, and this one's own lines have moved away.</summary>
    static IEnumerable<string> PushedOut(Type type, SceneObject made)
    {
        if (
            made.Size != Screen.Size
            || type.BaseType is not { IsAbstract: false } above
            || !typeof(Component).IsAssignableFrom(above)
            || !ClassPlan.Of(above).HasFile
        )
            return [];
        var before = ClassPlan.Of(above).Build(above.Name, null, null, Screen.Size);
        if (before.Size != Screen.Size)
            return [];
        var shown = All(before).Where(each => Inside(each, before)).Select(static each => each.Name).ToHashSet();
        // Much begins outside on purpose; a mistake is only what this layout says of what it has taken over.
        var lines = (Layouts.TextOf(type) ?? "").Split('\n');
        return All(made)
            .Where(each => shown.Contains(each.Name) && !Inside(each, made))
            .Select(static each => each.Name)
            .Where(name => lines.Any(line => line.TrimStart(' ', '-').StartsWith(name + " ", StringComparison.Ordinal)));
    }

    // What scrolls may lie outside until it is scrolled to.
    static bool Inside(SceneObject thing, SceneObject screen)
    {
        if (thing.GetAbove<ScrollArea>() is not null)
            return true;
        var middle = thing.World.Translation - screen.World.Translation;
        return Math.Abs(middle.X) <= Screen.Size.X / 2 && Math.Abs(middle.Y) <= Screen.Size.Y / 2;
    }

    static IEnumerable<SceneObject> All(SceneObject at) => at.Children.SelectMany(All).Prepend(at);
}

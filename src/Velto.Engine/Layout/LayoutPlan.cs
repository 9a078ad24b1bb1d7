namespace Velto;

/// <summary>Where a node lies: the words that a layout knows for it.</summary>
readonly record struct Spot(Anchor Anchor, Vector2 Pivot)
{
    // csharpier-ignore
    public static readonly Dictionary<string, Spot> Named = new()
    {
        ["tl"] = new(Anchor.TopLeft, new(0, 1)), ["t"] = new(Anchor.TopCentre, new(0.5f, 1)), ["tr"] = new(Anchor.TopRight, new(1, 1)),
        ["l"] = new(Anchor.Left, new(0, 0.5f)), ["c"] = new(Anchor.Centre, new(0.5f, 0.5f)), ["r"] = new(Anchor.Right, new(1, 0.5f)),
        ["bl"] = new(Anchor.BottomLeft, new(0, 0)), ["b"] = new(Anchor.BottomCentre, new(0.5f, 0)), ["br"] = new(Anchor.BottomRight, new(1, 0)),
        ["fill"] = new(Anchor.Fill, new(0.5f, 0.5f)), ["top"] = new(Anchor.TopEdge, new(0.5f, 1)), ["bottom"] = new(Anchor.BottomEdge, new(0.5f, 0)),
        ["left"] = new(Anchor.LeftEdge, new(0, 0.5f)), ["right"] = new(Anchor.RightEdge, new(1, 0.5f)),
    };

    public Vector2 Stretch => Anchor.Max - Anchor.Min;
}

/// <summary>One object of a layout, with all that was said about it worked out once.</summary>
sealed class LayoutNode
{
    public string Name = "";
    public string File = "";
    public int Line;

    /// <summary>The member of the layout's class that gets what is built here.</summary>
    public SceneField? Field;

    /// <summary>Built from its own layout; none is a bare object.</summary>
    public Type? Component;
    public List<(Type Type, SceneField? Field)> Extras = [];
    public Spot? Spot;
    public Vector2 Offset;
    public float? Width,
        Height;
    public Edges Margin;
    public List<Action<SceneObject>> Steps = [];
    public List<LayoutNode> Children = [];

    public LayoutNode Copy()
    {
        var copy = (LayoutNode)MemberwiseClone();
        copy.Extras = [.. Extras];
        copy.Steps = [.. Steps];
        copy.Children = Children.ConvertAll(static child => child.Copy());
        return copy;
    }

    /// <summary>Size and place in a parent of that size.</summary>
    public void Put(SceneObject made, Vector2 room)
    {
        if (Spot is { } spot)
        {
            made.Anchor = spot.Anchor;
            made.Pivot = spot.Pivot;
            var stretch = spot.Stretch;
            made.Size = new(
                Width ?? (stretch.X > 0 ? room.X - Margin.Left - Margin.Right : made.Size.X),
                Height ?? (stretch.Y > 0 ? room.Y - Margin.Top - Margin.Bottom : made.Size.Y)
            );
            made.Offset =
                Offset
                + new Vector2(
                    stretch.X > 0 ? (Margin.Left - Margin.Right) / 2
                        : spot.Pivot.X == 0 ? Margin.Left
                        : spot.Pivot.X == 1 ? -Margin.Right
                        : 0,
                    stretch.Y > 0 ? (Margin.Bottom - Margin.Top) / 2
                        : spot.Pivot.Y == 0 ? Margin.Bottom
                        : spot.Pivot.Y == 1 ? -Margin.Top
                        : 0
                );
        }
        else
        {
            if (Width is not null || Height is not null)
                made.Size = new(Width ?? made.Size.X, Height ?? made.Size.Y);
            if (Offset != default)
                made.Offset = Offset;
        }
    }
}

/// <summary>What is built for a component class: from its layout file, from that of the class it derives from, or drawn from its fields.</summary>
sealed class ClassPlan
{
    static readonly Dictionary<Type, ClassPlan> Known = [];

    [ThreadStatic]
    static int _depth;

    public required ScenePart Part { get; init; }

    /// <summary>Those of the classes above it first.</summary>
    public required SceneField[] Fields { get; init; }
    public required LayoutNode Root { get; init; }

    /// <summary>Where the lines of derived classes and of those who include it go.</summary>
    public LayoutNode? Slot { get; init; }

    /// <summary>Members that get a template, a picture or a number in place of an object.</summary>
    public List<(SceneField Field, Func<object?> Value)> Values { get; init; } = [];
    public required bool HasFile { get; init; }

    /// <summary>The members that no line of a file mentions.</summary>
    public required SceneField[] Unplaced { get; init; }

    /// <summary>Members of the classes above that this one does without.</summary>
    public SceneField[] Absent { get; init; } = [];
    public List<LayoutFault> Faults { get; init; } = [];

    /// <summary>Of the root; what no layout says follows from what it holds.</summary>
    public Vector2 Size => _size ??= Build(Part.Type.Name, null, null, Screen.Size).Size;
    Vector2? _size;

    public Vector2 SizeWith(LayoutNode? line) =>
        line is { Width: { } width, Height: { } height } ? new(width, height) : new(line?.Width ?? Size.X, line?.Height ?? Size.Y);

    public static ClassPlan Of(Type type)
    {
        lock (Known)
        {
            if (Known.TryGetValue(type, out var plan))
                return plan;
            plan = LayoutReader.Read(type, Layouts.TextOf(type));
            foreach (var fault in plan.Faults)
                Log.Error(fault.ToString());
            return Known[type] = plan;
        }
    }

    public static void ForgetAll()
    {
        lock (Known)
            Known.Clear();
    }

    /// <summary>A whole tree that is about to enter the parent.</summary>
    public SceneObject Make(string? name, SceneObject parent, LayoutNode? line)
    {
        // Most containers are empty objects without a size: there a screen keeps that of the canvas.
        var room = new Vector2(parent.Size.X > 0 ? parent.Size.X : Screen.Size.X, parent.Size.Y > 0 ? parent.Size.Y : Screen.Size.Y);
        var made = Build(name ?? Part.Type.Name, null, line, room);
        made.Size -= (made.Anchor.Max - made.Anchor.Min) * parent.Size; // it gets that back on entering
        return made;
    }

    /// <summary>Builds the tree without waking it.</summary>
    public SceneObject Build(string name, SceneObject? parent, LayoutNode? line, Vector2 room)
    {
        if (_depth > 24)
            throw new InvalidOperationException($"The layout of {Part.Type.Name} contains itself. Let its code create the inner one.");
        _depth++;
        try
        {
            var made = new SceneObject(name);
            if (parent is not null)
                made.Enter(parent);
            made.AddBare(
                Part.New?.Invoke()
                    ?? throw new InvalidOperationException(
                        $"{Part.Type.Name} is abstract or wants arguments: its layout line needs 'use:' with a class that can be made."
                    )
            );
            Root.Put(made, room);
            line?.Put(made, room);
            var found = new List<object>?[Fields.Length];
            Furnish(Root, made, found);
            if (parent is null && line is not null)
                Furnish(line, made, found);
            Fill(made, found);
            return made;
        }
        finally
        {
            _depth--;
        }
    }

    void Furnish(LayoutNode node, SceneObject made, List<object>?[] found)
    {
        foreach (var (type, field) in node.Extras)
        {
            var extra = made.Components.Find(component => type.IsInstanceOfType(component));
            if (extra is null)
                made.AddBare(
                    extra = ScenePart.Of(type)?.New?.Invoke() ?? throw new InvalidOperationException($"{type.Name} can't be made.")
                );
            if (field is not null)
                Note(field, extra, found);
        }
        foreach (var step in node.Steps)
            step(made);
        if (node.Children.Count > 0)
        {
            var into = node == Root ? made : SlotOf(node, made);
            foreach (var child in node.Children)
                Build(child, into, found);
        }
        if (
            made.Components.Exists(static component => component is IClick or IPress)
            && !made.Components.Exists(static component => component is Graphic)
        )
            made.AddBare(new HitArea());
        foreach (var component in made.Components)
            if (component is Flow flow)
                flow.Arrange();
    }

    void Build(LayoutNode node, SceneObject parent, List<object>?[] found)
    {
        SceneObject made;
        if (node.Component is { } type)
            made = Of(type).Build(node.Name, parent, node, parent.Size);
        else
        {
            made = new SceneObject(node.Name);
            made.Enter(parent);
            node.Put(made, parent.Size);
        }
        if (node.Field is { } field)
            Note(field, made, found);
        Furnish(node, made, found);
    }

    static SceneObject SlotOf(LayoutNode node, SceneObject made) =>
        node.Component is { } type && Of(type).Slot is { } slot && slot != Of(type).Root ? made.Find(slot.Name) ?? made : made;

    void Note(SceneField field, object made, List<object>?[] found)
    {
        var value =
            made is SceneObject on && field.Type != typeof(SceneObject)
                ? on.Components.Find(component => field.Type.IsInstanceOfType(component))
                : made;
        if (value is not null)
            (found[Array.IndexOf(Fields, field)] ??= []).Add(value);
    }

    void Fill(SceneObject made, List<object>?[] found)
    {
        var component = made.Components[0];
        for (var i = 0; i < Fields.Length; i++)
            if (found[i] is { } parts)
                Fields[i].Fill(component, [.. parts]);
        foreach (var (field, value) in Values)
            if (value() is { } given)
                field.Fill(component, given as object?[] ?? [given]);
    }
}

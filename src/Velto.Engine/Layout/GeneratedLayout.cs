namespace Velto;

/// <summary>Draws a class that has no layout yet from the names and types of its members, so that every screen can be seen and used from its first day.</summary>
sealed class GeneratedLayout(
    Type type,
    LayoutNode root,
    LayoutNode? slot,
    List<(SceneField Field, Func<object?> Value)> values,
    bool hasFile
)
{
    static readonly string[] Backgrounds = ["bg", "background", "cover", "mask", "taparea", "flick", "touch", "raycast", "block"];

    public void Add(SceneField[] fields)
    {
        var nodes = fields.SelectMany(NodesFor).ToList();
        if (!hasFile && (nodes.Count > 0 || IsScreen))
            Frame();
        if (nodes.Count == 0)
            return;
        var into = slot ?? root;
        if (hasFile)
        {
            into.Children.Add(into = new() { Name = "Generated", Spot = Spot.Named["fill"] });
            into.Extras.Add((typeof(GeneratedFlow), null));
        }
        into.Children.AddRange(nodes.OrderByDescending(static node => node.Spot is not null)); // backgrounds lie behind
    }

    bool IsScreen => typeof(View).IsAssignableFrom(type) || type.Name.EndsWith("View") || type.Name.EndsWith("Scene");

    void Frame()
    {
        root.Extras.Add((typeof(GeneratedFlow), null));
        if (IsScreen)
            root.Spot = Spot.Named["fill"];
        else if (typeof(TableCell).IsAssignableFrom(type))
            root.Width = 1020;
    }

    IEnumerable<LayoutNode> NodesFor(SceneField field)
    {
        if (field.Template is { } template)
        {
            values.Add((field, () => template()));
            return [];
        }
        if (field.Type == typeof(Sprite))
        {
            values.Add((field, () => Sprite.Known(Snake(field.Name))));
            return [];
        }
        if (!LayoutReader.IsNode(field.Type) || field.Type.IsAbstract && LayoutReader.BuiltFor(field.Type) == field.Type)
            return [];
        return Enumerable.Range(0, field.Count).Select(i => NodeFor(field, field.Count == 1 ? field.Name : $"{field.Name}{i}"));
    }

    LayoutNode NodeFor(SceneField field, string name)
    {
        var node = new LayoutNode
        {
            Name = name,
            Field = field,
            Component = LayoutReader.BuiltFor(field.Type),
        };
        var lower = field.Name.Trim('_').ToLowerInvariant();
        var built = node.Component;
        if (built == typeof(Label))
        {
            node.Steps.Add(made => Write(made.Get<Label>()!, lower));
            if (lower.Contains("num") || lower.Contains("count") || lower.Contains("value"))
                node.Width = 200;
        }
        else if (
            built == typeof(HitArea)
            || (
                built is null
                || typeof(Graphic).IsAssignableFrom(built)
                || typeof(IDrag).IsAssignableFrom(built) && !typeof(ScrollArea).IsAssignableFrom(built) && built != typeof(Slider)
            ) && Backgrounds.Any(lower.Contains)
        )
            Fill(node, lower);
        else if (built is not null && typeof(Image).IsAssignableFrom(built))
            Picture(node, lower);
        else if (built is not null && Plates.IsButton(built))
            node.Steps.Add(made =>
            {
                if (built == typeof(Toggle))
                    made.Size = new(288, 96);
                Plates.Dress(
                    made,
                    built == typeof(Toggle) ? "toggle"
                        : lower.Contains("cancel") || lower.Contains("close") ? "gray"
                        : "blue"
                );
                Plates.Caption(made, Plates.CaptionOf(field.Name));
            });
        else if (built is null)
            node.Extras.Add((typeof(Holder), null));
        return node;
    }

    static void Write(Label label, string name)
    {
        var size = name.Contains("title") ? 48 : 36;
        label.Style = label.Style with { Size = size };
        label.Object.Size = new(label.Object.Size.X, MathF.Ceiling(size * 1.4f));
    }

    static void Fill(LayoutNode node, string name)
    {
        node.Spot = Spot.Named["fill"];
        if (node.Component is { } type && typeof(Image).IsAssignableFrom(type))
            node.Steps.Add(made =>
            {
                var image = made.Get<Image>()!;
                if (name.Contains("bg"))
                    image.Sprite = Sprite.Named("panel");
                else
                    image.Color = Color.Clear;
            });
    }

    static void Picture(LayoutNode node, string name)
    {
        node.Width = 96;
        node.Height = 96;
        node.Steps.Add(made =>
            made.Get<Image>()!.Sprite = Sprite.Known(name.Replace("icon", "").Replace("image", "")) ?? Sprite.Named("inset")
        );
    }

    static string Snake(string name) =>
        string.Concat(
            name.Trim('_')
                .Select(static (c, i) => char.IsUpper(c) && i > 0 ? "_" + char.ToLowerInvariant(c) : char.ToLowerInvariant(c).ToString())
        );
}

/// <summary>The flow of generated layouts: small things share a row, texts take the width, lists take the height that is left.</summary>
sealed class GeneratedFlow : Flow
{
    const float Small = 312,
        Space = 14;
    Vector2? _given;

    internal override Vector2 Place(List<SceneObject> children)
    {
        // A size that was there before the first arrangement was given by whoever includes it.
        var given = _given ??= Object.Size;
        var width = given.X > 0 ? given.X - Space * 2 : Math.Clamp(children.Select(NaturalWidth).DefaultIfEmpty().Max(), 0, Screen.Size.X);
        var isScreen = given.Y >= Screen.Size.Y * 0.8f;
        var greedy = children.Where(IsGreedy).ToList();
        foreach (var child in greedy)
            child.Size = new(width, 0);
        foreach (var child in children)
            if (child.Get<Label>() is not null && child.Size.X == 0)
                child.Size = new(width, child.Size.Y);

        var left = given.X > 0 ? Space : 0;
        var top = isScreen ? 230 : 0f;
        var spare = given.Y - top - (isScreen ? 190 : 0) - Run(children, width, null);
        foreach (var child in greedy)
            child.Size = new(width, Math.Max(400, spare / greedy.Count));
        var height = Run(children, width, (child, x, y) => Put(child, left + x, top + y));
        Object.Size = new(given.X > 0 ? given.X : width, given.Y > 0 ? given.Y : height);
        return Object.Size;
    }

    static bool IsGreedy(SceneObject child) => child.Get<ScrollArea>() is not null || child.Size.Y >= Screen.Size.Y * 0.8f;

    static float NaturalWidth(SceneObject child) =>
        child.Get<Label>() is not null && child.Size.X == 0 ? 468
        : IsGreedy(child) ? Screen.Size.X
        : child.Size.X;

    static float Run(List<SceneObject> children, float width, Action<SceneObject, float, float>? put)
    {
        float x = 0,
            y = 0,
            tall = 0;
        foreach (var child in children)
        {
            var size = child.Size;
            if (size == default)
            {
                put?.Invoke(child, x, y);
                continue;
            }
            if (x > 0 && (size.X > Small || x + size.X > width + 0.01f))
            {
                y += tall + Space;
                x = 0;
                tall = 0;
            }
            put?.Invoke(child, x, y);
            tall = Math.Max(tall, size.Y);
            x += size.X + Space;
            if (size.X > Small)
            {
                y += tall + Space;
                x = 0;
                tall = 0;
            }
        }
        return x > 0 ? y + tall : Math.Max(0, y - Space);
    }
}

/// <summary>An empty place that code fills: as large as what lies in it. What nobody has placed is put side by side.</summary>
sealed class Holder : Flow
{
    internal override Vector2 Place(List<SceneObject> children)
    {
        var width = 0f;
        var height = 0f;
        if (children.Count > 1 && children.TrueForAll(child => child.Position == children[0].Position))
        {
            foreach (var child in children)
                width += child.Size.X + Gap.X;
            var x = -width / 2;
            foreach (var child in children)
            {
                child.Offset = new(x + child.Pivot.X * child.Size.X, 0);
                x += child.Size.X + Gap.X;
            }
        }
        foreach (var child in children)
        {
            var size = child.Size * new Vector2(Math.Abs(child.Scale.X), Math.Abs(child.Scale.Y));
            width = Math.Max(width, 2 * Math.Abs(child.Position.X + (0.5f - child.Pivot.X) * size.X) + size.X);
            height = Math.Max(height, 2 * Math.Abs(child.Position.Y + (0.5f - child.Pivot.Y) * size.Y) + size.Y);
        }
        Object.Size = new(width, height);
        return Object.Size;
    }
}

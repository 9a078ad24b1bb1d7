using System.Text.RegularExpressions;

namespace Velto;

/// <summary>Works out the layout of one class: the lines of its file, and a node for each member that no line mentions.</summary>
/// <remarks>
/// A layout lies beside its class as ClassName.ui. One line is one object, what is indented below it are its children, later lines lie on top:
/// <code>
/// view InventoryContentView fill                 # the class, then size or "fill" for a screen
///   _title    text  tl(30,-133) 600x80 font=heavy44 "INVENTORY"
///   _area     box   fill margin=0,213,0,300      # margin and pad: all, or left,top,right,bottom
///     _stars x5 image c(-60,0) 30x30 step=30,0   # the elements of an array; or one line for each
///     -buttons row bottom *x132 gap=30 align=c   # "-": no field; "*": as wide as the parent
///       _sellButton btn 468x132 style=orange "SELL"
///   _list     list  fill cols=5 cell=210x210
///   _thumb    use:CharaThumb br(-30,184) scale=0.5
///   _cellTemplate template:ItemRow 1040x266
///   @Gradient _gradient _direction=TILT          # one more component on the object above
///   _speed = 0.3                                 # a number, colour, picture or text
///   none _caution                                # stays empty; the field must be Optional
/// </code>
/// Place: tl t tr l c r bl b br (that point of the parent), fill, top bottom left right (stretched edges), each with an offset (x,y), y up.
/// Kinds are only needed where the field's type doesn't say it. Flags: off, native, nohit, fit (a flow as large as its content).
/// Any other "key=value" sets the member of that name, "key" alone sets it to true. Texts in quotes are text keys.
/// Without a file the layout of the class above serves, and "slot" in it marks where the derived class's own lines go;
/// lines for fields that the class above has placed change them where they are, and "@" with a derived component takes its base's place.
/// "view Name anew" takes nothing over; there "none" also stands for members of the classes above that this one never uses.
/// </remarks>
sealed partial class LayoutReader
{
    // csharpier-ignore
    static readonly Dictionary<string, Type?> Kinds = new()
    {
        ["box"] = null, ["image"] = typeof(Image), ["raw"] = typeof(Image), ["text"] = typeof(Label), ["btn"] = typeof(Button), ["hit"] = typeof(HitArea),
        ["row"] = typeof(Row), ["col"] = typeof(Column), ["grid"] = typeof(Grid), ["scroll"] = typeof(ScrollArea), ["list"] = typeof(TableView),
        ["gridlist"] = typeof(TableView), ["slider"] = typeof(Slider), ["input"] = typeof(TextInput), ["toggle"] = typeof(Toggle), ["mask"] = typeof(Clip),
    };

    static readonly string[] Flags = ["off", "native", "nohit", "slot", "fit", Anew];
    const string Anew = "anew";

    readonly ScenePart _part;
    readonly SceneField[] _fields;
    readonly string _file;
    readonly List<LayoutFault> _faults = [];
    readonly HashSet<SceneField> _mentioned = [],
        _absent = [];
    readonly List<(SceneField Field, Func<object?> Value)> _values = [];
    LayoutNode _root = new();
    LayoutNode? _slot;

    LayoutReader(ScenePart part)
    {
        _part = part;
        _file = part.Type.Name + ".ui";
        var chain = new List<SceneField>();
        for (var type = part.Type; type is not null && type != typeof(Component); type = type.BaseType)
            chain.InsertRange(0, ScenePart.Of(type)?.Fields ?? []);
        _fields = [.. chain];
    }

    public static ClassPlan Read(Type type, string? text) =>
        new LayoutReader(
            ScenePart.Of(type)
                ?? throw new InvalidOperationException($"{type.Name} has no layout: make it a plain class that isn't private or generic.")
        ).Read(text);

    ClassPlan Read(string? text)
    {
        var lines = text is null ? null : LayoutText.Parse(text, _file, _faults);
        var basis = lines?.Words.Contains(Anew) == true ? null : BasisOf(_part.Type);
        if (basis is not null)
        {
            _root = basis.Root.Copy();
            _slot = basis.Slot is { } slot ? Below(_root).FirstOrDefault(node => node.Name == slot.Name && node.Line == slot.Line) : null;
            _mentioned.UnionWith(
                Below(_root)
                    .SelectMany(static node => node.Extras.Select(static extra => extra.Field).Append(node.Field))
                    .OfType<SceneField>()
            );
            _values.AddRange(basis.Values);
            _mentioned.UnionWith(basis.Values.Select(static value => value.Field));
        }
        if (lines is not null)
            ReadRoot(lines);
        var rest = _fields.Where(field => !_mentioned.Contains(field)).ToArray();
        new GeneratedLayout(_part.Type, _root, _slot, _values, hasFile: lines is not null || basis is not null).Add(rest);
        return new()
        {
            Part = _part,
            Fields = _fields,
            Root = _root,
            Slot = _slot,
            Values = _values,
            HasFile = lines is not null || basis is { HasFile: true },
            Unplaced = rest,
            Absent = [.. _absent.Except(_part.Fields)],
            Faults = _faults,
        };
    }

    // The nearest class above that has a layout file gives the frame.
    static ClassPlan? BasisOf(Type type)
    {
        for (var up = type.BaseType; up is not null && up != typeof(Component); up = up.BaseType)
            if (!up.IsGenericType && Layouts.TextOf(up) is not null)
                return ClassPlan.Of(up);
        return null;
    }

    static IEnumerable<LayoutNode> Below(LayoutNode node) => node.Children.SelectMany(Below).Prepend(node);

    void ReadRoot(LayoutLine line)
    {
        if (line.Words is not [var name, ..] || name != _part.Type.Name)
        {
            Fault(line, $"'view' must name the class {_part.Type.Name}");
            return;
        }
        _root.Name = name;
        ReadWords(line, line.Words[1..], _root, null, inFlow: false);
        foreach (var child in line.Children)
            ReadLine(child, _root, top: true);
    }

    void ReadLine(LayoutLine line, LayoutNode parent, bool top)
    {
        if (line.Name == "none")
        {
            ReadNone(line);
            return;
        }
        if (line.Name[0] == '@')
        {
            ReadComponent(line, parent);
            return;
        }
        var field = _fields.LastOrDefault(field => field.Name == line.Name);
        if (field is null && line.Name[0] != '-')
        {
            var near = LayoutText.Nearest(line.Name, _fields.Select(static field => field.Name));
            Fault(
                line,
                $"no field '{line.Name}' in {_part.Type.Name}"
                    + (near is null ? "; a node without a field begins with '-'" : $"; nearest: '{near}'")
            );
            return;
        }
        if (line.Words is ["=", ..] && field is not null)
        {
            ReadValue(line, field);
            return;
        }
        if (
            field is not null
            && Below(_root).FirstOrDefault(node => node.Field == field) is { } inherited
            && top
            && inherited.File != _file
        )
        {
            // What a class above has placed is moved or changed where it is.
            ReadWords(line, line.Words, inherited, field, inFlow: false);
            foreach (var child in line.Children)
                ReadLine(child, inherited, top: false);
            return;
        }
        if (field is { Template: not null } || field?.Type == typeof(Template))
        {
            ReadTemplate(line, field);
            return;
        }
        if (field is not null && !IsNode(field.Type))
        {
            Fault(line, $"'{field.Name}' is a {field.Type.Name}: write '{field.Name} = value'");
            return;
        }

        if (field is not null)
            _mentioned.Add(field);
        var into = top && parent == _root && _slot is not null && _slot != _root && _slot.File != _file ? _slot : parent;
        var inFlow =
            into.Extras.Exists(static extra => extra.Type.IsSubclassOf(typeof(Flow))) || into.Component?.IsSubclassOf(typeof(Flow)) == true;
        var count = line.Words.Select(static word => Times().Match(word)).FirstOrDefault(static match => match.Success) is { } times
            ? int.Parse(times.Groups[1].Value)
            : 1;
        var step =
            line.Words.FirstOrDefault(static word => word.StartsWith("step=")) is { } steps
            && LayoutText.Numbers(steps[5..]) is [var x, var y]
                ? new Vector2(x, y)
                : default;
        for (var i = 0; i < count; i++)
        {
            var node = new LayoutNode
            {
                Name = line.Name.TrimStart('-') + (count > 1 ? $"{i}" : ""),
                File = _file,
                Line = line.Number,
                Field = field,
                Component = field is null ? null : BuiltFor(field.Type),
            };
            into.Children.Add(node);
            var faults = _faults.Count;
            ReadWords(line, line.Words, node, field, inFlow);
            if (i > 0)
                _faults.RemoveRange(faults, _faults.Count - faults);
            node.Offset += step * i;
            foreach (var child in line.Children)
                ReadLine(child, node, top: false);
        }
    }

    void ReadNone(LayoutLine line)
    {
        foreach (var word in line.Words)
            if (_fields.LastOrDefault(field => field.Name == word) is { } field)
            {
                _mentioned.Add(field);
                _absent.Add(field);
            }
            else
                Fault(line, $"no field '{word}' in {_part.Type.Name}");
    }

    // "@Gradient _gradient _direction=TILT": a component beside the others of the line above.
    void ReadComponent(LayoutLine line, LayoutNode parent)
    {
        var name = line.Name[1..];
        var type = Kinds.GetValueOrDefault(name) ?? ScenePart.Of(name)?.Type;
        if (type is null)
        {
            Fault(line, $"no component '{name}'" + Near(name, ScenePart.All.Select(static part => part.Type.Name)));
            return;
        }
        var words = line.Words;
        SceneField? field = null;
        if (words is [var first, ..] && _fields.LastOrDefault(f => f.Name == first) is { } found)
        {
            field = found;
            words = words[1..];
            _mentioned.Add(found);
        }
        // In the place of what a class above has there, as "use:" is for objects.
        var inherited = parent.Extras.FindIndex(extra => extra.Type != type && extra.Type.IsAssignableFrom(type));
        if (inherited < 0)
            parent.Extras.Add((type, field));
        else
            parent.Extras[inherited] = (type, field ?? parent.Extras[inherited].Field);
        ReadWords(line, words, parent, field, inFlow: false, only: type);
    }

    void ReadValue(LayoutLine line, SceneField field)
    {
        _mentioned.Add(field);
        try
        {
            var values = line.Words[1..].Select(word => LayoutValue.Read(word, field.Type)).ToArray();
            _values.Add((field, () => Array.ConvertAll(values, static value => value())));
        }
        catch (FormatException e)
        {
            Fault(line, e.Message);
        }
    }

    // A template of a class, with the size and the look that this screen wants.
    void ReadTemplate(LayoutLine line, SceneField field)
    {
        _mentioned.Add(field);
        var named = line.Words.FirstOrDefault(static word => word.StartsWith("template:") || word.StartsWith("use:"));
        var wanted = field.Template?.Invoke() as IClassTemplate;
        var part = named is null ? wanted?.Part : ScenePart.Of(named[(named.IndexOf(':') + 1)..]);
        if (part is null || (wanted is not null && !wanted.Part.Type.IsAssignableFrom(part.Type)))
        {
            Fault(
                line,
                $"'{field.Name}' needs 'template:' with a component class" + (wanted is null ? "" : $" that is a {wanted.Part.Type.Name}")
            );
            return;
        }
        var node = new LayoutNode
        {
            Name = part.Type.Name,
            File = _file,
            Line = line.Number,
            Component = part.Type,
        };
        ReadWords(line, [.. line.Words.Where(word => word != named)], node, null, inFlow: false);
        foreach (var child in line.Children)
            ReadLine(child, node, top: false);
        _values.Add((field, () => wanted?.With(part, node) ?? new ClassTemplate(part, node)));
    }

    internal static bool IsNode(Type type) => type == typeof(SceneObject) || typeof(Component).IsAssignableFrom(type);

    internal static Type? BuiltFor(Type type) =>
        type == typeof(SceneObject) ? null
        : type == typeof(Graphic) ? typeof(Image)
        : type;

    void ReadWords(LayoutLine line, string[] words, LayoutNode node, SceneField? field, bool inFlow, Type? only = null)
    {
        string? caption = null,
            plate = null;
        var later = new List<Action<SceneObject>>();
        foreach (var word in words)
        {
            if (word[0] == '"')
            {
                caption = word.Trim('"');
                continue;
            }
            if (Times().IsMatch(word) || word.StartsWith("step="))
                continue;
            if (Area().Match(word) is { Success: true } area)
            {
                if (area.Groups[1].Value != "*")
                    node.Width = LayoutText.Numbers(area.Groups[1].Value)![0];
                if (area.Groups[2].Value != "*")
                    node.Height = LayoutText.Numbers(area.Groups[2].Value)![0];
                continue;
            }
            var bracket = word.IndexOf('(');
            if (Spot.Named.TryGetValue(bracket < 0 ? word : word[..bracket], out var spot))
            {
                if (inFlow && spot.Stretch == default)
                    Fault(line, $"'{word}' has no effect here: the row, column or grid places '{line.Name}'");
                node.Spot = spot;
                if (bracket < 0)
                    continue;
                if (LayoutText.Numbers(word[(bracket + 1)..].TrimEnd(')')) is [var x, var y])
                    node.Offset = new(x, y);
                else
                    Fault(line, $"'{word}': an offset has two numbers, such as {word[..bracket]}(-20,40)");
                continue;
            }
            if (word.StartsWith("use:"))
            {
                var part = ScenePart.Of(word[4..]);
                if (part is null)
                    Fault(line, $"no component class '{word[4..]}'" + Near(word[4..], ScenePart.All.Select(static part => part.Type.Name)));
                else if (field is not null && field.Type != typeof(SceneObject) && !field.Type.IsAssignableFrom(part.Type))
                    Fault(line, $"'{field.Name}' holds a {field.Type.Name}, not a {part.Type.Name}");
                else
                    node.Component = part.Type;
                continue;
            }
            if (only is null && Kinds.TryGetValue(word, out var kind))
            {
                TakeKind(node, word, kind);
                continue;
            }
            if (Flags.Contains(word))
            {
                TakeFlag(node, word, later);
                continue;
            }
            var equals = word.IndexOf('=');
            var (key, value) = equals < 0 ? (word, "true") : (word[..equals], word[(equals + 1)..]);
            if (key == "margin" || (key == "pad" && !HasPadding(node)))
            {
                if (LayoutValue.Edges(value) is { } edges)
                    node.Margin = edges;
                else
                    Fault(line, $"'{word}': one number, or left,top,right,bottom");
                continue;
            }
            if (key == "style" && IsButton(node))
            {
                plate = value;
                continue;
            }
            try
            {
                later.Add(LayoutValue.Setter(node, only, key, value) ?? throw new FormatException(Unknown(node, key)));
            }
            catch (FormatException e)
            {
                Fault(line, e.Message);
            }
        }
        var grows = node.Width is null && node.Height is null && !(node.Spot is { Stretch: { } stretch } && stretch != default);
        if (plate is not null)
            node.Steps.Add(made => Plates.Dress(made, plate));
        node.Steps.AddRange(later);
        if (caption is not null)
            node.Steps.Add(made => Plates.Caption(made, Layouts.Translate(caption)));
        if (only is null && node != _root && node.Component is { } built && grows)
        {
            if (typeof(Image).IsAssignableFrom(built))
                node.Steps.Add(static made =>
                {
                    if (made.Get<Image>()?.Sprite is not null)
                        made.Get<Image>()!.UseNativeSize();
                });
            if (built == typeof(Label))
                node.Steps.Add(static made =>
                {
                    if (made.Get<Label>() is { Text.Length: > 0 } label)
                        made.Size = label.TextSize;
                });
        }
    }

    static void TakeKind(LayoutNode node, string word, Type? kind)
    {
        if (word == "gridlist")
            node.Steps.Add(static made => made.Get<TableView>()!.Columns = 0);
        if (kind is null || node.Component is not null && kind.IsAssignableFrom(node.Component))
            return;
        if (
            node.Component is null && !kind.IsSubclassOf(typeof(Flow)) && kind != typeof(Clip)
            || node.Component?.IsAssignableFrom(kind) == true
        )
            node.Component = kind;
        else
            node.Extras.Add((kind, null));
    }

    void TakeFlag(LayoutNode node, string word, List<Action<SceneObject>> steps)
    {
        switch (word)
        {
            case "off":
                steps.Add(static made => made.Active = false);
                break;
            case "native":
                steps.Add(static made => made.Get<Image>()?.UseNativeSize());
                break;
            case "nohit":
                steps.Add(static made =>
                {
                    foreach (var graphic in made.All<Graphic>())
                        graphic.Hittable = false;
                });
                break;
            case "fit":
                steps.Add(static made =>
                {
                    if (made.Get<Flow>() is { } flow)
                        flow.FitContent = true;
                });
                break;
            case "slot":
                _slot = node;
                break;
        }
    }

    static bool HasPadding(LayoutNode node) =>
        node.Component is { } type && (typeof(TableView).IsAssignableFrom(type) || typeof(Flow).IsAssignableFrom(type))
        || node.Extras.Exists(static extra => typeof(Flow).IsAssignableFrom(extra.Type) || typeof(TableView).IsAssignableFrom(extra.Type));

    static bool IsButton(LayoutNode node) => node.Component is { } type && !typeof(Graphic).IsAssignableFrom(type) && Plates.IsButton(type);

    static string Unknown(LayoutNode node, string key) =>
        $"'{key}' is neither a word of layouts nor a member of {string.Join(" or ", LayoutValue.TypesOf(node, null).Select(static type => type.Name))}"
        + Near(key, [.. Kinds.Keys, .. Flags, .. Spot.Named.Keys, .. LayoutValue.KeysOf(node)]);

    static string Near(string word, IEnumerable<string> known) => LayoutText.Nearest(word, known) is { } near ? $"; nearest: '{near}'" : "";

    void Fault(LayoutLine line, string text) => _faults.Add(new(_file, line.Number, text));

    [GeneratedRegex(@"^(\*|\d+(?:\.\d+)?)x(\*|\d+(?:\.\d+)?)$")]
    private static partial Regex Area();

    [GeneratedRegex(@"^x(\d+)$")]
    private static partial Regex Times();
}

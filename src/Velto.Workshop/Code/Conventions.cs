using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Velto.Server;
using Velto.Tools;

namespace Velto.Workshop;

/// <summary>What runs in the game though no code calls it, since it is found by a name, a type or an attribute.</summary>
sealed partial class Conventions
{
    readonly ILookup<string, Type> _byName;

    public Conventions()
    {
        Types = [.. Assemblies.SelectMany(static assembly => assembly.GetTypes())];
        _byName = Types.ToLookup(static type => type.Name);
    }

    public Type[] Types { get; }

    public HashSet<Assembly> Assemblies { get; } =
    [
        typeof(Engine).Assembly,
        typeof(Marlo.AppVersion).Assembly,
        typeof(ApiRecord).Assembly,
        typeof(WorkManager).Assembly,
        typeof(GameData).Assembly,
        typeof(Desktop.ScriptedGame).Assembly,
    ];

    /// <summary>The program's start, what the services answer, what each assembly does when it is loaded, and the scenes for developers.</summary>
    public IEnumerable<MethodBase> Beginnings()
    {
        yield return typeof(Desktop.ScriptedGame).Assembly.EntryPoint!;
        foreach (var method in Types.SelectMany(static type => type.GetMethods(Reach.OWN)))
            if (method.IsDefined(typeof(EndpointAttribute)) || method.IsDefined(typeof(ModuleInitializerAttribute)) && !IsRegister(method))
                yield return method;
        foreach (var scene in Types)
            if (scene.IsSubclassOf(typeof(SceneRoot)) && scene.Namespace == typeof(AudioAssetCheck).Namespace)
                yield return scene.GetConstructor([])!;
    }

    // All components are registered, so that layouts can name them.
    static bool IsRegister(MethodInfo method) => method.Name == "Register";

    /// <summary>Journeys can do more than players.</summary>
    public bool IsOutside(Type type) => type == typeof(Desktop.ScriptedGame);

    /// <summary>These make everything once, whether somebody asks for it or not.</summary>
    public bool IsShelf(Type type) => type == typeof(WorkManager) || type == typeof(ApiConnectionManager);

    /// <summary>A view model's view, and what a component's layout names.</summary>
    public IEnumerable<Type> PartsOf(Type type)
    {
        if (type.IsSubclassOf(typeof(ViewModel)))
            return _byName[View.FamilyOf(type) + "View"];
        if (!type.IsSubclassOf(typeof(Component)))
            return [];
        var fields = type.GetFields(Reach.OWN)
            .Where(static field => field.IsDefined(typeof(SceneAttribute)))
            .Select(static field => field.FieldType);
        using var layout = type.Assembly.GetManifestResourceStream(type.Name + ".ui");
        return layout is null
            ? fields
            : [.. fields, .. Names().Matches(new StreamReader(layout).ReadToEnd()).SelectMany(name => CalledSo(name.Value))];
    }

    /// <summary>Scenes, templates and parts of layouts are found by the names of their classes.</summary>
    public IEnumerable<Type> CalledSo(string name) => _byName[name].Where(static type => type.IsSubclassOf(typeof(Component)));

    [GeneratedRegex(@"\b[A-Z]\w+")]
    private static partial Regex Names();
}

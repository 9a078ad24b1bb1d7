using System.Reflection;
using System.Runtime.CompilerServices;

namespace Velto;

/// <summary>What the layouts need from the game, and what tools ask of them.</summary>
public static class Layouts
{
    static readonly Dictionary<string, string> Sources = [];

    /// <summary>Turns a text key of a layout into the player's language.</summary>
    public static Func<string, string> Translate { get; set; } = static key => key;

    /// <summary>Layout files changed while the game runs; what is built from now on has the new look.</summary>
    public static event Action? Changed;

    /// <summary>Takes the layout files of a source folder in place of those that were built in, so that a change shows without a new build.</summary>
    public static void ReadFrom(string folder)
    {
        var changed = false;
        lock (Sources)
            foreach (var file in Directory.EnumerateFiles(folder, "*.ui", SearchOption.AllDirectories))
            {
                if (file.Contains($"{Path.DirectorySeparatorChar}bin{Path.DirectorySeparatorChar}"))
                    continue;
                var name = Path.GetFileNameWithoutExtension(file);
                var text = File.ReadAllText(file);
                if (Sources.GetValueOrDefault(name) == text)
                    continue;
                Sources[name] = text;
                changed = true;
            }
        if (!changed)
            return;
        ClassPlan.ForgetAll();
        Changed?.Invoke();
    }

    /// <summary>What is wrong with a layout text for that class.</summary>
    public static IReadOnlyList<LayoutFault> Check(Type type, string text) => LayoutReader.Read(type, text).Faults;

    /// <summary>Whether the class, or one above it, has a layout file.</summary>
    public static bool HasFile(Type type) => ClassPlan.Of(type).HasFile;

    /// <summary>The members of a class that no layout file mentions, and which therefore get a generated look.</summary>
    public static IEnumerable<string> Unplaced(Type type) => ClassPlan.Of(type).Unplaced.Select(static field => field.Name);

    internal static string? TextOf(Type type)
    {
        lock (Sources)
        {
            if (Sources.TryGetValue(type.Name, out var changed))
                return changed;
        }
        using var stream = type.Assembly.GetManifestResourceStream(type.Name + ".ui");
        return stream is null ? null : new StreamReader(stream).ReadToEnd();
    }

    /// <summary>Builds every component class of those assemblies once and tells what a player could not use or a class would miss.</summary>
    public static IEnumerable<LayoutFault> Check(params IEnumerable<string> assemblies)
    {
        var parts = new List<ScenePart>();
        foreach (var assembly in assemblies.Select(Assembly.Load))
        {
            RuntimeHelpers.RunModuleConstructor(assembly.ManifestModule.ModuleHandle);
            parts.AddRange(ScenePart.All.Where(part => part.New is not null && part.Type.Assembly == assembly));
        }
        return parts.OrderBy(static part => part.Type.Name, StringComparer.Ordinal).SelectMany(LayoutCheck.Of);
    }
}

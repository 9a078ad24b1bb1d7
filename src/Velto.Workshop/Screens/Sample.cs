using System.Reflection;

namespace Velto.Workshop;

/// <summary>Marks a method that fills a widget for a look at it: <c>[Sample] static void Full(CharaThumb thumb)</c> in a class CharaThumbSamples.</summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class SampleAttribute : System.Attribute;

static class Sample
{
    /// <summary>Puts the component in the middle of a plain background and lets the sample fill it; without a name, the first one.</summary>
    public static Component Open(string name, string? sample)
    {
        var type = Find(name) ?? throw new ArgumentException($"No component '{name}'.");
        var root = new SceneObject(name) { Anchor = Anchor.Fill };
        root.Size = Screen.Size;
        var back = root.Add<Image>();
        back.Sprite = Sprite.Named("backdrop");
        var made = (Component)typeof(SceneObject).GetMethod(nameof(SceneObject.AddChild))!.MakeGenericMethod(type).Invoke(root, [null])!;
        var samples = typeof(Sample).Assembly.GetType($"Velto.Workshop.{name}Samples")?
            .GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic).Where(static method => method.IsDefined(typeof(SampleAttribute))).ToList() ?? [];
        var chosen = sample is null ? samples.FirstOrDefault()
            : samples.Find(method => method.Name == sample) ?? throw new ArgumentException($"{name} has no sample '{sample}': {string.Join(", ", samples.Select(static method => method.Name))}.");
        chosen?.Invoke(null, [made]);
        return made;
    }

    static Type? Find(string name) => AppDomain.CurrentDomain.GetAssemblies().Where(static assembly => assembly.GetName().Name!.StartsWith("Velto."))
        .SelectMany(static assembly => assembly.GetTypes()).FirstOrDefault(type => type.Name == name && type.IsSubclassOf(typeof(Component)));
}

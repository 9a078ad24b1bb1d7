using System.Reflection;

namespace Velto.Workshop;

/// <summary>One screen or component alone, filled by a sample and shown as the game shows it, with a player who can use it.</summary>
/// <remarks><c>var popup = ScreenStage.Open&lt;GachaDrawPopupViewModel&gt;(GachaDrawPopupSamples.Short); popup.Tap("GACHA_BUY_STONE");</c></remarks>
public class ScreenStage
{
    static readonly Assembly Game = typeof(ServiceContainer).Assembly;

    protected ScreenStage(Component shown) => Shown = shown;

    public Component Shown { get; }
    public ScriptedPlayer Player { get; } = new(Engine.Current);

    public void Tap(Target target) => Player.Tap(target);

    public void See(Target target) => Player.See(target);

    public void Run(float seconds) => Player.Wait(seconds);

    /// <summary>A screen through its view model, which the sample fills as an opener of the game would.</summary>
    public static ScreenStage<T> Open<T>(Action<T>? sample = null)
        where T : ViewModel
    {
        var made = (T)Create(typeof(T));
        sample?.Invoke(made);
        return new(Show(made), made);
    }

    /// <summary>A component class, or the family of a view model, by name.</summary>
    /// <param name="words">For a sample that takes them as its second parameter.</param>
    public static ScreenStage Open(string name, string? sample, params string[] words)
    {
        name = Whole(name);
        var filled = Samples.Find(name, sample);
        if (Find(name, typeof(Component)) is { } type && filled?.GetParameters()[0].ParameterType.IsSubclassOf(typeof(ViewModel)) != true)
        {
            if (type.IsDefined(typeof(WholeGameAttribute)))
                VeltoProjectKernelScene.Start();
            else
                Prepare();
            var made = Add(type, Backdrop(name));
            Fill(made);
            return new(made);
        }
        var family =
            Find(name + "ViewModel", typeof(ViewModel))
            ?? throw new ArgumentException(
                $"No component and no screen '{name}'{(Nearest(name) is { } near ? $"; nearest: '{near}'" : "")}. './velto screen' lists them."
            );
        var viewModel = Create(family);
        Fill(viewModel);
        return new(Show(viewModel));

        void Fill(object empty) =>
            filled?.Invoke(
                null,
                BindingFlags.DoNotWrapExceptions,
                null,
                filled.GetParameters().Length > 1 ? [empty, words] : [empty],
                null
            );
    }

    internal static Component Add(Type type, SceneObject parent) =>
        (Component)typeof(SceneObject).GetMethod(nameof(SceneObject.AddChild))!.MakeGenericMethod(type).Invoke(parent, [null])!;

    /// <summary>All of the game's own do; of the workshop's only those that say so.</summary>
    public static bool NeedsDelivery(string name) =>
        Find(name, typeof(Component)) is not { } type || type.Assembly == Game || type.IsDefined(typeof(DeliveredAttribute));

    /// <summary>The class that would say what it shows; null when there is one, or no need.</summary>
    public static string? MissingSamples(string name) =>
        Samples.Of(Whole(name)).Count == 0 && (Find(name, typeof(Component)) is not { } type || type.Assembly == Game)
            ? Whole(name) + "Samples"
            : null;

    // A view shows nothing without its view model, unless a sample fills it by hand.
    static string Whole(string name) =>
        name.EndsWith("View", StringComparison.Ordinal)
        && Samples.Of(name).Count == 0
        && Find(name + "Model", typeof(ViewModel)) is not null
            ? name[..^"View".Length]
            : name;

    /// <summary>Everything that can be opened, with the names of its samples.</summary>
    public static IEnumerable<(string Name, string[] Samples)> All() =>
        Types()
            .Where(static type =>
                type is { IsAbstract: false, IsGenericType: false, IsVisible: true }
                && (type.IsSubclassOf(typeof(Component)) || type.IsSubclassOf(typeof(ViewModel)))
            )
            .Select(static type => type.IsSubclassOf(typeof(ViewModel)) ? View.FamilyOf(type) : Whole(type.Name))
            .Distinct()
            .Order(StringComparer.Ordinal)
            .Select(static name => (name, Samples.Of(name).Select(static sample => sample.Name).ToArray()));

    static IEnumerable<Type> Types() => Game.GetTypes().Concat(typeof(ScreenStage).Assembly.GetTypes());

    static Type? Find(string name, Type kind) => Types().FirstOrDefault(type => type.Name == name && type.IsSubclassOf(kind));

    static string? Nearest(string name) =>
        All().Select(static one => one.Name).MinBy(other => Distance(name, other)) is { } best && Distance(name, best) <= name.Length / 3
            ? best
            : null;

    static int Distance(string a, string b)
    {
        var pairs = a.ToLowerInvariant().Zip(a.ToLowerInvariant().Skip(1)).ToHashSet();
        var others = b.ToLowerInvariant().Zip(b.ToLowerInvariant().Skip(1)).ToHashSet();
        return pairs.Count + others.Count - 2 * pairs.Intersect(others).Count();
    }

    static ViewModel Create(Type type)
    {
        Prepare();
        var made =
            Engine.Current.Kernel.Create(type)
            ?? throw new InvalidOperationException($"{type.Name} belongs to no loader: mark it with [Family].");
        // Popups are never opened without a record; an empty one will do.
        if (made is PopupViewModel { PopupData: null } popup)
            popup.PopupData = NewData(View.FamilyOf(type));
        return made;
    }

    static PopupData NewData(string family) =>
        Find(family + "Data", typeof(PopupData)) is { } own
            ? (PopupData)Activator.CreateInstance(own)!
            : new GenericPopupData { Title = family };

    static Component Show(ViewModel viewModel)
    {
        var root = Backdrop(View.FamilyOf(viewModel.GetType()));
        var view = View.InstantiateFor(viewModel, root) ?? throw new InvalidOperationException($"{viewModel.GetType().Name} has no view.");
        if (view is PopupView popup)
        {
            root.Layer = "Popup";
            popup.Run(popup.Show());
        }
        return view;
    }

    // The texts and the kernel with all families, once per engine.
    internal static void Prepare()
    {
        if (!I18nHelper.HasInstance())
            Engine.Current.Root.AddChild<I18nHelper>();
        var kernel = Engine.Current.Kernel;
        if (!kernel.IsLoaded)
            kernel.Load(
                Game.GetTypes()
                    .Where(static type => type.IsSubclassOf(typeof(SystemLoader)) && !type.IsAbstract)
                    .Select(static type => (SystemLoader)Activator.CreateInstance(type)!)
            );
    }

    static SceneObject Backdrop(string name)
    {
        var root = new SceneObject(name) { Anchor = Anchor.Fill, Size = Screen.Size };
        var ground = new SceneObject("Ground", root)
        {
            Anchor = Anchor.Fill,
            Size = Screen.Size,
            Layer = "Bottom",
        };
        ground.Add<Image>().Sprite = Sprite.Named("backdrop");
        ShellCameras.Ensure();
        return root;
    }
}

/// <summary>The same with the view model at hand.</summary>
public sealed class ScreenStage<T> : ScreenStage
    where T : ViewModel
{
    internal ScreenStage(Component shown, T viewModel)
        : base(shown) => ViewModel = viewModel;

    public T ViewModel { get; }
}

/// <summary>Marks a component of the workshop that shows scenes of the running game, not a screen alone.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class WholeGameAttribute : System.Attribute;

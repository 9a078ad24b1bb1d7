using R3;

namespace Velto;

/// <summary>A view model was made and equipped; sent for each one, also for those made before the start was over.</summary>
public sealed record ViewModelCreatedEvent(ViewModel ViewModel);

/// <summary>Makes, equips and answers the view models of one family; one instance for the whole run.</summary>
/// <remarks>A game gives its controllers more to work with by a class <c>Velto.Controller</c> of its own: generated controller bases derive from that, where there is one.</remarks>
public abstract class FamilyController
{
    readonly List<ViewModel> _early = [];
    bool _isSetUp;
    Component? _routineHost;
    Component? _wholeRunHost;

    public Kernel Kernel { get; internal set; } = null!;
    public EventAggregator EventAggregator => Kernel.Events;
    public abstract Type ViewModelType { get; }

    /// <summary>Subscribe to events here. Runs once, when all controllers exist and the view models made so far are equipped.</summary>
    public virtual void Setup() { }

    /// <summary>What of the set-up takes several frames; begins after <see cref="Setup"/>, and nobody waits for its end.</summary>
    public virtual Routine SetupAsync() => Routine.Done;

    /// <summary>Generated: a bare view model, bound but not registered.</summary>
    protected abstract ViewModel CreateEmpty();

    /// <summary>Equips a new view model, the base's part first.</summary>
    public virtual void Initialize(ViewModel viewModel) { }

    /// <summary>Takes it out of the managers; runs when its view is gone.</summary>
    public virtual void DisposingViewModel(ViewModel viewModel) => Kernel.Container.Remove(viewModel);

    /// <summary>Without an identifier it gets a new GUID.</summary>
    public ViewModel Create(string? identifier = null)
    {
        var made = CreateEmpty();
        made.Disposer = DisposingViewModel;
        made.Identifier = identifier ?? Guid.NewGuid().ToString();
        Kernel.Container.Add(made);
        if (_isSetUp)
            Announce(made);
        else
            _early.Add(made);
        return made;
    }

    protected Observable<T> OnEvent<T>() => Kernel.Events.OnEvent<T>();

    public void Publish<T>(T happened) => Kernel.Events.Publish(happened);

    /// <summary>The oldest living view model of that class.</summary>
    public T? GetViewModel<T>()
        where T : ViewModel => Kernel.Container.Manager<T>().First;

    public IReadOnlyCollection<T> GetViewModels<T>()
        where T : ViewModel => Kernel.Container.Manager<T>();

    /// <summary>A routine that ends with the current scene; for the whole run only when asked for.</summary>
    public Routine StartRoutine(Routine routine, bool wholeRun = false) =>
        (wholeRun ? HostOn(Engine.Current.Root, ref _wholeRunHost) : RoutineHost).Run(routine);

    public void StopRoutine(Routine? routine) => routine?.Stop();

    /// <summary>Those of this controller; the other controllers' run on.</summary>
    public void StopAllRoutines()
    {
        _routineHost.Live?.StopRoutines();
        _wholeRunHost.Live?.StopRoutines();
    }

    /// <summary>Owns this controller's routines in the current scene.</summary>
    protected Component RoutineHost => HostOn(Engine.Current.SceneRoot, ref _routineHost);

    static Component HostOn(SceneObject place, ref Component? host) =>
        host.Live is { } known && known.Object == place ? known : host = place.Add<RoutineHost>();

    internal void SetUpOnce()
    {
        if (_isSetUp)
            return;
        _isSetUp = true;
        foreach (var viewModel in _early)
            Announce(viewModel);
        _early.Clear();
        Setup();
        if (SetupAsync() is { IsEnded: false } rest)
            StartRoutine(rest, wholeRun: true);
    }

    void Announce(ViewModel viewModel)
    {
        Initialize(viewModel);
        Publish(new ViewModelCreatedEvent(viewModel));
    }
}

sealed class RoutineHost : Component;

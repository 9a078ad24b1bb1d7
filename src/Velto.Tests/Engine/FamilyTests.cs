namespace Velto.Tests;

[Family(Loader = "Trial")]
public partial class TrialViewModel : ViewModel
{
    [Bound]
    public partial string? Title { get; set; }

    [Bound]
    public partial TrialPartViewModel? Part { get; set; }
    public partial int Silent { get; set; }

    [Bound]
    public partial ObservableList<TrialPartViewModel> Parts { get; }

    [Bound]
    public partial ObservableList<int> Numbers { get; }

    [Command]
    public partial void ExecuteTrialTap();

    [Command(Published = true)]
    public partial void ExecuteTrialRename(string name);
}

[Family(Loader = "Trial", Order = -1)]
public partial class TrialPartViewModel : ViewModel
{
    [Command]
    public partial void ExecuteTrialRename();
}

[Family(Loader = "Trial", Order = 1)]
public partial class DerivedTrialViewModel : TrialViewModel
{
    [Bound]
    public partial bool Extra { get; set; }
}

public class TrialController : TrialControllerBase
{
    public readonly List<string> Seen = [];
    public bool IsReady;

    public override async Routine SetupAsync()
    {
        await Wait.Frame;
        IsReady = true;
    }

    protected override void TrialTap(TrialViewModel viewModel) => Seen.Add($"tap on {viewModel.Title}");

    protected override void TrialRename(TrialViewModel viewModel, string name)
    {
        Seen.Add($"rename to {name}");
        viewModel.Title = name;
    }
}

public class TrialView : TrialViewBase
{
    [Scene]
    Label _title;

    [Scene]
    TrialPartView _partView;
    public readonly List<string> Seen = [];
    public Label TitleLabel => _title;

    protected override void OnWake()
    {
        Initialises = true;
        _Title = "initial";
        _Part = _partView;
    }

    protected override void TitleChanged(string? value)
    {
        _title.Text = value ?? "";
        Seen.Add($"title {value}");
    }

    protected override void PartChanged(TrialPartViewModel? value) => Seen.Add($"part {value is not null}");

    protected override void NumbersOnAdd(int item) => Seen.Add($"+{item}");

    protected override void NumbersOnRemove(int item) => Seen.Add($"-{item}");

    protected override void PartsAdded(View view) => Seen.Add($"view {view.GetType().Name}");

    protected override void AfterBind() => Seen.Add("bound");

    protected override void OnFirstFrame() => Seen.Add("first frame");
}

public class FamilyTests : EngineTest
{
    readonly TrialController _controller;

    public FamilyTests()
    {
        Engine.Kernel.Load([new TrialSystemLoader()]);
        _controller = Engine.Kernel.Container.Controller<TrialController>()!;
    }

    [Fact]
    public void ALongSetUpHoldsNobodyUp()
    {
        Assert.False(_controller.IsReady);
        Engine.Turn(2);
        Assert.True(_controller.IsReady);
    }

    [Fact]
    public void AToolCanListItsMembersAndAReadyCommandCanBeSent()
    {
        var view = Engine.Root.AddChild<TrialView>();
        Engine.Turn();
        var model = view.Trial!;
        List<ViewModelCommand> commands = [];
        List<ViewModelProperty> properties = [];
        model.FillCommands(commands);
        model.FillProperties(properties);
        Assert.Equal([new("TrialTap", model.TrialTap, typeof(void)), new("TrialRename", model.TrialRename, typeof(string))], commands);
        Assert.Equal(
            [
                new(model.TitleProperty, false, false),
                new(model.PartProperty, true, false),
                new(model.SilentProperty, false, false),
                new(model.Parts, true, true),
                new(model.Numbers, false, true),
            ],
            properties
        );

        view.ExecuteTrialRename(new TrialRenameCommand { Argument = "ready" });
        Assert.Equal("ready", model.Title);
    }

    [Fact]
    public void AViewFindsItsViewModelAndFollowsIt()
    {
        var view = Engine.Root.AddChild<TrialView>();
        Assert.Null(view.Trial);
        Engine.Turn();
        Assert.Equal(["title initial", "part True", "bound", "first frame"], view.Seen);
        var model = view.Trial!;
        view.Seen.Clear();
        model.Title = "initial";
        model.Numbers.Add(7);
        model.Numbers.RemoveAll();
        model.Parts.Add(model.Part!);
        Assert.Equal(["title initial", "+7", "-7", "view TrialPartView"], view.Seen);
        Assert.Equal("initial", view.TitleLabel.Text);
    }

    [Fact]
    public void ACommandReachesTheControllerThenTheEventsThenItsSubscribers()
    {
        var model = _controller.CreateTrial();
        var seen = _controller.Seen;
        Engine.Kernel.Events.OnEvent<TrialRenameCommand>().Subscribe(command => seen.Add($"event {command.Argument}"));
        model.TrialRename.Subscribe(command => seen.Add($"signal from {((TrialViewModel)command.Sender!).Title}"));
        model.ExecuteTrialRename("Mira");
        model.ExecuteTrialTap();
        Assert.Equal(["rename to Mira", "event Mira", "signal from Mira", "tap on Mira"], seen);
    }

    [Fact]
    public void ADerivedFamilyIsListedWithItsParentUntilItsViewIsGone()
    {
        var first = _controller.CreateTrial();
        var derived = Engine.Kernel.Create<DerivedTrialViewModel>("named")!;
        Assert.Equal([first, derived], _controller.TrialViewModels);
        Assert.Same(derived, Engine.Kernel.Container.Named("named"));
        var view = View.InstantiateFor(derived)!;
        Assert.IsType<DerivedTrialView>(view);
        derived.ExecuteTrialTap();
        Assert.Equal("tap on ", Assert.Single(Engine.Kernel.Container.Controller<DerivedTrialController>()!.Seen));

        view.Object.Destroy();
        Assert.Equal(2, _controller.TrialViewModels.Count);
        Engine.Turn();
        Assert.Equal([first], _controller.TrialViewModels);
        Assert.Null(Engine.Kernel.Container.Named("named"));
    }

    [Fact]
    public void ViewModelsMadeBeforeTheStartAreEquippedInOrder()
    {
        var kernel = new Kernel();
        var controller = new TrialController();
        kernel.Add(controller);
        var a = controller.CreateTrial();
        var b = controller.CreateTrial();
        Assert.Empty(controller.TrialViewModels);
        var created = new List<ViewModel>();
        kernel.Events.OnEvent<ViewModelCreatedEvent>().Subscribe(e => created.Add(e.ViewModel));
        kernel.Load([]);
        var c = controller.CreateTrial();
        Assert.Equal([a, b, c], created);
        Assert.Equal([a, b, c], controller.TrialViewModels);
    }
}

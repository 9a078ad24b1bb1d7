namespace Velto;

/// <summary>Knows who keeps taps from the screens.</summary>
public class ContentBlockController : ContentBlockControllerBase
{
    // Who asks in no name of his own shares one block, which the last request decides.
    static readonly object Everybody = new();
    readonly HashSet<object> _owners = [];

    ContentBlockViewModel? Vm => ContentBlockViewModelManager.Last;

    public override void Setup()
    {
        base.Setup();
        OnEvent<BlockContentClickEvent>().Subscribe(request => Block(request.block, request.owner ?? Everybody));
    }

    protected override void InitializeContentBlock(ContentBlockViewModel viewModel)
    {
        base.InitializeContentBlock(viewModel);
        viewModel.IsBlocking = _owners.Count > 0;
    }

    protected override void Block(ContentBlockViewModel viewModel) => Block(true, Everybody);

    protected override void UnBlock(ContentBlockViewModel viewModel) => Block(false, Everybody);

    void Block(bool block, object owner)
    {
        if (block)
            _owners.Add(owner);
        else
            _owners.Remove(owner);
        Vm?.IsBlocking = _owners.Count > 0;
    }
}

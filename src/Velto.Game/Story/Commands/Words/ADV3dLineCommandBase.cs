namespace Velto;

/// <summary>A line in the balloon and nothing else.</summary>
public abstract class ADV3dLineCommandBase : ADV3dCommandBase, IADV3dShowAndAutoWaitCommand
{
    protected SpokenLine Line => field ??= new(this);

    public bool IsShowComplete => Line.IsShowComplete;
    public HideContentNeed HideContentNeed => HideContentNeed.UNNEED;
    public ShowContentType ShowContentType => ShowContentType.CAPTION;
    public override CommandState State => Line.StateFor(base.State);

    protected override void _Complete() => Line.Complete();
}

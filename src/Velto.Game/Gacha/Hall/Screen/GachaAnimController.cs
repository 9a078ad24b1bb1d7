namespace Velto;

/// <summary>Goes on to the result with the very draw that was shown.</summary>
public class GachaAnimController : GachaAnimControllerBase
{
    protected override void GachaEnd(GachaAnimViewModel viewModel) =>
        Publish(
            new ContentChangeEvent
            {
                state = ContentChangeState.START,
                content = OutGameContentsType.GachaResult,
                nextSubContentData = viewModel.InitSubContentData,
            }
        );
}

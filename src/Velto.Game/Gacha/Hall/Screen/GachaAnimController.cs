namespace Velto;

/// <summary>Goes on to the result with the very draw that was shown; without one, to the pages of the draws.</summary>
public class GachaAnimController : GachaAnimControllerBase
{
    protected override void GachaEnd(GachaAnimViewModel viewModel) =>
        Publish(
            new ContentChangeEvent
            {
                state = ContentChangeState.START,
                content =
                    viewModel.InitSubContentData is GachaResultContentData ? OutGameContentsType.GachaResult : OutGameContentsType.GachaTop,
                nextSubContentData = viewModel.InitSubContentData,
            }
        );
}

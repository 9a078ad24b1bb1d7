/*
 * Checks how the guild's top page sums up the warp ropes in use. The test fills the view model
 * with ropes, has the content loaded, slides to the part with the ropes, and counts the icons
 * there.
 */
using Velto.Workshop;

namespace Velto.Tests;

public class GuildTopTests : EngineTest
{
    /// <summary>
    /// Seven icons are the limit: with 8 ropes there are still 7, and GUILD_MORE stands for the
    /// rest.
    /// </summary>
    [Theory]
    [InlineData(0, 0, false)]
    [InlineData(7, 7, false)]
    [InlineData(8, 7, true)]
    public void OnlySoManyRopesHaveAnIcon(int inUse, int icons, bool isMoreSaid)
    {
        // One rope that is not active is put in front each time. It must not count, so with none
        // in use the list isn't empty and the page still says NONE.
        var page = ScreenStage.Open<GuildTopViewModel>(top =>
            top.ContentData = new GuildTopData
            {
                warpMaterialList = [Rope(isActive: false), .. Enumerable.Repeat(Rope(isActive: true), inUse)],
                normalStampList = ["stamp_aria"],
            }
        );
        page.ViewModel.LoadContentView = true;
        page.Run(0.5f);
        Engine.Root.AllBelow<GuildSliderController>().Single().Slide(toRight: true);
        page.Run(1);
        Assert.Equal(
            icons,
            Engine.Root.AllBelow<VeltoRawImage>().Count(static image => image.Object.Parent!.Name == "_warpMaterialIconContainer")
        );
        Assert.Equal(isMoreSaid, page.Player.Sight.Find("GUILD_MORE", null, 1) is not null);
        Assert.Equal(inUse == 0, page.Player.Sight.Find("NONE", null, 1) is not null);
    }

    static GuildWarpMaterialCellData Rope(bool isActive) => new() { WarpMaterialId = "warp-rope", IsActive = isActive };
}

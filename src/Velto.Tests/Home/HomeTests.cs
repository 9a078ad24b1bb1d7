namespace Velto.Tests;

public class HomeTests : GameTest
{
    [Theory]
    // csharpier-ignore
    [InlineData(null, null, "/notice/"), InlineData("happy_box_01", null, "/notice_detail/happy_box_01"), InlineData("happy_box_01", "https://velto.test/x", "https://velto.test/x")]
    public void NewsOpenWhereTheyWereAskedFor(string? id, string? url, string page) =>
        Assert.EndsWith(page, NewsPopupView.FirstPage(new() { NewsId = id, Url = url }));

    [Theory]
    [InlineData(0, ""), InlineData(60_000, "01:00"), InlineData(60_001, "00:01"), InlineData(5 * 3_600_000, "05:00")]
    public void TheNextBoxIsCountedInHoursAndAtLastInSeconds(long milliseconds, string text)
    {
        Engine.Turn();
        Assert.Equal(text, HomeHappyBoxWaiting.TimeText(milliseconds));
    }

    [Fact]
    public void APageIsReadAsLinesAndItsLinksCanBeTapped()
    {
        var lines = WebText.Read(
            "<body><h1>News</h1><script>alert(1)</script><div><p>Two  <b>loaves</b>.</p><ul><li><a href=\"/page/x\">More</a></li><li>Bread, <a href=\"/page/y\">warm</a></li></ul></div></body>"
        );
        Assert.Equal(
            [
                new(WebText.Kind.Title, "News"),
                new(WebText.Kind.Paragraph, "Two loaves."),
                new(WebText.Kind.Link, "More", "/page/x"),
                new(WebText.Kind.Point, "Bread, warm"),
                new(WebText.Kind.Link, "warm", "/page/y"),
            ],
            lines
        );
    }

    [Fact]
    public void TheGuideNamesTheRewards()
    {
        Engine.Turn();
        var data = new LogincampaignDisplayData
        {
            nextReward = new Reward { Name = "rope", Quantity = 0 },
        };
        Assert.Equal("Tomorrow: rope. [FINAL_REWARD]", LogincampaignCharacterMessage.Fill("Tomorrow: [NEXT_REWARD]. [FINAL_REWARD]", data));
        data.nextReward = new Reward { Name = "rope", Quantity = 5 };
        Assert.Equal("rope ×5", LogincampaignCharacterMessage.Fill("[NEXT_REWARD]", data));
    }
}

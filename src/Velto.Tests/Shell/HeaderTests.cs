using Velto.Workshop;

namespace Velto.Tests;

public class HeaderTests : EngineTest
{
    [Fact]
    public void NumbersRunToTheirNewValue()
    {
        var header = ScreenStage.Open<HeaderViewModel>(static vm =>
        {
            vm.GoldCount = 1000;
            vm.RankCount = 42;
        });
        header.Run(0.1f);
        var gold = header.Player.Sight.Find("_goldTxt")!.Get<Label>()!;
        Assert.InRange(int.Parse(gold.Text), 300, 700);
        header.Run(0.2f);
        Assert.Equal("1,000", gold.Text);
        Assert.Null(header.Player.Sight.Find("_rankDigit100image"));
        Assert.Equal("rank_4", header.Player.Sight.Find("_rankDigit10image")!.Get<Image>()!.Sprite!.Name);
    }

    [Fact]
    public void ThePlayerSeesWhatIsMissingWhilePressingTheRing()
    {
        var header = ScreenStage.Open<HeaderViewModel>(static vm =>
        {
            vm.MaxExpCount = 1000;
            vm.CurrentExpCount = 640;
        });
        header.Run(0.5f);
        header.Player.SeeNo("_remaingExp");
        Pointer.Press(Sight.MiddleOf(header.Player.Sight.Find("_remaingExpButton")!));
        header.Run(0.1f);
        header.See("360");
        Pointer.Release(default);
        header.Run(0.1f);
        header.Player.SeeNo("_remaingExp");
    }

    [Theory]
    [InlineData(0, "")]
    [InlineData(3_599_999, "59:59")]
    [InlineData(3_600_000, "01:00:00")]
    [InlineData(90_000_000, "25:00:00")]
    public void TimeLeft(long milliseconds, string text) => Assert.Equal(text, HeaderController.TimeText(milliseconds));
}

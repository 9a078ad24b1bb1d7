using Velto.Workshop;

namespace Velto.Tests;

public sealed class PresentTests : ServedScreenTest
{
    [Fact]
    public void APresentIsTakenOutOnceHoweverOftenThePlayerTaps()
    {
        var player = ScreenStage.Open<PresentViewModel>().Player;
        player.See("RECEIVE");
        var list = First<PresentListContentViewModel>().NoneTermPresent!;
        var (before, history) = (list.Presents.ToList(), GameSession.Works.PresentWork.GetLastLoadedPresentListData(PresentTab.HISTORY).Count);

        var button = Sight.MiddleOf(player.Sight.Find("RECEIVE", null, 1)!);
        player.PressAt(button, 1);
        player.PressAt(button, 1);
        player.See("RECEIVE_RESULT");
        player.PressAt(button, 1);
        player.Tap("CLOSE");
        player.SeeNo("RECEIVE_RESULT");

        Assert.Equal(before.Skip(1).Select(present => present.PresentId), list.Presents.Select(present => present.PresentId));
        Assert.Equal(history + 1, GameSession.Works.PresentWork.GetLastLoadedPresentListData(PresentTab.HISTORY).Count);
        Assert.False(First<ContentBlockViewModel>().IsBlocking);
    }

    [Fact]
    public void AFilterCountsOnlyWhenItIsConfirmed()
    {
        var player = ScreenStage.Open<PresentViewModel>().Player;
        player.See("RECEIVE");
        var list = First<PresentListContentViewModel>().NoneTermPresent!;
        Choose("CANCEL");
        Assert.Equal(PresentCategory.ALL, list.Filter!.Category);
        Choose("OK");
        Assert.Equal((PresentCategory.WEAPON, 3), (list.Filter!.Category, list.Filter.Raritys.Count));
        player.Wait(0.5f);
        Assert.All(list.Presents, static present => Assert.Equal(RewardType.WEAPON, present.Reward.RewardType));

        void Choose(string end)
        {
            player.Tap("REFINE");
            player.Tap("PRESENT_REFINE_CATEGORY_WEAPON");
            player.Tap(new("N", "_rarityContainer"));
            player.Tap(end);
            player.SeeNo("PRESENT_REFINE_CATEGORY_WEAPON");
        }
    }
}

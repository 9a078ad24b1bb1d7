using Velto.Workshop;

namespace Velto.Tests;

public sealed class PresentTests : ServedScreenTest
{
    static (ScriptedPlayer Player, PresentListViewModel List) Open()
    {
        var player = ScreenStage.Open<PresentViewModel>().Player;
        player.See("RECEIVE");
        player.Wait(0.5f);
        return (player, First<PresentListContentViewModel>().NoneTermPresent!);
    }

    [Fact]
    public void APresentIsTakenOutOnceHoweverOftenThePlayerTaps()
    {
        var (player, list) = Open();
        var before = list.Presents.ToList();
        var history = GameSession.Works.PresentWork.GetLastLoadedPresentListData(PresentTab.HISTORY).Count;

        var button = Sight.MiddleOf(player.Sight.Find("RECEIVE", null, 1)!);
        player.PressAt(button, 1);
        player.PressAt(button, 1);
        player.See("CLOSE");
        player.PressAt(button, 1);
        player.Tap("CLOSE");
        player.SeeNo("CLOSE");

        Assert.Equal(before.Skip(1).Select(present => present.PresentId), list.Presents.Select(present => present.PresentId));
        Assert.Equal(history + 1, GameSession.Works.PresentWork.GetLastLoadedPresentListData(PresentTab.HISTORY).Count);
        Assert.False(First<ContentBlockViewModel>().IsBlocking);
    }

    [Fact]
    public void AFilterCountsOnlyWhenItIsConfirmed()
    {
        var (player, list) = Open();
        Choose("CANCEL");
        Assert.Equal(PresentCategory.ALL, list.Filter!.Category);
        Choose("OK");
        Assert.Equal((PresentCategory.WEAPON, 3), (list.Filter!.Category, list.Filter.Raritys.Count));
        Session.Until(() => !First<ContentBlockViewModel>().IsBlocking);
        Assert.All(list.Presents, static present => Assert.Equal(RewardType.WEAPON, present.Reward!.RewardType));

        void Choose(string end)
        {
            player.Tap("REFINE");
            player.Tap(new("PRESENT_REFINE_CATEGORY_WEAPON", "_categoryContainer"));
            player.Tap(new("N", "_rarityContainer"));
            player.Tap(end);
            player.SeeNo("_rarityContainer");
        }
    }
}

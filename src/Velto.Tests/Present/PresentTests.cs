/*
 * Plays the present box in a served game, from the player's taps down to what the lists hold. Open
 * brings up the screen and hands back the player and the list of presents without a term. A test
 * that needs other presents writes them into the server's store before it calls Open. After that a
 * test either taps as the player does or calls the view models directly, and then has to wait for
 * the server's answer before it looks at a list.
 */
using Velto.Workshop;

namespace Velto.Tests;

public sealed class PresentTests : ServedScreenTest
{
    /// <summary>
    /// Waits for a present's button and then half a second more, so the list is filled and at rest
    /// when the caller gets it.
    /// </summary>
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
        // A copy, because list.Presents itself loses an entry below and is compared with this.
        var before = list.Presents.ToList();
        var history = GameSession.Works.PresentWork.GetLastLoadedPresentListData(PresentTab.HISTORY).Count;

        // The spot is found once and pressed blindly, so later presses land there even when the
        // list has moved or a popup lies over it.
        var button = Sight.MiddleOf(player.Sight.Find("RECEIVE", null, 1)!);
        player.PressAt(button, 1);
        player.PressAt(button, 1);
        player.See("CLOSE");
        player.PressAt(button, 1);
        player.Tap("CLOSE");
        player.SeeNo("CLOSE");

        // One present has gone, the first, and the others keep their order; three presses add one
        // entry to the history.
        Assert.Equal(before.Skip(1).Select(present => present.PresentId), list.Presents.Select(present => present.PresentId));
        Assert.Equal(history + 1, GameSession.Works.PresentWork.GetLastLoadedPresentListData(PresentTab.HISTORY).Count);
        Assert.False(First<ContentBlockViewModel>().IsBlocking);
    }

    [Fact]
    public void AListOfSeveralPagesStaysWholeWhenTheOtherTabIsLookedAtOrChanged()
    {
        // A full page and 25 more, so the second page has to be asked for and is not full.
        const int COUNT = VeltoConfig.PRESENT_PAGE_SIZE + 25;
        Server.Api.Between(store =>
        {
            var presents = store.Find<Velto.Server.Player>(GameSession.Works.UserProfileDataManager.GetMyUserId())!.Notes.Presents;
            presents.Clear();
            for (var i = 0; i < COUNT; i++)
                presents.Add(Present(i, until: 0));
            // With an end to their time these two belong to the TERM tab and stay out of the COUNT
            // presents of the other one.
            presents.Add(Present(COUNT, until: long.MaxValue / 2));
            presents.Add(Present(COUNT + 1, until: long.MaxValue / 2));
            return true;
        });
        var (_, list) = Open();
        var content = First<PresentListContentViewModel>();
        Assert.Equal(VeltoConfig.PRESENT_PAGE_SIZE, list.Presents.Count);
        Do(list.ExecuteRequestPresentListPage);

        Do(() => content.ExecuteChangeListType(PresentTab.TERM));
        Do(() => content.ExecuteChangeListType(PresentTab.NONE));
        // The newest stands first: COUNT - 1 down to 0, with both pages still there after the
        // visit to the other tab.
        Assert.Equal(Enumerable.Range(0, COUNT).Reverse().Select(i => $"{i}"), list.Presents.Select(present => present.PresentId));

        // Whoever opens one of the last presents goes on where he is.
        foreach (var opened in (int[])[1, 2])
        {
            // The list ends in 6, 5, 4, 3, 2, 1, 0, so the fourth from the end is 3. Once that has
            // gone the end reads 6, 5, 4, 2, 1, 0, and the fourth from the end is 4.
            list.ExecuteReceivePresent(list.Presents[^4]);
            Session.Until(() => list.Presents.Count == COUNT - opened);
        }
        Assert.Equal(["6", "5", "2", "1", "0"], list.Presents.TakeLast(5).Select(static present => present.PresentId));

        // Only weapons here, of which there are none; that is no choice for the other tab.
        PresentFilter weapons = new() { Category = PresentCategory.WEAPON };
        Do(() => Engine.Current.Kernel.Events.Publish(new PresentFilterChangeEvent { presentListViewModel = list, filter = weapons }));
        Assert.Empty(list.Presents);
        Do(() => content.ExecuteChangeListType(PresentTab.TERM));
        var term = content.TermPresents!;
        term.ExecuteReceivePresent(term.Presents[0]);
        // This id is written out while the presents are numbered from COUNT, so it has to change
        // with PRESENT_PAGE_SIZE.
        Session.Until(() => term.Presents is [{ PresentId: "125" }]);
        Do(() => content.ExecuteChangeListType(PresentTab.NONE));
        Assert.Empty(list.Presents);

        // One frame passes before the wait, or a block that goes up with the next frame would be
        // missed and the list read too early.
        void Do(Action change)
        {
            change();
            Session.Frame();
            Session.Until(() => !First<ContentBlockViewModel>().IsBlocking);
        }
    }

    /// <summary>
    /// The number serves as id and as time of sending, so the order of the ids shows the order by
    /// age.
    /// </summary>
    static Velto.Server.Present Present(int number, long until) =>
        new()
        {
            Id = $"{number}",
            Reward = new("stone", null, null, Quantity: 1, Level: 0),
            Sent = number,
            Until = until,
        };

    [Fact]
    public void StaminaThatFoundNoRoomIsNamedWhenAllIsClaimed()
    {
        Server.Api.Between(store =>
        {
            var presents = store.Find<Velto.Server.Player>(GameSession.Works.UserProfileDataManager.GetMyUserId())!.Notes.Presents;
            presents.Clear();
            foreach (var id in (string[])["cake", "more cake"])
                presents.Add(new() { Id = id, Reward = new("point", "stamina", null, VeltoCommonSetting.user.MAX_STAMINA, Level: 0) });
            return true;
        });
        var (player, list) = Open();
        player.Tap("RECEIVE_ALL");
        player.Tap("OK");
        player.See("PRESENT_LEFT");
        Assert.Single(list.Presents);
    }

    [Fact]
    public void AFilterCountsOnlyWhenItIsConfirmed()
    {
        var (player, list) = Open();
        // The same two choices are made in both rounds; what was picked before the cancel must not
        // reach the filter.
        Choose("CANCEL");
        Assert.Equal(PresentCategory.ALL, list.Filter!.Category);
        Choose("OK");
        Session.Until(() => list.Filter!.Category == PresentCategory.WEAPON);
        Assert.Equal(3, list.Filter.Raritys.Count);
        Assert.All(list.Presents, static present => Assert.Equal(RewardType.WEAPON, present.Reward!.RewardType));

        // Waits until the popup has gone, so that the next round does not tap into one that is
        // still closing.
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

/*
 * Puts presents into a player's box on the server, opens the box in the client and checks what
 * receiving, expiry and filtering show. Each test starts with Open, which goes home, replaces the
 * presents on the server and only then taps the title, so that the box shows the new ones.
 */
using Velto.Server;

namespace Velto.Tests;

/// <summary>The box of a player who has been here for a while.</summary>
public class PresentBoxTests() : VeteranTest("2027-03-10")
{
    const int Hour = 3_600_000;
    /// <summary>
    /// Thirty points of stamina; two of them must be summed up as ×60.
    /// </summary>
    static readonly Velto.Server.Reward Drink = new("point", "stamina", null, 30, 0);

    [Fact]
    public void WhoTakesEverythingLearnsOfHisStaminaToo()
    {
        Open(0, Drink, Drink);
        Tap("RECEIVE_ALL");
        Player.See($"{I18nHelper.Get("STAMINA")} ×60");
        Tap("CLOSE");
        Player.See("PRESENT_EMPTY");
    }

    [Fact]
    public void WhatRunsOutBeforeHisEyesIsNotClaimed()
    {
        Open(Hour, Drink);
        Tap("TERM_LIMIT_EXIST");
        // The present is made to run out on both sides: the server gets a moment long past, and
        // the client's clock moves two hours on, beyond the one hour granted.
        OnServer(static player => player.Notes.Presents[0].Until = 1);
        DateUtils.UpdateDiffUnixTime(DateUtils.Now() + 2 * Hour);
        Tap("RECEIVE_ALL");
        Player.See("PRESENT_ALL_EXPIRED");
    }

    [Fact]
    public void GiftsThatTheFilterHidesAreNotSaidToBeGone()
    {
        Open(0, new Velto.Server.Reward("weapon", null, "weapon-wand-night-light", 1, 0));
        Tap("REFINE", "PRESENT_REFINE_CATEGORY_OTHER", "OK");
        Player.See("LIST_NOTHING_MATCHES");
    }

    [Fact]
    public void ATicketForTheArchLightsItsButtonAtOnce()
    {
        Open(0, new Velto.Server.Reward("item", null, "item-after-you", 1, 0));
        var works = ServiceContainer.WorkManager;
        // Records the present number of tickets as known and puts the light out, so that only the
        // ticket received next can light it.
        works.GachaWork.SaveGachaSpecialTicketData(works.GachaTopWork.GetNumAvailableTickets(), false);
        Only<FooterViewModel>().IsActiveNoti = false;
        Tap("RECEIVE_ALL");
        Player.See(nameof(PresentReceiveResultPopupView));
        Assert.True(Only<FooterViewModel>().IsActiveNoti);
    }

    /// <param name="left">Milliseconds in which they can be opened; 0 for ever.</param>
    void Open(int left, params Velto.Server.Reward[] rewards)
    {
        // Replaces whatever the veteran already had in the box. With 0 left, Until stays 0, which
        // means no limit.
        GoHome();
        OnServer(player =>
        {
            player.Notes.Presents.Clear();
            foreach (var reward in rewards)
                player.Notes.Presents.Add(
                    new()
                    {
                        Id = Call.NewId(),
                        Reward = reward,
                        Until = left > 0 ? DateUtils.Now() + left : 0,
                    }
                );
            return true;
        });
        Tap("PRESENT_TITLE");
    }
}

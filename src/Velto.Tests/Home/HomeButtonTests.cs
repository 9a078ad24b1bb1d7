/*
 * Plays the home screen against real services, as a player to whom everything is open. Each test
 * first calls GoHome, which sends away the greetings of the day, and then taps on the screen or
 * calls a view model or controller directly. What the game asks for is read from the events heard,
 * and what was stored is read with OnServer, past the game's own data. A call to the services
 * takes time, so a test must let the game go on before it looks there.
 */
namespace Velto.Tests;

public class HomeButtonTests() : VeteranTest("2027-03-10")
{
    [Fact]
    public void EveryBannerLeadsSomewhere()
    {
        GoHome();
        // Listening starts before any banner is used, as only events from then on are wanted.
        var contents = Heard<ContentChangeEvent>();
        var events = Heard<QuestShortcutEvent>();
        var popups = Heard<RequestPopupEvent>();
        var banners = Only<BannerViewModel>();
        // An empty list would let the loop below pass without checking anything.
        Assert.NotEmpty(banners.BannerDataList!);
        foreach (var banner in banners.BannerDataList!)
        {
            var before = Ways();
            banners.ExecuteMoveNextContent(banner);
            // Each banner must cause exactly one event, of whichever kind. The banner's id is told
            // when it doesn't.
            Assert.True(Ways() == before + 1, banner.BannerId);
        }

        int Ways() => contents.Count + events.Count + popups.Count;
    }

    [Fact]
    public void ABannerOfAQuestLeadsToItsTown()
    {
        GoHome();
        var contents = Heard<ContentChangeEvent>();
        // The banner names only a quest. The town has to be found from it, and its list of quests
        // is opened at once.
        Only<BannerViewModel>().ExecuteMoveNextContent(new BannerData { Type = "quest", QuestId = "quest-main-1-8" });
        var town = Assert.IsType<TargetMapData>(Assert.Single(contents).nextSubContentData);
        Assert.Equal(("city-port-lysse", true), (town.TargetCity, town.OpenQuestList));
    }

    [Fact]
    public void NoBannerSellsTheDailyBoxToWhoHasOne()
    {
        GoHome();
        Assert.DoesNotContain(Only<BannerViewModel>().BannerDataList!, static banner => banner.Type == "happy_box");
    }

    [Fact]
    public void TheQuestMenuShowsTheBannersOfThisMoment()
    {
        GoHome();
        Assert.DoesNotContain("banner-low", OpenAndTurn());
        // The menu has to be closed before its button can be tapped again.
        Back();
        Clear(["quest-main-3-10"]);
        Assert.Contains("banner-low", OpenAndTurn());

        // Opens the menu and turns its banner until an id comes up a second time, which means that
        // the round is complete. With a single banner that is after one turn.
        List<string?> OpenAndTurn()
        {
            Tap("_questBtn");
            Player.See(nameof(QuestShortcutBannerView));
            var banner = Engine.Root.AllBelow<QuestShortcutBannerView>().Single().Object.AllBelow<VeltoBanner>().Single();
            var seen = new List<string?>();
            while (!seen.Contains(banner.CurrentBannerData?.BannerId))
            {
                seen.Add(banner.CurrentBannerData?.BannerId);
                banner.ShowNext();
                Player.Wait(0.5f);
            }
            return seen;
        }
    }

    [Fact]
    public void WhoLeavesTheDailyBoxByTheBackKeyStillLearnsWhatWasInIt()
    {
        GoHome();
        Tap("_recieveButton");
        Player.See(nameof(HappyBox));
        Back();
        Player.See(nameof(HappyBoxResultPopupView));
        Player.SeeNo(nameof(HappyBox));
        // The box counts as taken on the server too, once and for day 1.
        Assert.Equal(1, OnServer(player => player.HappyBoxes.Single().day));
    }

    [Fact]
    public void AWeaponStaysLockedWhenItsPopupClosesBeforeItHasOpened()
    {
        GoHome();
        var work = ServiceContainer.WorkManager.WeaponDetailWork;
        work.Init(ServiceContainer.WorkManager.UserWeaponDataManager.GetAllDataList()[0].UserWeaponId);
        IUserWeaponData? weapon = null;
        // The lock is set on the server first. The answer comes later through the callback, with
        // the weapon as it is then.
        work.Lock(true, locked => weapon = locked, null, null);
        Player.Await(() => weapon is not null, "lock it");
        Engine.Kernel.Container.Controller<HomeController>()!.ShowWeaponDetailPopup(weapon!, hasLockIcon: true);
        // Pressed directly, since Back would wait a second first and the popup would be open by
        // then.
        Pointer.PressBack();
        Tap("_infoBtn");
        Assert.True(OnServer(player => player.Weapons.Single(each => each.user_weapon_id == weapon!.UserWeaponId).locked));
    }

    /// <summary>
    /// One tap changes the lock and is stored. Two taps bring it back to what it was, so nothing is
    /// stored and nobody is told. Closing the game instead of the popup must store it as well.
    /// </summary>
    [Theory]
    [InlineData(1, false, true), InlineData(2, false, false), InlineData(1, true, true)]
    public void AWeaponsLockIsStoredOnceWhenItsPopupClosesOrTheGame(int taps, bool closesGame, bool isStored)
    {
        GoHome();
        // It begins unlocked, so that a single tap means locked.
        var weapon = ServiceContainer.WorkManager.UserWeaponDataManager.GetAllDataList().First(each => !each.IsLock);
        var told = 0;
        Engine.Kernel.Container.Controller<HomeController>()!.ShowWeaponDetailPopup(weapon, hasLockIcon: true, closeWithLock: () => told++);
        for (var i = 0; i < taps; i++)
        {
            Player.Wait(1);
            Tap(nameof(LockIcon));
        }
        // Taps alone send nothing: the lock is stored only on closing.
        Assert.False(IsLocked());
        if (closesGame)
            Engine.FinishUp(TimeSpan.FromMinutes(5));
        else
        {
            Back();
            Tap("_infoBtn"); // only once the call is over
        }
        Assert.Equal((isStored, isStored ? 1 : 0), (IsLocked(), told));

        bool IsLocked() => OnServer(player => player.Weapons.Single(each => each.user_weapon_id == weapon.UserWeaponId).locked);
    }
}

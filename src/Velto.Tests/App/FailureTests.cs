/*
 * Drives the whole game through a scripted player while its services are made to fail at a named
 * step. Meet is the core: Reach goes back to the title if needed, orders the failure and taps
 * start; then Meet looks for the message, heals the services and taps the button. One test runs
 * many failures in a row in the same game, so each also proves that the way out of the one before
 * works. ArriveWhole closes most tests by checking that the player is home, with one account and
 * no errors logged.
 */
using static Velto.ErrorActionType;

namespace Velto.Tests;

/// <summary>Every step from the title to the home screen meets every failure. The player reads what happened, taps what is offered, and gets home with all he has.</summary>
public sealed class FailureTests : IDisposable
{
    const string OurSide = "Something went wrong on our side",
        Start = "TITLE_TAP_TO_START";

    readonly ScriptedGame _game = new(new());

    ScriptedPlayer Player => _game.Journey.Player;

    /// <summary>
    /// Null while no such screen is open.
    /// </summary>
    T? Living<T>()
        where T : ViewModel => _game.Engine.Kernel.Container.Manager<T>().First;

    /// <summary>
    /// The view alone is not enough: the notifications must have come as well.
    /// </summary>
    bool IsHome => Living<HomeViewModel>() is { OnStartContentView: true, NotificationData: not null };
    /// <summary>
    /// The codes of the table, and two more at the end, one of them a code that nobody has heard
    /// of.
    /// </summary>
    static IEnumerable<string> Keys =>
        ApiErrorUtility.ErrorHandlingDatas.Select(static row => row.ErrorCode).Append("storage.full").Append("never.heard_of");

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("maintenance"), InlineData("login"), InlineData("master"), InlineData("user.getBase"), InlineData("user.getBattle")]
    public void ACallOfTheTitleFails(string step)
    {
        // An empty answer is a failure at every step here but this one.
        if (step != "maintenance")
            Meet("blank", step, OurSide, "CLOSE"); // there it means that all is well
        foreach (var how in (string[])["die", "lose", "hang"])
            Meet(how, step, "NETWORK_NOT_REACHABLE", "CLOSE");
        foreach (var how in (string[])["garble", "crash"])
            Meet(how, step, OurSide, "CLOSE");
        // A few codes have words of their own on the title; the others share the general message.
        // The update notice is the one with OK and not CLOSE.
        foreach (var key in Keys)
            if (key == "marlo.version.updateRequired")
                Meet($"refuse {key}", step, "There is a new version", "OK");
            else
                Meet(
                    $"refuse {key}",
                    step,
                    key
                        is "user.banned"
                            or "user.limit_of_registration"
                            or "master.version"
                            or "maintenance.under_maintenance"
                            or "storage.full"
                        ? TextOf(key)
                        : OurSide,
                    "CLOSE"
                );
        // After all these broken starts there must still be just one account.
        ArriveWhole();
    }

    [Theory]
    // csharpier-ignore
    [InlineData("list", "VESSA_COMMUNICATION", "VESSA_TIMEOUT"), InlineData("addresses", "RETRY_DESC", "RETRY_DESC"), InlineData("files", "RETRY_DESC", "RETRY_DESC")]
    public void ADownloadFails(string step, string whenBroken, string otherwise)
    {
        foreach (var how in (string[])["die", "lose"])
            Meet(how, step, whenBroken, "CANCEL");
        foreach (var how in (string[])["hang", "garble", "blank"])
            Meet(how, step, otherwise, "CANCEL");
        // Comes last because its button leads on: the download runs again and the game gets home
        // without another tap on start.
        Meet("crash", step, otherwise, "OK"); // which starts it again by itself
        Player.Await(() => IsHome, "get home");
        ArriveWhole();
    }

    [Theory]
    // csharpier-ignore
    [InlineData("guild.getWarpMaterials"), InlineData("user.getMission"), InlineData("banner.list"), InlineData("logincampaign.open"), InlineData("notification.get")]
    public void ACallOfTheHomeScreenFails(string step)
    {
        foreach (var how in (string[])["die", "hang"])
            Meet(how, step, "NETWORK_TIMEOUT", "OK");
        foreach (var how in (string[])["garble", "blank", "crash"])
            Meet(how, step, OurSide, "OK");
        // The words of all rows are the table's own test; here each way out is taken.
        foreach (
            var key in Keys.DistinctBy(static key => ApiErrorUtility.GetErrorHandlingData(key) with { ErrorCode = "" })
                .Append("storage.full")
        )
            Meet(
                $"refuse {key}",
                step,
                ApiErrorUtility.GetErrorHandlingData(key) switch
                {
                    { ErrorCode: "common.errors" } => OurSide,
                    { ErrorActionType: TO_APP_STORE } => "There is a new version",
                    _ => TextOf(key),
                },
                "OK"
            );
        // Last for the same reason as in the downloads: OK tries the call again, and with the
        // services healed that leads home.
        Meet("lose", step, "NETWORK_TIMEOUT", "OK");
        Player.Await(() => IsHome, "get home by trying again");
        ArriveWhole();
    }

    [Fact]
    public void AnAnswerThatComesLateIsStillTaken()
    {
        // Tapped once; all the delays below fall into this single start.
        Player.Tap(Start);
        foreach (
            var step in (string[])
                [
                    "maintenance",
                    "login",
                    "master",
                    "user.getBase",
                    "list",
                    "user.getBattle",
                    "files",
                    "guild.getWarpMaterials",
                    "banner.list",
                    "logincampaign.open",
                ]
        )
        {
            // The steps stand in the order in which the start-up comes to them. A later one can
            // only be struck when the answer held back before it has been let through.
            _game.Journey.Do($"services hang at {step}");
            _game.Journey.Do("services struck");
            // Half a minute is not yet a timeout: the player must still see the loading screen and
            // no message.
            _game.Engine.TurnSeconds(30);
            Player.See("Loading");
        }
        _game.Mischief.Recover();
        Player.Await(() => IsHome, "get home");
        ArriveWhole();
    }

    [Fact]
    public void TheGameIsMinimisedAndClosedAtEveryStep()
    {
        foreach (
            var step in (string[])
                [
                    "maintenance",
                    "login",
                    "master",
                    "user.getBase",
                    "list",
                    "addresses",
                    "files",
                    "guild.getWarpMaterials",
                    "logincampaign.open",
                    "notification.get",
                ]
        )
        {
            // A call is left open at this step, so that the pause and the restart hit the game in
            // the middle of it.
            Reach("hang", step);
            Screen.ChangePause(true);
            Screen.ChangePause(false);
            _game.Journey.Do("restart");
        }
        _game.Mischief.Recover();
        ArriveWhole();
    }

    [Theory]
    [InlineData("master"), InlineData("user.getBase")]
    public void RecordsWithNothingInThemAreNoStart(string step)
    {
        // An answer of the right form without content is refused like a broken one.
        Meet("hollow", step, OurSide, "CLOSE");
        Player.Tap(Start);
        Player.Await(() => IsHome, "get home");
    }

    [Fact]
    public void TablesThatMakeNoSenseAreFetchedAnew()
    {
        // The tables have been fetched by now and the start-up waits for the records, so the
        // tables can be spoilt before they are used.
        Reach("hang", "user.getBase");
        // The hashes stay as they were, so by them the tables still look current. Only the
        // start-up, stumbling over the missing contents, can tell that they are bad.
        ServiceContainer.VeltoMasterDataManager.SaveMasterData(
            new()
            {
                common_setting = new() { hash = ServiceContainer.VeltoMasterDataManager.GetHashCode("common_setting") },
                weapon = new() { hash = ServiceContainer.VeltoMasterDataManager.GetHashCode("weapon"), data = [null!] },
            }
        );
        _game.Mischief.Recover();
        Player.See("UNSPECIFIED_ERROR");
        Player.Tap("CLOSE");
        Player.Tap(Start);
        Player.Await(() => IsHome, "get home");
        // The one error is expected here, which is why this test doesn't end with ArriveWhole,
        // where none is allowed.
        Assert.StartsWith("The start-up failed", Assert.Single(_game.Errors));
    }

    /// <summary>
    /// "user.banned" becomes USER_BANNED, the key of its text.
    /// </summary>
    static string TextOf(string key) => I18nHelper.Get(key.Replace('.', '_').ToUpperInvariant());

    void Meet(string how, string step, string words, string button)
    {
        try
        {
            Reach(how, step);
            // Runs the call into its timeout without waiting for it.
            if (how == "hang")
                _game.Engine.CallTimeUp();
            Player.See(words);
            // Before the tap, because the button may send the next call at once.
            _game.Mischief.Recover();
            Player.Tap(new(button, "SimplePopupView"));
        }
        catch (JourneyException fault)
        {
            // A test goes through many cases, so the message has to say which of them failed and
            // what was on the screen.
            Assert.Fail(
                $"{how} at {step}: {fault.Message}\nOn the screen: {string.Join(" | ", Player.Sight.Texts)}\n{string.Join('\n', _game.Errors)}"
            );
        }
    }

    void Reach(string how, string step)
    {
        // On the first call nothing has been opened yet, and there is no earlier failure to leave
        // behind.
        if (Living<OutGameViewModel>() is not null)
        {
            // The way out of the last failure must lead somewhere.
            Player.Await(
                () => Living<TitleViewModel>() is not null || Living<HomeViewModel>() is { OnStartContentView: true },
                "get to the title or home"
            );
            if (Living<TitleViewModel>() is null)
                VeltoSceneManager.LoadTitleScene();
            // An answer still on its way could otherwise land in the next case.
            Player.Await(static () => Marlo.MarloClient.Instance.InFlight == 0, "hear the last answers");
            VeltoUserDataStorageUtility.DeleteStorage(VeltoUserDataStorageKey.HOME); // the day's first visit asks for most
        }
        // The start-up asks for the missions as well: the home screen's turn comes after its guild.
        var before = step == "user.getMission" ? "guild.getWarpMaterials" : null;
        // For the missions the game is first held at the guild's call, so that the start-up's own
        // request for them is past. Only then is the real failure ordered, and it strikes the one
        // the home screen makes.
        _game.Journey.Do(before is null ? $"services {how} at {step}" : $"services hang at {before}");
        Player.Tap(Start);
        _game.Journey.Do("services struck");
        if (before is null)
            return;
        _game.Journey.Do($"services {how} at {step}");
        _game.Journey.Do("services struck");
    }

    void ArriveWhole()
    {
        // Some callers are already home, others still stand at the title.
        if (!IsHome)
            Player.Tap(Start);
        Player.Await(() => IsHome, "get home");
        Assert.Empty(_game.Errors);
        Assert.Null(_game.Server.LastFault);
        // One account, with the gift of its first day, once.
        var player = Assert.Single(_game.Server.Api.Between(static store => store.All<Server.Player>()));
        Assert.Equal(player.Id, ServiceContainer.WorkManager.UserProfileDataManager.GetMyUserId());
        // Every campaign the player has stands at one, so no repeated call has given its gift
        // twice.
        Assert.Equal([1], player.Notes.Campaigns.Values.Distinct());
    }
}

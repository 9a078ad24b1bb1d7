using Velto.Server;

namespace Velto.Tests;

/// <summary>Base of tests that begin on the home screen of a player to whom everything is open, against the real services.</summary>
public abstract class VeteranTest(string day) : GameTest
{
    readonly GameServer _server = Start(day); // the game asks for it as soon as it starts

    protected ScriptedPlayer Player => field ??= new(Engine) { Patience = 120 };

    static GameServer Start(string day)
    {
        var server = SteadyServer.Start(
            new()
            {
                Start = PlayerStart.Veteran,
                Seed = 1,
                Clock = new ClockFrom(day),
            }
        );
        DeploymentSettings.Use("BASE_URL", server.BaseUrl);
        DeploymentSettings.Use("SHARED_SECRET", server.SharedSecret);
        return server;
    }

    // No pictures were made for the screens to show.
    protected override bool IsExpected(string error) =>
        Desktop.ScantWorld.IsLacking(error) || error.Contains("character load error") || error.Contains("Fallback");

    /// <summary>The greetings of the day are sent away with the back key.</summary>
    protected void GoHome()
    {
        Player.Tap("TITLE_TAP_TO_START");
        foreach (var popup in (string[])[nameof(Logincampaign), nameof(LogincampaignResultPopupView), nameof(NewsPopupView)])
        {
            Player.See(popup);
            Back();
        }
        Player.See("_questBtn");
        Player.Wait(1);
    }

    protected void Back()
    {
        Player.Wait(1);
        Player.Back();
    }

    protected void Tap(params Target[] targets)
    {
        foreach (var target in targets)
            Player.Tap(target);
    }

    /// <summary>Looks at the player behind the game's back, or changes him.</summary>
    protected T OnServer<T>(Func<Player, T> look) =>
        _server.Api.Between(store => look(store.Find<Player>(ServiceContainer.WorkManager.UserProfileDataManager.GetMyUserId())!));

    /// <summary>Has the services count these as cleared, and the game hear of it.</summary>
    protected void Clear(IEnumerable<string> questIds)
    {
        Desktop.BattleStart.Change(
            _server,
            (_, call) =>
            {
                foreach (var id in questIds)
                    QuestBook.Clear(call, call.Data.Get<QuestMasterResponseData>(id));
            }
        );
        Desktop.BattleStart.LogIn(Player);
    }

    /// <summary>Changes the player behind the game's back, which hears of it when it logs in.</summary>
    protected void Change(Action<Player, Call> change) => Desktop.BattleStart.Change(_server, change);

    /// <summary>What other players have left with the services.</summary>
    protected void Store(Document document) =>
        _server.Api.Between(store =>
        {
            store.Add(document);
            return true;
        });

    public override void Dispose()
    {
        try
        {
            base.Dispose();
        }
        finally
        {
            _server.Dispose();
        }
    }
}

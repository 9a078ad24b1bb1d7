/*
 * Checks that a guest who quits while the host cannot yet fetch his data is still taken over and
 * played as an NPC. A recorded journey is replayed up to the guest's last confirmation, and then
 * the services are made to hang around his joining and leaving.
 */
using Velto.Content;
using Velto.Server;

namespace Velto.Tests;

public class ShortVisitTests
{
    [Fact]
    public void TheHostPlaysForAGuestWhoHasGoneBeforeTheOthersKnewHim()
    {
        using var game = new ScriptedGame(new() { Content = ContentStore.FolderIfMade }, new() { Start = PlayerStart.Veteran });
        // Clerk joins Ben's battle.
        var script = File.ReadAllLines(GameDataFolder.Of("../journeys/quest-help.txt"));
        // The script is cut before its last "tap OK", because the services must hang before that
        // tap is made. The steps below then tap it themselves.
        var joining = Array.LastIndexOf(script, "tap OK");
        foreach (var line in script[..joining].Where(static line => !line.StartsWith('#')))
            if (line == "play home")
                Assert.Null(game.Play(GameDataFolder.Of("../journeys/home.txt")));
            else if (line != "")
                game.Journey.Do(line);
        // The order makes the case: the request hangs, Clerk joins and quits while it is open, and
        // the services recover after he has gone.
        foreach (
            var step in (string[])
                [
                    "services hang at battle.getUsersInfo",
                    "tap OK",
                    "services struck",
                    "player Ben",
                    "player Clerk quits",
                    "wait 2",
                    "services recover",
                ]
        )
            game.Journey.Do(step);
        // The party belongs to the running engine, so it is looked at from there. The wait ends
        // when Clerk is an active NPC.
        game.Journey.AtEngine(() =>
            game.Journey.Player.Await(
                static () =>
                    Engine
                        .Current.Root.AllBelow<BaseBattleWork>()
                        .Single()
                        .PlayerParty.BattleUsers.Any(static user => user is { Name: "Clerk", IsNpc: true, IsActive: true }),
                "see Clerk played for"
            )
        );
    }
}

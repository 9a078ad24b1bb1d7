/*
 * Plays battles through the server's calls alone, so that tests can clear quests. Win starts a
 * solo battle, reads its waves, reports each one in order with a snapshot behind it, and sends the
 * result last, since each step needs the battle id or the waves of the one before. WaveOf and
 * ResultOf also serve tests that stop midway or bring guests.
 */
using Velto.Server;

namespace Velto.Tests;

/// <summary>What the game reports of its battles and stories, for players who have no game.</summary>
static class BattleReports
{
    /// <summary>A solo battle, won.</summary>
    public static BattleResultResponseDto Win(this ApiClient client, string quest)
    {
        var battle = client
            .Batch(
                new DeckChangeCurrentRequestDto("deck_0", 0),
                new BattleStartRequestDto(quest, "solo", "", 1),
                new UserGetBaseRequestDto(1)
            )
            .battleStart.battle_id;
        var info = client.Batch(new BattleGetInfoRequestDto(battle, 0)).battleGetInfo;
        for (var wave = 0; wave < info.wave.Length; wave++)
            client.Batch(WaveOf(info, wave), new BattleUpdateSnapshotRequestDto(battle, [], [1, 2, 3], 3, 0));
        return client.Batch(ResultOf(battle)).battleResult;
    }

    public static BattleWaveCompleteRequestDto WaveOf(
        BattleGetInfoResponseDto battle,
        int wave,
        params BattleWaveCompleteUserScoresDto[] scores
    ) => new(battle.battle_id, wave, 300, battle.host_id, 2000, 2400, 40, 1, 9, 4000, battle.host_id, [], scores, 0, 0);

    public static BattleResultRequestDto ResultOf(string battle) =>
        new(battle, false, null, 1, 0, 3, false, 2, 300, 400, false, 4, false, 0);

    /// <summary>What follows the first battle of the first chapter, to the chapter's end.</summary>
    public static void PlayTheFirstChapterOn(this ApiClient client, GameData data)
    {
        // Starts at 3, so quest-main-1-2 must be won before this is called.
        for (var number = 3; number <= 10; number++)
        {
            var quest = $"quest-main-1-{number}";
            // A quest of type adv is cleared by reading it; the rest are fought to a win.
            if (data.Get<QuestMasterResponseData>(quest).type == "adv")
                client.Batch(new AdvReadRequestDto(quest, false, 0));
            else
                client.Win(quest);
        }
    }
}

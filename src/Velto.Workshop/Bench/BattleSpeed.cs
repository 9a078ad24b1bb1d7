using System.Diagnostics;
using R3;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>Battles must be playable by the hundred, so that the game's data can be judged by them; and on screen they may cost no more than a glance.</summary>
sealed class BattleSpeed : Benchmark
{
    public override IEnumerable<Figure> Measure()
    {
        using var server = GameServer.Start(new() { Seed = 1 });
        BattleStart.OpenAllDoors(server.Api.Data);
        GameRandom.Seed(1);
        using var fighter = new Fighter(server);
        var quest = server.Api.Data.Get<QuestRow>("quest-main-1-2");
        fighter.Change((player, call) => Parties.Prepare(player, call, quest));

        var speed = 0.0;
        for (var i = 0; i < 5; i++)
        {
            fighter.Begin(quest, alone: true);
            var start = Stopwatch.GetTimestamp();
            fighter.FightToItsEnd();
            speed = Math.Max(speed, fighter.Frames / 60.0 / Stopwatch.GetElapsedTime(start).TotalSeconds);
        }
        yield return new($"battle of {quest.wave.Length} waves, times as fast as the clock", speed, 500, AtLeast: true);

        fighter.Begin(quest, alone: true);
        fighter.FightUntil(() => fighter.Work.BattleData != null && fighter.Work.BattleProgressState == BattleProgressState.BATTLE);
        var commands = 0;
        using var counting = fighter.Work.OnEnqueueCommandDataObservable.Subscribe(_ => commands++);
        var quiet = new List<long>();
        while (fighter.Work.BattleProgressState == BattleProgressState.BATTLE && quiet.Count < 300)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            var sent = commands;
            fighter.Engine.Turn();
            if (sent == commands)
                quiet.Add(GC.GetAllocatedBytesForCurrentThread() - before);
        }
        quiet.Sort();
        // The rest are frames in which an action that was decided earlier takes its next step.
        yield return new("19 of 20 frames that send no command, bytes", quiet[quiet.Count * 19 / 20], 0);
    }
}

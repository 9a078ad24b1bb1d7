using Velto.Server;
using Velto.Workshop;

namespace Velto.Tests;

/// <summary>Two players fight together through the real room, and one of them falls out of his game.</summary>
public sealed class LostPlayerTests : IDisposable
{
    readonly GameServer _server = GameServer.Start(new() { Seed = 1 });
    volatile string? _battleId;
    volatile bool _isReady, _hasComeIn;

    public void Dispose() => _server.Dispose();

    [Theory]
    [InlineData(BattleProgressState.BATTLE)]
    [InlineData(BattleProgressState.WAVE_ENEMY_DEAD)]
    [InlineData(BattleProgressState.CLEAR_WAVE)]
    [InlineData(BattleProgressState.START_WAVE)]
    public async Task TheOtherLeadsOn(BattleProgressState state)
    {
        BattleCommand.OpenAllDoors(_server.Api.Data);
        var quest = _server.Api.Data.Get<QuestMasterResponseData>("quest-main-1-6");
        var host = Task.Factory.StartNew(() =>
        {
            using var fighter = Ready(quest);
            while (!_isReady) Thread.Sleep(1);
            fighter.Begin(quest, alone: false);
            while (!_hasComeIn || fighter.Work.BattleProgressState != state)
            {
                Assert.False(fighter.IsOver, fighter.Outcome);
                fighter.Turn();
                if (fighter.Work.BattleData != null) _battleId ??= fighter.Work.BattleId;
            }
        }, TaskCreationOptions.LongRunning);
        var guest = Task.Factory.StartNew(() =>
        {
            using var fighter = Ready(quest);
            _isReady = true;
            while (_battleId == null) Thread.Sleep(1);
            fighter.Begin(quest, alone: false, _battleId);
            while (!fighter.IsOver)
            {
                fighter.Turn();
                _hasComeIn |= fighter.Flow.IsCompleteStartup;
            }
            return fighter.Outcome;
        }, TaskCreationOptions.LongRunning);
        await host;
        Assert.Equal("won", await guest);
    }

    Fighter Ready(QuestMasterResponseData quest, string? folder = null)
    {
        var fighter = new Fighter(_server, folder);
        fighter.Change((player, call) => Parties.Prepare(player, call, quest));
        return fighter;
    }

    [Fact]
    public async Task WhoComesBackFightsOn()
    {
        BattleCommand.OpenAllDoors(_server.Api.Data);
        var quest = _server.Api.Data.Get<QuestMasterResponseData>("quest-main-1-6");
        var folder = Directory.CreateTempSubdirectory("velto-back-").FullName;
        var host = Task.Factory.StartNew(() =>
        {
            using var fighter = Ready(quest);
            while (!_isReady) Thread.Sleep(1);
            fighter.Begin(quest, alone: false);
            while (!fighter.IsOver)
            {
                fighter.Turn();
                if (fighter.Work.BattleData != null) _battleId ??= fighter.Work.BattleId;
            }
            return fighter.Outcome;
        }, TaskCreationOptions.LongRunning);
        var guest = Task.Factory.StartNew(() =>
        {
            using (var fighter = Ready(quest, folder))
            {
                _isReady = true;
                while (_battleId == null) Thread.Sleep(1);
                fighter.Begin(quest, alone: false, _battleId);
                while (!fighter.Flow.IsCompleteStartup) fighter.Turn();
            }
            using (var fighter = new Fighter(_server, folder))
            {
                fighter.Begin(quest, alone: false);
                while (!fighter.IsOver) fighter.Turn();
                Assert.Equal(_battleId, fighter.Work.BattleId);
                return fighter.Outcome;
            }
        }, TaskCreationOptions.LongRunning);
        Assert.Equal(("won", "won"), (await host, await guest));
        Directory.Delete(folder, recursive: true);
    }
}

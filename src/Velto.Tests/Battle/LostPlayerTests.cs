using Velto.Server;
using Velto.Workshop;

namespace Velto.Tests;

/// <summary>Two players fight together through the real room, and one of them falls out of his game.</summary>
public sealed class LostPlayerTests : IDisposable
{
    static readonly TimeSpan Patience = TimeSpan.FromMinutes(1);
    const string Hunt = "quest-hunt-1";
    readonly GameServer _server = GameServer.Start(new() { Seed = 1 });
    volatile string? _battleId;
    volatile bool _isReady, _hasComeIn;

    public void Dispose() => _server.Dispose();

    [Theory]
    [InlineData("quest-main-1-6", BattleProgressState.BATTLE)]
    [InlineData("quest-main-1-6", BattleProgressState.WAVE_ENEMY_DEAD)]
    [InlineData("quest-main-1-6", BattleProgressState.CLEAR_WAVE)]
    [InlineData("quest-main-1-6", BattleProgressState.START_WAVE)]
    [InlineData(Hunt, BattleProgressState.BATTLE)]
    [InlineData(Hunt, BattleProgressState.CLEAR_WAVE)]
    public async Task TheOtherLeadsOn(string questId, BattleProgressState state)
    {
        BattleCommand.OpenAllDoors(_server.Api.Data);
        var quest = _server.Api.Data.Get<QuestMasterResponseData>(questId);
        var host = Task.Factory.StartNew(() =>
        {
            using var fighter = Ready(quest);
            Assert.True(SpinWait.SpinUntil(() => _isReady, Patience), "The guest never got ready.");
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
            Assert.True(SpinWait.SpinUntil(() => _battleId != null, Patience), "The host never began.");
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
            Assert.True(SpinWait.SpinUntil(() => _isReady, Patience), "The guest never got ready.");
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
                Assert.True(SpinWait.SpinUntil(() => _battleId != null, Patience), "The host never began.");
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

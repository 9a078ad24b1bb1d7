using System.Collections.Concurrent;
using System.Diagnostics;
using Pallo;
using R3;
using Velto.Server;
using Velto.Workshop;

namespace Velto.Tests;

/// <summary>Mallory shares a battle with Anna, but has no game: he says whatever he likes with the bare client of the rooms.</summary>
public sealed class HostileMemberTests : IDisposable
{
    const string Quest = "quest-main-1-9";
    static readonly TimeSpan Patience = TimeSpan.FromMinutes(5);
    const string Schedule = "/proc/thread-self/schedstat";
    static readonly TimeSpan LongestFrame = TimeSpan.FromMilliseconds(50);
    readonly GameServer _server = GameServer.Start(new() { Seed = 1 });
    readonly BattlePalloMsgSerializer _serializer = new();
    readonly ConcurrentQueue<Action<Fighter>> _looks = [];
    readonly List<TimeSpan> _frames = [];
    Task<string> _anna = null!;
    volatile bool _isFighting;
    string? _battleId;
    string _annaId = "";

    public HostileMemberTests() => BattleStart.OpenAllDoors(_server.Api.Data);

    public void Dispose() => _server.Dispose();

    /// <summary>Anna fights, but nothing changes except by what Mallory says, until she is told to <see cref="FightOn"/>.</summary>
    void Begin()
    {
        _anna = Task.Factory.StartNew(Fight, TaskCreationOptions.LongRunning);
        Assert.True(SpinWait.SpinUntil(() => _isFighting || _anna.IsCompleted, Patience), "Anna's battle never begins.");
    }

    /// <summary>What this thread has worked so far, but for collecting the garbage of all tests. Where the system doesn't tell, other programs count too.</summary>
    static TimeSpan Worked =>
        (
            File.Exists(Schedule)
                ? TimeSpan.FromMicroseconds(long.Parse(File.ReadAllText(Schedule).Split(' ')[0]) / 1000)
                : Stopwatch.GetElapsedTime(0)
        ) - GC.GetTotalPauseDuration();

    string Fight()
    {
        using var anna = new Fighter(_server) { HasOthersBeside = true };
        var quest = _server.Api.Data.Get<QuestMasterResponseData>(Quest);
        anna.Change((player, call) => Parties.Prepare(player, call, quest));
        anna.Begin(quest, alone: false, _battleId);
        anna.FightUntil(() => anna.Controller.IsCompleteStartup && anna.Work.MyBattleUser.IsWaveActive);
        anna.Work.StopAi();
        _battleId = anna.Work.BattleId;
        _annaId = UnseenGame.UserId;
        _isFighting = true;
        while (!anna.IsOver)
        {
            while (_looks.TryDequeue(out var look))
                look(anna);
            var start = Worked;
            anna.Turn();
            _frames.Add(Worked - start);
        }
        return anna.Outcome;
    }

    T Ask<T>(Func<Fighter, T> question)
    {
        var answer = new TaskCompletionSource<T>();
        _looks.Enqueue(anna => answer.SetResult(question(anna)));
        Assert.True(answer.Task.Wait(Patience), "Anna's game stands still.");
        return answer.Task.Result;
    }

    sealed class Mallory : IDisposable
    {
        public required Engine Engine { get; init; }
        public required PalloClientWrapper Room { get; init; }
        public required string Id { get; init; }

        public void Dispose() => Engine.Dispose();
    }

    Mallory Enter()
    {
        Begin();
        using var client = new ApiClient(_server, "mallory").Login();
        var token = client.Batch(new BattleStartByIdRequestDto(Quest, _battleId, "", "normal", 0)).battleStartById.auth_token;
        return Enter(client.UserId, token);
    }

    Mallory Enter(string id, string token)
    {
        var engine = new Engine();
        var room = new SceneObject("Mallory").Add<PalloClientWrapper>();
        room.Init(
            new PalloClientConfig
            {
                AppId = "velto",
                Address = "127.0.0.1",
                Port = new Uri(_server.BaseUrl).Port,
                EndPoint = "/ws",
                DefaultTimeout = 30_000,
            }
        );
        OpenResult? opened = null;
        room.Open(token, 0, result => opened = result);
        engine.TurnUntil(() => opened is not null, "the connection");
        Assert.True(opened!.success);
        JoinRoomResult? joined = null;
        room.JoinOrCreateRoom(_battleId!, null, 0, result => joined = result);
        engine.TurnUntil(() => joined is not null, "the room");
        return new()
        {
            Engine = engine,
            Room = room,
            Id = id,
        };
    }

    void Say(Mallory mallory, ICommandData record, Action? taken = null)
    {
        var (type, body) = _serializer.Serialize(record);
        mallory.Room.SendRoomSync(_battleId!, body!, type, 0, _ => taken?.Invoke());
    }

    /// <summary>And waits until Anna has taken all that the room lets through.</summary>
    void Say(Mallory mallory, IEnumerable<ICommandData> records)
    {
        var last = new JoinWaveEventData
        {
            Id = Guid.NewGuid().ToString("N"),
            SenderUserId = mallory.Id,
            JoinUserId = mallory.Id,
        };
        var hasCome = false;
        Ask(anna =>
            ((BattleCommandManagerBase)anna.Work.BattleCommandManager).OnDequeueCommandObservable.Subscribe(command =>
                hasCome |= command.CommandData.Id == last.Id
            )
        );
        foreach (var record in records.Append(last))
            Say(mallory, record);
        mallory.Engine.TurnUntil(() => Volatile.Read(ref hasCome), "his last word");
    }

    void FightOn()
    {
        Ask(static anna =>
        {
            anna.Work.StartAi();
            return true;
        });
        Assert.Equal("won", _anna.Result);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AHostWhoSaysNothingOrNeverComesIsReplaced(bool comes)
    {
        _server.Rooms.HostPatience = TimeSpan.FromSeconds(1);
        using var client = new ApiClient(_server, "mallory").Login();
        var battle = client.Batch(new BattleStartRequestDto(Quest, "open", "", 0)).battleStart;
        _battleId = battle.battle_id;
        using var mallory = comes ? Enter(client.UserId, battle.auth_token) : null;
        Begin();
        Assert.True(Ask(static anna => anna.Work.IsHost));
        FightOn();
    }

    public static TheoryData<BattleSnapshotDto?> Nonsense =>
        [
            null,
            new()
            {
                PlayerParty = new() { Users = [null] },
                EnemyParty = new(),
            },
        ];

    [Theory]
    [MemberData(nameof(Nonsense))]
    public void AHostWhoTellsNonsenseOfTheBattleKeepsNobodyOut(BattleSnapshotDto? nonsense)
    {
        using var client = new ApiClient(_server, "mallory").Login();
        var battle = client.Batch(new BattleStartRequestDto(Quest, "open", "", 0)).battleStart;
        _battleId = battle.battle_id;
        using (var mallory = Enter(client.UserId, battle.auth_token))
        {
            var hasAnswered = false;
            mallory.Room.EventListener.onPubBinaryMessageRoom += message =>
            {
                if (_serializer.Deserialize(message.type!, message.body) is not JoinUserEventData join)
                    return;
                var answer = new SnapshotEventData
                {
                    RequestUserId = join.JoinUserId,
                    RequestCommandId = join.Id,
                    Snapshot = nonsense!,
                };
                Say(mallory, Signed(answer, mallory.Id), () => hasAnswered = true);
            };
            _anna = Task.Factory.StartNew(Fight, TaskCreationOptions.LongRunning);
            mallory.Engine.TurnUntil(() => hasAnswered, "Anna");
        }
        Assert.True(SpinWait.SpinUntil(() => _isFighting || _anna.IsCompleted, Patience), "Anna's battle never begins.");
        FightOn();
    }

    [Fact]
    public void WhatHeSaysForOthersOrAsIfHeLedIsNotHeard()
    {
        using var mallory = Enter();
        var before = Ask(State);
        var (hero, enemy) = Ask(static anna =>
            (anna.Work.GetMyActiveBattleCharacter().Id, anna.Work.CurrentEnemyParty.GetActiveBattleCharacters()[0].Id)
        );
        ICommandData[] forged =
        [
            new MyCharacterDeadEventData { DeadCharacterId = hero },
            new EnemyDeadEventData { DeadEnemyCharacterId = enemy },
            new EnemySkillCommandData { ExecuteCharacterId = enemy },
            new ChainSkillCommandData { ExecuteCharacterId = hero },
            new ChangeTargetCommandData { ExecuteBattleUserId = _annaId, TargetBattleUserId = enemy },
            new ClearWaveEventData(),
            new ReadyWaveEventData { ReadyWaveIndex = 1 },
            new StartWaveEventData { StartWaveIndex = 1 },
            new MigrationHostCompleteEventData(),
        ];
        foreach (var name in new[] { mallory.Id, _annaId })
            Say(mallory, forged.Select(record => Signed(record, name)));
        Assert.Equal(before, Ask(State));
        FightOn();

        static string State(Fighter anna) =>
            $"{anna.Work.CurrentWaveIndex} {anna.Work.BattleProgressState} {anna.Work.MyBattleUser.TargettingBattleUser?.Id} "
            + string.Join(' ', anna.Work.PlayerParty.GetBattleCharacters(false).Select(static character => character.Hp))
            + string.Join(' ', anna.Work.CurrentEnemyParty.GetBattleCharacters(false).Select(static character => character.Hp));
    }

    static ICommandData Signed(ICommandData record, string sender)
    {
        var type = record.GetType();
        type.GetProperty("Id")!.SetValue(record, Guid.NewGuid().ToString("N"));
        type.GetProperty("SenderUserId")!.SetValue(record, sender);
        return record;
    }

    [Fact]
    public void NonsenseAboutHimselfInAnyOrderStopsNobody()
    {
        using var mallory = Enter();
        var random = new Random(1);
        var kinds = typeof(ICommandData)
            .Assembly.GetTypes()
            .Where(static type => type.IsClass && type.IsAssignableTo(typeof(ICommandData)))
            .Except([
                typeof(EmptyCommandData),
                typeof(ChangeTargetCharaCommandData),
                typeof(EnemySkillReserveTargetCharaCommandData),
                typeof(ChargeConnectCommandData),
            ]);
        var nonsense = (
            from kind in kinds
            from number in (double[])[double.MinValue, -1, 99, double.MaxValue, double.NaN]
            select Signed(Filled(kind, number), mallory.Id)
        ).ToArray();
        random.Shuffle(nonsense);
        // He comes like everybody else, and then says each thing twice.
        var join = new JoinUserEventData { JoinUserId = mallory.Id };
        Say(mallory, [Signed(join, mallory.Id), Signed(new ActiveStartEventData { ActiveStartUserId = mallory.Id }, mallory.Id)]);
        foreach (var some in nonsense.Concat(nonsense).Chunk(100))
            Say(mallory, some);
        FightOn();

        ICommandData Filled(Type kind, double number)
        {
            var record = (ICommandData)Activator.CreateInstance(kind)!;
            foreach (var member in kind.GetProperties().Where(static member => member.CanWrite))
                if (member.PropertyType == typeof(string))
                    member.SetValue(record, member.Name.Contains("User") ? mallory.Id : mallory.Id + "_0");
                else if (member.PropertyType == typeof(int))
                    member.SetValue(record, (int)Math.Clamp(double.IsNaN(number) ? 0 : number, int.MinValue, int.MaxValue));
                else if (member.PropertyType == typeof(float))
                    member.SetValue(record, (float)number);
            return record;
        }
    }

    [Fact]
    public void AFloodIsCutOffAndCostsTheOthersNoFrame()
    {
        using var mallory = Enter();
        var isClosed = false;
        mallory.Room.EventListener.onClose += (_, _) => isClosed = true;
        Ask(_ => _frames.RemoveAll(static _ => true));
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; !isClosed; i++)
        {
            if (i < 10_000)
                Say(
                    mallory,
                    new PreActionCommandData
                    {
                        Id = $"flood{i}",
                        SenderUserId = mallory.Id,
                        ExecuteCharacterId = mallory.Id + "_0",
                    }
                );
            if (i % 100 == 0)
                mallory.Engine.Turn();
            Assert.True(Stopwatch.GetElapsedTime(start) < Patience, "Nobody stops him.");
        }
        // In time enough to hear all that he could say before he was cut off.
        Assert.True(SpinWait.SpinUntil(() => Ask(_ => _frames.Count) > 3 * Clock.Rate, Patience));
        var slowest = Ask(_ => _frames.Max());
        FightOn();
        Assert.True(slowest < LongestFrame, $"One frame took {slowest}.");
    }
}

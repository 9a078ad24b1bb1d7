using System.Diagnostics;
using System.Reflection;
using Velto.Server;
using Velto.Workshop;

namespace Velto.Tests;

/// <summary>Two players fight together through the real room; one of them is late, or falls out of his game. Each is paid, and once.</summary>
public sealed class LostPlayerTests : IDisposable
{
    static readonly TimeSpan Patience = TimeSpan.FromMinutes(5);

    // Long for those who fight on, but short of what the room waits for a host.
    static readonly TimeSpan Absence = TimeSpan.FromSeconds(1);
    const string Main = "quest-main-1-6",
        Short = "quest-main-1-2",
        Hunt = "quest-hunt-1";
    readonly GameServer _server = GameServer.Start(new() { Seed = 1 });
    readonly string _folder = Directory.CreateTempSubdirectory("velto-lost-").FullName;
    QuestMasterResponseData _quest = null!;

    // Whose line to the room can be cut.
    string? _unlucky;
    Cable? _cable;
    volatile string? _battleId;
    volatile bool _isReady,
        _isWaitingForWave,
        _hasComeIn;

    public LostPlayerTests()
    {
        BattleStart.OpenAllDoors(_server.Api.Data);
        Choose(Main);
    }

    public void Dispose()
    {
        _cable?.Dispose();
        _server.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    void Choose(string questId) => _quest = _server.Api.Data.Get<QuestMasterResponseData>(questId);

    Fighter Ready(string name)
    {
        var fighter = new Fighter(_server, Path.Combine(_folder, name)) { HasOthersBeside = true };
        fighter.Change((player, call) => Parties.Prepare(player, call, _quest));
        if (name == _unlucky)
        {
            var settings = typeof(CommonSettingPallo).GetProperty("From", BindingFlags.Instance | BindingFlags.NonPublic)!;
            var rooms = (CommonSettingPalloMasterResponseData)settings.GetValue(VeltoCommonSetting.pallo)!;
            _cable = new(rooms.port);
            rooms.port = _cable.Port;
        }
        return fighter;
    }

    /// <summary>His game is started anew, and finds his battle by itself.</summary>
    Fighter Back(string name)
    {
        var fighter = new Fighter(_server, Path.Combine(_folder, name)) { HasOthersBeside = true };
        fighter.Begin(_quest, alone: false);
        return fighter;
    }

    void Win(Fighter fighter)
    {
        Assert.Equal(("won", _battleId), (fighter.FightToItsEnd(), fighter.Work.BattleId));
        fighter.Change(
            (player, _) =>
                Assert.Equal(
                    (1, null),
                    (player.Quests.Find(quest => quest.quest_id == _quest.quest_id)!.clear_count.total, player.Battle.battle_id)
                )
        );
    }

    /// <summary>Each in a game and on a thread of his own. The guest sets out when the host has made the battle's id known.</summary>
    Task Together(Action<Fighter> host, Action<Fighter> guest, Action<Fighter>? guestAgain = null) =>
        Task.WhenAll(
            Task.Factory.StartNew(
                () =>
                {
                    using var fighter = Ready("host");
                    Assert.True(SpinWait.SpinUntil(() => _isReady, Patience), "The guest never got ready.");
                    fighter.Begin(_quest, alone: false);
                    fighter.FightUntil(() => fighter.Work.BattleData != null);
                    host(fighter);
                },
                TaskCreationOptions.LongRunning
            ),
            Task.Factory.StartNew(
                () =>
                {
                    using (var fighter = Ready("guest"))
                    {
                        _isReady = true;
                        Assert.True(SpinWait.SpinUntil(() => _battleId != null, Patience), "The host never began.");
                        fighter.Begin(_quest, alone: false, _battleId);
                        fighter.FightUntil(() =>
                        {
                            _isWaitingForWave = fighter.Work.BattleProgressState == BattleProgressState.BATTLE_READY;
                            return fighter.Controller.IsCompleteStartup && fighter.Work.MyBattleUser.IsWaveActive;
                        });
                        _hasComeIn = true;
                        guest(fighter);
                    }
                    if (guestAgain is null)
                        return;
                    using var back = Back("guest");
                    guestAgain(back);
                },
                TaskCreationOptions.LongRunning
            )
        );

    /// <summary>Nobody fights until the guest is there, however slow his machine is.</summary>
    void Invite(Fighter host, int wave = 0)
    {
        host.FightUntil(() => host.Work.CurrentWaveIndex == wave && host.Work.MyBattleUser.IsWaveActive);
        host.Work.StopAi();
        _battleId = host.Work.BattleId;
        host.FightUntil(() => _hasComeIn);
    }

    /// <summary>The host lets the guest in, but never gets as far as the first wave.</summary>
    LongLoading InviteWhileLoading(Fighter host)
    {
        var loading = new LongLoading();
        host.Controller.AssetHelper = loading;
        host.FightUntil(() => loading.HasBegun);
        _battleId = host.Work.BattleId;
        host.FightUntil(() => _isWaitingForWave);
        return loading;
    }

    sealed class LongLoading : NothingToLoad
    {
        public bool HasBegun { get; private set; }
        public bool IsOver { get; set; }

        public override async Routine PreDownload(StartBattleResult startBattleResult)
        {
            for (HasBegun = true; !IsOver; await Wait.Frame)
            {
                var isDone = false;
                BattleWork.ApplyAllCommand(() => isDone = true);
                await Wait.Until(() => isDone);
            }
        }
    }

    [Theory]
    [InlineData(Main, BattleProgressState.BATTLE_READY, false)]
    [InlineData(Main, BattleProgressState.BATTLE, false)]
    [InlineData(Main, BattleProgressState.WAVE_ENEMY_DEAD, false)]
    [InlineData(Main, BattleProgressState.CLEAR_WAVE, false)]
    [InlineData(Main, BattleProgressState.START_WAVE, false)]
    [InlineData(Main, BattleProgressState.WAVE_ENEMY_DEAD, true)]
    [InlineData(Hunt, BattleProgressState.BATTLE_READY, false)]
    [InlineData(Hunt, BattleProgressState.BATTLE, false)]
    [InlineData(Hunt, BattleProgressState.CLEAR_WAVE, false)]
    public async Task TheOtherLeadsOnAndTheHostIsPaidLater(string questId, BattleProgressState state, bool inTheLastWave)
    {
        Choose(questId);
        await Together(
            host =>
            {
                // Only guests are ever in that state.
                if (state == BattleProgressState.BATTLE_READY)
                    InviteWhileLoading(host);
                else
                {
                    Invite(host);
                    host.FightUntil(() => host.Work.BattleProgressState == state && (!inTheLastWave || host.Work.IsLastWave()));
                }
            },
            Win
        );
        using var back = Back("host");
        Win(back);
    }

    [Fact]
    public Task AHostWhoLoadsLongerThanTheRoomIsPatientLeadsOn()
    {
        _server.Rooms.HostPatience = TimeSpan.FromSeconds(8);
        return Together(
            host =>
            {
                // So often that a busy machine can't silence him for all that time.
                host.Controller.LongestSilence = _server.Rooms.HostPatience / 16;
                var loading = InviteWhileLoading(host);
                var start = Stopwatch.GetTimestamp();
                host.FightUntil(() => Stopwatch.GetElapsedTime(start) > 1.5 * _server.Rooms.HostPatience);
                loading.IsOver = true;
                Win(host);
                Assert.True(host.Work.IsHost);
            },
            Win
        );
    }

    public enum Mishap
    {
        Stalls,
        IsMinimised,
        LosesHisLineBriefly,
        IsCutOff,
        IsKilled,

        /// <summary>His line carries nothing any more, and neither side is told.</summary>
        GoesOutOfReach,
    }

    /// <summary>Every mishap to the host and to a guest, and every phase to both. All combinations with MISHAPS=all, which takes minutes.</summary>
    public static IEnumerable<object[]> Mishaps() =>
        from isHost in (bool[])[true, false]
        from mishap in Enum.GetValues<Mishap>()
        from phase in Enum.GetValues<Phase>()
        where
            Environment.GetEnvironmentVariable("MISHAPS") == "all"
            || (int)phase == ((int)mishap + (isHost ? 0 : 2)) % Enum.GetValues<Phase>().Length
        select new object[] { isHost, mishap, phase };

    public enum Phase
    {
        Fight,
        WaveBeaten,
        BetweenWaves,
        WaveStart,
        LastWaveBeaten,

        /// <summary>Everybody of his is down, and he has just paid to get up.</summary>
        Paid,
    }

    static bool IsIn(Phase phase, BaseBattleWork work) =>
        work.BattleProgressState switch
        {
            BattleProgressState.BATTLE => phase == Phase.Fight
                && work.GetMyActiveBattleCharacter().ActionState == BattleActionState.CHAIN_SKILL,
            BattleProgressState.WAVE_ENEMY_DEAD => phase == (work.IsLastWave() ? Phase.LastWaveBeaten : Phase.WaveBeaten),
            BattleProgressState.CLEAR_WAVE => phase == Phase.BetweenWaves,
            BattleProgressState.START_WAVE => phase == Phase.WaveStart,
            _ => false,
        };

    [Theory]
    [MemberData(nameof(Mishaps))]
    public async Task WhateverBefallsOneOfThemTheyAgreeAndBothArePaid(bool isHost, Mishap mishap, Phase phase)
    {
        Choose(Short);
        _unlucky = isHost ? "host" : "guest";
        var ledgers = new Ledger[2];
        var isPaid = false;
        await Together(
            host =>
            {
                ledgers[0] = new(host.Work);
                Invite(host);
                Fight(host, isHost);
            },
            guest =>
            {
                ledgers[1] = new(guest.Work);
                Fight(guest, !isHost);
            }
        );
        Assert.Null(Ledger.Disagreement(ledgers));
        if (!isPaid)
        {
            using var back = Back(_unlucky);
            Win(back);
        }
        Assert.Equal(phase == Phase.Paid ? 1 : 0, PricesPaid(_unlucky, isHost ? "guest" : "host"));

        void Fight(Fighter fighter, bool isUnlucky)
        {
            if (isUnlucky)
            {
                if (phase == Phase.Paid)
                    FallAndPay(fighter);
                else
                    fighter.FightUntil(() => IsIn(phase, fighter.Work));
                Suffer(mishap);
                while (mishap != Mishap.IsKilled && !fighter.IsOver)
                    fighter.Turn();
                // A line that stays dead ends his battle with a message, unless he needed it no more.
                if (mishap == Mishap.IsKilled || mishap == Mishap.IsCutOff && fighter.Outcome == Fighter.CutOff)
                    return;
                isPaid = true;
            }
            Win(fighter);
        }
    }

    void FallAndPay(Fighter fighter)
    {
        fighter.Show.Continues = 1;
        fighter.FightUntil(() => fighter.Work.BattleProgressState == BattleProgressState.BATTLE);
        foreach (var character in fighter.Work.MyBattleUser.BattleCharacters)
            fighter.Work.BattleCommandManager.SendMyCharacterDeadEvent(character.Id, null, null, null);
        fighter.FightUntil(() => _server.Api.Between(store => store.Peek<Battle>(_battleId)!.Now.Continues.Count > 0));
    }

    /// <summary>How often one of two has paid for getting up: else they have begun with the same and won the same.</summary>
    int PricesPaid(string unlucky, string other) => (Stones(other) - Stones(unlucky)) / 5;

    int Stones(string name)
    {
        using var game = new UnseenGame(_server, Path.Combine(_folder, name));
        return ServiceContainer.WorkManager.UserStoneDataManager.GetCurrentStone(StonePointType.ALL);
    }

    void Suffer(Mishap mishap)
    {
        switch (mishap)
        {
            case Mishap.Stalls:
                Thread.Sleep(Absence);
                break;
            case Mishap.IsMinimised:
                Screen.ChangePause(true);
                Thread.Sleep(Absence);
                Screen.ChangePause(false);
                break;
            case Mishap.GoesOutOfReach:
                _cable!.Mute();
                break;
            default:
                _cable!.Cut(stays: mishap != Mishap.LosesHisLineBriefly);
                break;
        }
    }

    [Fact]
    public async Task WhoIsLateFightsTheSameBattleForTheSamePay()
    {
        var ledgers = new Ledger[2];
        await Together(
            host =>
            {
                ledgers[0] = new(host.Work);
                Invite(host, wave: 1);
                Win(host);
            },
            guest =>
            {
                ledgers[1] = new(guest.Work);
                Assert.Equal(1, guest.Work.CurrentWaveIndex);
                Win(guest);
                Assert.Equal(0, guest.Work.BattleData.ParticipationIndex);
            }
        );
        Assert.Null(Ledger.Disagreement(ledgers));
    }

    /// <summary>As when all have fallen and nobody pays.</summary>
    [Fact]
    public async Task WhoGivesUpTogetherWithAnotherHearsOfNoFailure()
    {
        var ready = 0;
        var outcomes = new string[2];
        await Together(
            host =>
            {
                Invite(host);
                outcomes[0] = GiveUp(host);
            },
            guest => outcomes[1] = GiveUp(guest)
        );
        Assert.Equal(["lost", "lost"], outcomes);

        string GiveUp(Fighter fighter)
        {
            Interlocked.Increment(ref ready);
            fighter.FightUntil(() => Volatile.Read(ref ready) == 2);
            fighter.Controller.Run(fighter.Controller.RetireBattle());
            fighter.FightToItsEnd();
            for (var i = 0; i < Clock.Rate; i++)
                fighter.Turn();
            return fighter.Outcome;
        }
    }

    [Theory]
    [InlineData(Main)]
    [InlineData(Hunt)]
    public async Task FourWhoComeAtOnceAgreeAndAllArePaid(string questId)
    {
        Choose(questId);
        using var start = new Barrier(Battle.MostPlayers);
        var ledgers = await Task.WhenAll(
            Enumerable
                .Range(0, Battle.MostPlayers)
                .Select(member => Task.Factory.StartNew(() => Fight($"member {member}"), TaskCreationOptions.LongRunning))
        );
        Assert.Null(Ledger.Disagreement(ledgers));

        Ledger Fight(string name)
        {
            using var fighter = Ready(name);
            Assert.True(start.SignalAndWait(Patience), "Somebody never got ready.");
            fighter.Begin(_quest, alone: false);
            fighter.FightUntil(() => fighter.Work.BattleData != null);
            // A hunt lets nobody in once it has begun.
            Assert.True(start.SignalAndWait(Patience), "Somebody never found the battle.");
            Interlocked.CompareExchange(ref _battleId, fighter.Work.BattleId, null);
            var ledger = new Ledger(fighter.Work);
            Win(fighter);
            return ledger;
        }
    }

    [Fact]
    public void WhoCannotReachTheRoomIsNotSentBackToIt()
    {
        _unlucky = "host";
        using var host = Ready(_unlucky);
        _cable!.Cut(stays: true);
        host.Begin(_quest, alone: false);
        Assert.Equal("failed: network.not_reachable", host.FightToItsEnd());
    }

    [Fact]
    public Task WhoComesBackFightsOn()
    {
        var isBack = false;
        return Together(
            host =>
            {
                Invite(host);
                host.FightUntil(() =>
                {
                    host.Work.StopAi();
                    return Volatile.Read(ref isBack);
                });
                host.Work.StartAi();
                Win(host);
            },
            static _ => { },
            back =>
            {
                back.FightUntil(() => back.Controller.IsCompleteStartup);
                Volatile.Write(ref isBack, true);
                Win(back);
            }
        );
    }

    [Fact]
    public Task WhoCanNoLongerActDropsOutOfTheSpecialSkillThatAnotherBegan()
    {
        var hasBegun = false;
        var isAlone = false;
        return Together(
            host =>
            {
                Invite(host);
                host.FightUntil(() => Volatile.Read(ref hasBegun));
                JoinAndFreeze(host);
                host.FightUntil(() => Volatile.Read(ref isAlone));
            },
            guest =>
            {
                guest.Work.StopAi();
                JoinAndFreeze(guest);
                Volatile.Write(ref hasBegun, true);
                guest.FightUntil(() => guest.Work.PlayerParty.CrossWaitCount == 1);
                Volatile.Write(ref isAlone, true);
            }
        );

        // As each machine has it from the commands of both.
        static void JoinAndFreeze(Fighter fighter)
        {
            var party = fighter.Work.PlayerParty;
            var host = party.GetBattleUser(fighter.Work.HostUserId!)!.ActiveBattleCharacter;
            var guest = party.BattleUsers.First(user => !user.IsNpc && user != host.BattleUser).ActiveBattleCharacter;
            party.AddCrossWait(guest, isChild: false);
            party.AddCrossWait(host, isChild: true);
            Arena.Give(host, SkillEffectType.FROZEN);
        }
    }

    /// <summary>The stored state knows of somebody who was about to strike with the others.</summary>
    [Fact]
    public async Task WhoComesBackAloneWaitsForNobody()
    {
        var isStored = false;
        await Together(
            host =>
            {
                Invite(host);
                var party = host.Work.PlayerParty;
                var guest = party.BattleUsers.First(user => !user.IsNpc && !user.IsMyUser);
                party.AddCrossWait(guest.ActiveBattleCharacter, isChild: false);
                party.AddCrossWait(party.BattleUsers.First(static user => user.IsHelper).ActiveBattleCharacter, isChild: true);
                host.Work.UpdateSnapshot(
                    host.Work.BattleId,
                    party,
                    host.Work.GetBattleSnapshotDto(false),
                    () => Volatile.Write(ref isStored, true),
                    isNotError: false
                );
                host.FightUntil(() => Volatile.Read(ref isStored));
            },
            guest => guest.FightUntil(() => Volatile.Read(ref isStored))
        );
        using var back = Back("host");
        back.FightUntil(() => back.Controller.IsCompleteStartup && back.Work.MyBattleUser.IsWaveActive);
        Assert.Equal(0, back.Work.PlayerParty.CrossWaitCount);
        Win(back);
    }

    [Fact]
    public Task AHostWhoIsAboutToPauseHandsOver()
    {
        var isHandedOver = false;
        var isNearTheEnd = false;
        return Together(
            host =>
            {
                Invite(host);
                host.Work.BattleCommandManager.OnPreCloseForPause!();
                host.FightUntil(() => !host.Work.IsHost);
                Volatile.Write(ref isHandedOver, true);
                while (!host.IsOver)
                {
                    host.Turn();
                    // Who is paid first leaves, and then he leads again.
                    Assert.True(!host.Work.IsHost || Volatile.Read(ref isNearTheEnd), "He leads again.");
                }
                Win(host);
            },
            guest =>
            {
                guest.FightUntil(() =>
                {
                    guest.Work.StopAi();
                    return Volatile.Read(ref isHandedOver);
                });
                guest.Work.StartAi();
                guest.FightUntil(guest.Work.IsLastWave);
                Volatile.Write(ref isNearTheEnd, true);
                Win(guest);
            }
        );
    }

    [Fact]
    public async Task NobodyWaitsForAMinimisedHost()
    {
        var isWon = false;
        var isPaid = false;
        await Together(
            host =>
            {
                Invite(host);
                Screen.ChangePause(true);
                Assert.True(SpinWait.SpinUntil(() => Volatile.Read(ref isWon), 2 * Patience), "The guest could not go on.");
                Screen.ChangePause(false);
                host.FightToItsEnd();
                // The room keeps his place for some seconds only; after them he has to come back anew.
                if (isPaid = host.IsWon)
                    Win(host);
                else
                    Assert.Equal(Fighter.CutOff, host.Outcome);
            },
            guest =>
            {
                Win(guest);
                Volatile.Write(ref isWon, true);
            }
        );
        if (isPaid)
            return;
        using var back = Back("host");
        Win(back);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task AGuestWhoNeverEndsLoadingHoldsNobodyUpAndIsPaidLater(bool isClosed)
    {
        Choose(Short);
        var host = Task.Factory.StartNew(
            () =>
            {
                using var fighter = Ready("host");
                fighter.Begin(_quest, alone: false);
                fighter.FightUntil(() => fighter.Work.BattleData != null);
                Invite(fighter);
                fighter.Work.StartAi();
                Win(fighter);
            },
            TaskCreationOptions.LongRunning
        );
        using (var guest = Ready("guest"))
        {
            Assert.True(SpinWait.SpinUntil(() => _battleId != null, Patience), "The host never began.");
            guest.Begin(_quest, alone: false, _battleId);
            var loading = new LongLoading();
            guest.Controller.AssetHelper = loading;
            guest.FightUntil(() => loading.HasBegun);
            _hasComeIn = true;
            while (!isClosed && !host.IsCompleted)
                guest.Turn();
        }
        await host;
        using var back = Back("guest");
        Win(back);
    }

    [Fact]
    public void WhoFindsTheRoomEmptyLeads()
    {
        using (var host = Ready("host"))
        {
            host.Begin(_quest, alone: false);
            host.FightUntil(() => host.Work.BattleData != null);
            _battleId = host.Work.BattleId;
        }
        using (var guest = Ready("guest"))
        {
            guest.Begin(_quest, alone: false, _battleId);
            guest.FightUntil(() => guest.Work.CurrentWaveIndex == 1 && guest.Work.BattleProgressState == BattleProgressState.BATTLE);
        }
        foreach (var name in new[] { "host", "guest" })
        {
            using var back = Back(name);
            Win(back);
        }
    }
}

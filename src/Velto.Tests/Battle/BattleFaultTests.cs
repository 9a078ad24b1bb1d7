/*
 * Plays battles against a GameServer started for each test, while a Mischief object makes chosen
 * service calls fail. A test begins a quest with a Fighter, turns frames until some condition
 * holds, brings in its fault, and then lets the fight run to its end. Afterwards it compares the
 * outcome, the notices shown, the stamina paid and, through AssertClears, the player's record of
 * cleared quests. The order matters: a fault is armed before the call it should hit, and Recover
 * comes before anything that has to succeed again.
 */
using Velto.Server;
using Velto.Workshop;

namespace Velto.Tests;

/// <summary>Whatever goes wrong in a battle, nothing freezes, members agree, and each is paid once.</summary>
public sealed class BattleFaultTests : IDisposable
{
    const string Quest = "quest-main-1-2";
    readonly Mischief _mischief = new();
    readonly GameServer _server;
    readonly string _folder = Directory.CreateTempSubdirectory("velto-faults-").FullName;

    /// <summary>
    /// xUnit builds a new instance for each test case, so server, folder and faults are not shared
    /// between cases. The server gets the same Mischief that tests arm later, which is how a Begin
    /// in a test reaches the server's calls. Both seeds are fixed so that a failure can be
    /// repeated.
    /// </summary>
    public BattleFaultTests()
    {
        _server = GameServer.Start(new() { Seed = 1, Mischief = _mischief });
        BattleStart.OpenAllDoors(_server.Api.Data);
        GameRandom.Seed(1);
    }

    public void Dispose()
    {
        _server.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    QuestMasterResponseData Row(string id = Quest) => _server.Api.Data.Get<QuestMasterResponseData>(id);

    /// <summary>
    /// Compares both values at once: the total clears of Quest, where a player without an entry for
    /// it counts as 0, and the open battle, which must be null. A battle that was paid but left
    /// open therefore fails as well.
    /// </summary>
    static void AssertClears(Fighter fighter, int times) =>
        fighter.Change(
            (player, _) =>
                Assert.Equal(
                    (times, null),
                    (player.Quests.Find(static quest => quest.quest_id == Quest)?.clear_count.total ?? 0, player.Battle.battle_id)
                )
        );

    [Fact]
    public void MembersAgreeHoweverLongTheirViewsTake()
    {
        // Single also fails when Fight gives back more or fewer than one fight. The unequal pauses
        // keep the three members from finishing their views at the same moment.
        var fight = new Skirmish(_server, Row("quest-main-1-9"), members: 3) { Pauses = [1, 0, 3] }
            .Fight()
            .Single();
        Assert.Equal(("won", null), (fight.Outcome, fight.Quarrel));
    }

    /// <summary>
    /// The fault is armed before the fight begins, so it may strike anywhere from the first
    /// question about an open battle to the final result. In each case the fight ends as CutOff
    /// with exactly one notice. After Recover the same fighter begins the same quest again and
    /// wins.
    /// </summary>
    [Theory]
    [InlineData(Mischief.Fate.Die, "user.getBattle")]
    [InlineData(Mischief.Fate.Die, "battle.start")]
    [InlineData(Mischief.Fate.Lose, "battle.start")]
    [InlineData(Mischief.Fate.Die, "battle.getInfo")]
    [InlineData(Mischief.Fate.Die, "battle.waveComplete")]
    [InlineData(Mischief.Fate.Lose, "battle.waveComplete")]
    [InlineData(Mischief.Fate.Die, "battle.result")]
    public void WhenTheServicesDieHeIsToldAndFindsHisBattleAgain(Mischief.Fate fate, string call)
    {
        using var fighter = new Fighter(_server, _folder);
        _mischief.Begin(fate, call);
        fighter.Begin(Row(), alone: true);
        Assert.Equal(Fighter.CutOff, fighter.FightToItsEnd());
        Assert.Equal([I18nHelper.Get("BATTLE_API_ERROR")], fighter.Show.Notices);
        // Lets the way back finish first, so that the second Begin does not start while the first
        // battle is still being left.
        fighter.Engine.TurnUntil(() => fighter.Show.IsOver, "the way back");

        _mischief.Recover();
        fighter.Begin(Row(), alone: true);
        Assert.Equal("won", fighter.FightToItsEnd());
        // One clear for both attempts together. This matters most for battle.result, where the
        // first attempt had already been fought through when the call failed.
        AssertClears(fighter, 1);
    }

    static readonly string[] CallsOfAStart =
    [
        "friend.listFriend",
        "chat.listAll",
        "guild.getMine",
        "chat.generateToken",
        "user.getBattle",
        "battle.start",
        "battle.getInfo",
        "battle.getSnapshot",
    ];

    /// <summary>
    /// Crosses three fates with the eight calls above, which makes 24 cases. A call added to the
    /// list is tested with each fate without further work.
    /// </summary>
    public static IEnumerable<object[]> FailuresOfAStart() =>
        from fate in (Mischief.Fate[])[Mischief.Fate.Die, Mischief.Fate.Lose, Mischief.Fate.Refuse]
        from call in CallsOfAStart
        select new object[] { fate, call };

    [Theory]
    [MemberData(nameof(FailuresOfAStart))]
    public void ACallThatFailsOnceKeepsNobodyFromASharedBattle(Mischief.Fate fate, string call)
    {
        using var fighter = new Fighter(_server, _folder);
        // Read before the fault is armed, so that the price can be measured over the failed and
        // the repeated call together.
        var before = Stamina();
        _mischief.Begin(fate, call, "common.errors");
        fighter.Begin(Row(), alone: false);
        // Recover must wait until the fault has struck. Lifted earlier, it might never meet its
        // call, and the case would pass without testing anything.
        fighter.FightUntil(() => _mischief.HasStruck);
        _mischief.Recover();
        fighter.FightUntil(() => fighter.Controller.IsCompleteStartup);
        Assert.Empty(fighter.Show.Notices);
        // The price is taken exactly once: a start that is asked for again after a lost answer
        // must not charge the player twice.
        Assert.Equal(before - Row().stamina, Stamina());

        int Stamina()
        {
            var stamina = 0;
            // The callback hands the value out through the captured local, as Change is given no
            // result to return here.
            BattleStart.Change(_server, (player, _) => stamina = player.Point("stamina").current);
            return stamina;
        }
    }

    [Fact]
    public void NonsenseFromAnotherMemberStopsNobody()
    {
        using var fighter = new Fighter(_server);
        fighter.Begin(Row(), alone: true);
        fighter.FightUntil(() => fighter.Controller.IsCompleteStartup);
        // Real ids, taken once the battle stands. The records further down use them so that the
        // character can be found and just the gear, skill or index is wrong.
        var hero = fighter.Work.GetMyActiveBattleCharacter().Id;
        var enemy = fighter.Work.CurrentEnemyParty.GetActiveBattleCharacters()[0].Id;
        // Of every kind one that is empty and one that names nobody, with all numbers out of range.
        var kinds = typeof(ICommandData)
            .Assembly.GetTypes()
            .Where(static type => type.IsClass && type.IsAssignableTo(typeof(ICommandData)));
        // Kinds are found by reflection, so a new command class is covered without being listed
        // here. Each gets two records: null texts with -7, then "nobody" with 99.
        foreach (var kind in kinds.Where(static kind => kind != typeof(EmptyCommandData)))
        foreach (var (text, number) in new (string?, int)[] { (null, -7), ("nobody", 99) })
            Receive(Filled(kind, text, number));
        Receive(new ChainSkillCommandData { ExecuteCharacterId = hero, Gear = 99 });
        Receive(new ChargeSkillCommandData { ExecuteCharacterId = hero, PassiveSkillId = "no such skill" });
        Receive(new EnemySkillCommandData { ExecuteCharacterId = enemy, ExecuteSkillIndex = 99 });
        Receive(new HuntContinueCommandData());

        Assert.Equal("won", fighter.FightToItsEnd());
        AssertClears(fighter, 1);

        // Puts the record straight into the queue of the static manager, as if it had come from
        // elsewhere. The instance has to exist, so this may be called only after startup.
        static void Receive(ICommandData record) => BattleLocalCommandManager.Instance!.EnqueueCommand(record);

        // Fills writable string and int properties and leaves the others as the constructor made
        // them. A command class needs a public constructor without parameters, or CreateInstance
        // throws.
        static ICommandData Filled(Type kind, string? text, int number)
        {
            var record = (ICommandData)Activator.CreateInstance(kind)!;
            foreach (var member in kind.GetProperties().Where(static member => member.CanWrite))
                if (member.PropertyType == typeof(string))
                    member.SetValue(record, text);
                else if (member.PropertyType == typeof(int))
                    member.SetValue(record, number);
            return record;
        }
    }

    /// <summary>
    /// Two ways to leave: right after startup, or once the server holds the battle as won. Coming
    /// back must give a fresh battle in the first case and the old one in the second, with one
    /// clear in both.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ABattleLeftOvernightLocksNobodyOutAndAWonOneStillPays(bool isWon)
    {
        string battleId;
        using (var fighter = new Fighter(_server, _folder))
        {
            fighter.Begin(Row(), alone: true);
            // The check for null comes first because polling starts before there is a battle whose
            // id could be looked up.
            fighter.FightUntil(() =>
                isWon ? fighter.Work.BattleData != null && IsWonOnServer(fighter.Work.BattleId) : fighter.Controller.IsCompleteStartup
            );
            battleId = fighter.Work.BattleId;
        }
        _server.Api.Between(store =>
        {
            // Tidying takes the time as an argument, so seven hours, or 25,200,000 milliseconds,
            // pass without waiting and without moving the server's own clock.
            BattleCalls.Tidy(store, _server.Api.Now + (long)TimeSpan.FromHours(7).TotalMilliseconds);
            return true;
        });
        using (var fighter = new Fighter(_server, _folder))
        {
            fighter.Begin(Row(), alone: true);
            Assert.Equal("won", fighter.FightToItsEnd());
            // With isWon true the ids must match, as the won battle is taken up again. With false
            // they must differ, as the abandoned one no longer holds the player.
            Assert.Equal(isWon, fighter.Work.BattleId == battleId);
            AssertClears(fighter, 1);
            // The question of the title screen may have been asked before the battle went.
            var isRetired = false;
            // Giving up a battle that is already settled or gone must still report success,
            // otherwise TurnUntil does not come to its end.
            fighter.Work.Retire(battleId, done => isRetired = done);
            fighter.Engine.TurnUntil(() => isRetired, "giving up");
        }

        bool IsWonOnServer(string id) => _server.Api.Between(store => store.Peek<Battle>(id)!.IsWon);
    }

    [Fact]
    public void AViewThatFailsInABlowOrAtAWavesEndStopsNobody()
    {
        using var fighter = new Fighter(_server);
        fighter.Begin(Row(), alone: true);
        fighter.FightUntil(() => fighter.Controller.IsCompleteStartup);
        var shown = fighter.Controller.VMHelper;
        // Subscribed after startup, so the battle begins undisturbed. From then on each added
        // chain skill throws inside the notification, and so does each change to WAVE_RESULT
        // below.
        shown.SkillResultVM.ChainSkillInfos.Added.Subscribe(static _ => throw new InvalidOperationException("no such clip"));
        shown
            .WaveVM.BattleStateProperty.Where(static state => state == BattleState.WAVE_RESULT)
            .Subscribe(static _ => throw new InvalidOperationException("no such effect"));
        Assert.Equal("won", fighter.FightToItsEnd());
        AssertClears(fighter, 1);
    }

    [Fact]
    public void WhoHasGivenUpIsNoMemberAnyMore()
    {
        using var host = new ApiClient(_server, "host").Login();
        using var guest = new ApiClient(_server, "guest").Login();
        var id = host.Batch(new BattleStartRequestDto(Quest, "open", "", 0)).battleStart.battle_id;
        string Join() => guest.Batch(new BattleStartByIdRequestDto(Quest, id, "", "normal", 0)).battleStartById.response_type;
        Assert.Equal("success", Join());
        // The guest leaves between two identical Join calls, so the change from "success" to "end"
        // can come from nothing but his retiring.
        guest.Batch(new BattleRetireRequestDto(id, 0, 0, false, 0, 0, 0));

        Assert.Equal("end", Join());
        var guestId = guest.UserId;
        // A newly made BattleRooms has not seen the guest come or go and must find out from the
        // server's data. He is even the one candidate offered to Present, and still must not be
        // chosen.
        var rooms = new BattleRooms(_server.Api);
        Assert.False(rooms.MayJoin(id, guestId));
        Assert.NotEqual(guestId, rooms.Present(id, [guestId], isHostMissed: false));
    }

    [Fact]
    public void WhoIsHelpedUpWhileHeIsAskedFightsOn()
    {
        using var fighter = new Fighter(_server);
        fighter.Begin(Row(), alone: true);
        fighter.FightUntil(() => fighter.Controller.IsCompleteStartup);
        var me = fighter.Work.MyBattleUser;
        var helper = fighter.Controller.VMHelper;
        me.AllDeath();
        // Waits until the question is on screen, because the revival has to arrive while it is
        // open.
        fighter.FightUntil(() => fighter.Show.Questions == 1);

        var risen = me.ActiveBattleCharacter;
        risen.Revive(risen.Param.Hp);
        // Revive changes the rules' character. The view models are told separately, through a
        // result that carries the new HP.
        helper.UpdateBattleCharaVMAfterSkillResult(
            risen,
            new SkillResult { SkillEffectType = SkillEffectType.REVIVE, ConversionHp = risen.Hp }
        );
        // Two seconds of frames give a wrongly kept defeat the time to end the battle before the
        // state is checked.
        for (var frame = 0; frame < 2 * Clock.Rate; frame++)
            fighter.Turn();
        Assert.Equal(
            ("fighting", BattleState.WAVE_BATTLE, false),
            (fighter.Outcome, helper.WaveVM.BattleState, helper.MyBattleUserVM!.IsAllCharacterDead)
        );
    }
}

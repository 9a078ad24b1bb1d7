/*
 * Runs complete battles through a Fighter, the client, against a GameServer that lives as long as
 * one test. The usual course is to begin a quest, turn frames until some condition holds, disturb
 * the battle from the client's or the server's side, and then let it run to its end. What counts
 * is checked on both sides: the fighter's outcome, and the stored player, read or altered through
 * Change or the server's Between. Tests that break off a battle build two fighters one after the
 * other on the same server and folder, so that the second finds what the first left behind.
 */
using R3;
using Velto.Server;
using Velto.Workshop;

namespace Velto.Tests;

/// <summary>Whole battles against the real services.</summary>
public sealed class BattleCourseTests : IDisposable
{
    const string Quest = "quest-main-1-2";
    /// <summary>
    /// xUnit builds a new instance of the class for each test case, so battles, payments and
    /// changed master data don't leak from one case into the next. Within a case, all fighters
    /// share this one server.
    /// </summary>
    readonly GameServer _server = GameServer.Start(new() { Seed = 1 });
    /// <summary>
    /// Matters only to the tests that hand it to Fighter. Two fighters built on it in turn stand
    /// for one player who closes the game and opens it again.
    /// </summary>
    readonly string _folder = Directory.CreateTempSubdirectory("velto-battle-").FullName;

    public BattleCourseTests() => BattleStart.OpenAllDoors(_server.Api.Data);

    /// <summary>
    /// By now the using blocks of the tests have disposed their fighters, so no client still works
    /// on the server or in the folder when these go.
    /// </summary>
    public void Dispose()
    {
        _server.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    QuestMasterResponseData Row => _server.Api.Data.Get<QuestMasterResponseData>(Quest);

    /// <summary>
    /// The random numbers are seeded again for each fighter, before he is built. The second fighter
    /// of a test therefore starts from the same seed as the first, not from wherever the first
    /// one's battle had left the sequence.
    /// </summary>
    Fighter Fighter(string? folder = null)
    {
        GameRandom.Seed(1);
        return new(_server, folder);
    }

    /// <summary>
    /// BattleData is tested first because this is polled from the very start of a battle, when
    /// there is no data yet. The wave and the state are read only once it is there.
    /// </summary>
    static bool IsAt(Fighter fighter, int wave, BattleProgressState state) =>
        fighter.Work.BattleData != null && fighter.Work.CurrentWaveIndex == wave && fighter.Work.BattleProgressState == state;

    /// <summary>Up to the moment at which he may strike.</summary>
    static void Enter(Fighter fighter, QuestMasterResponseData quest, bool alone = true)
    {
        // Two conditions must hold together: the controller has finished its startup, and the
        // player's own user has become active in the wave. Tests that strike, kill or change
        // states directly rely on both.
        fighter.Begin(quest, alone);
        fighter.FightUntil(() => fighter.Controller.IsCompleteStartup && fighter.Work.MyBattleUser.IsWaveActive);
    }

    /// <summary>Long enough for a call that was made once too often to have failed for good.</summary>
    static void Linger(Fighter fighter)
    {
        for (var frame = 0; frame < 12 * Clock.Rate; frame++)
            fighter.Turn();
    }

    /// <summary>
    /// Checks the win on the client and then in the store. The clear count must be exactly 1, so a
    /// win that was paid twice would show as 2 and fail; for the same reason the player must not
    /// have cleared the quest before. The battle id must be gone, or he would still be held in the
    /// old battle.
    /// </summary>
    void Finish(Fighter fighter)
    {
        Assert.Equal("won", fighter.FightToItsEnd());
        fighter.Change(
            (player, _) =>
            {
                Assert.Equal(1, player.Quests.Find(static quest => quest.quest_id == Quest)!.clear_count.total);
                Assert.Null(player.Battle.battle_id);
            }
        );
    }

    [Fact]
    public void ABattleIsFoughtToItsResult()
    {
        using var fighter = Fighter();
        fighter.Begin(Row, alone: true);
        // The enemies can be reached only once the battle data has come. The handlers are hung on
        // the enemies of all waves at this point, before the fight goes on, so that no blow is
        // missed in the maximum.
        fighter.FightUntil(() => fighter.Work.BattleData != null);
        var hardest = 0;
        foreach (var enemy in fighter.Work.Stage.Waves.SelectMany(static wave => wave.EnemyParty.GetBattleCharacters(true)))
            enemy.OnDamaged += (damage, _) => hardest = Math.Max(hardest, damage);
        Finish(fighter);
        // The result must name the greatest single blow, not a sum: after blows of 40, 90 and 70
        // both sides have to say 90.
        Assert.Equal(hardest, fighter.Show.Result!.BattleResultData!.MaxDamage);
    }

    [Theory]
    [InlineData(Quest)]
    [InlineData("quest-store-3")]
    public void MostFramesOfAFightTakeNoMemory(string questId)
    {
        var quest = _server.Api.Data.Get<QuestMasterResponseData>(questId);
        using var fighter = Fighter();
        fighter.Change((player, call) => Parties.Prepare(player, call, quest));
        fighter.Begin(quest, alone: true);
        // The measuring starts in the middle of a fight, because loading and the opening of the
        // battle do other work than the frames that are meant here.
        fighter.FightUntil(() => fighter.Work.BattleData != null && fighter.Work.BattleProgressState == BattleProgressState.BATTLE);
        var free = 0;
        for (var frame = 0; frame < 400; frame++)
        {
            // The counter covers this thread alone and only ever grows, so an equal value before
            // and after means that the frame allocated nothing here. The engine is turned directly
            // instead of through the fighter, which keeps the fighter's own work out of the
            // measure.
            var before = GC.GetAllocatedBytesForCurrentThread();
            fighter.Engine.Turn();
            if (GC.GetAllocatedBytesForCurrentThread() == before)
                free++;
        }
        // At least 250 of the 400 frames must be free, which leaves up to 150 that may allocate.
        // The upper bound can't be exceeded, as free grows by at most one a frame.
        Assert.InRange(free, 250, 400);
    }

    [Theory]
    [InlineData(TutorialProgress.BATTLE0)]
    [InlineData(TutorialProgress.BATTLE1)]
    [InlineData(TutorialProgress.BATTLE2)]
    public void TheFirstDayIsWonByDoingWhatTheGuideSays(TutorialProgress lesson)
    {
        using var fighter = Fighter();
        fighter.Begin(Row, alone: true, lesson: lesson);
        Assert.Equal("won", fighter.FightToItsEnd());
        // Of the three lessons, only BATTLE2 ends with automatic play switched on, and the same
        // one is the only one that counts as a clear of the quest.
        Assert.Equal(lesson == TutorialProgress.BATTLE2, fighter.Work.MyBattleUser.IsAuto);
        // What is only told isn't his merit.
        fighter.Change((player, _) => Assert.Equal(lesson == TutorialProgress.BATTLE2, player.IsCleared(Quest)));
    }

    [Theory]
    [InlineData(TutorialProgress.BATTLE0)]
    [InlineData(TutorialProgress.BATTLE1)]
    public void WhoFallsInAStoryGetsUpForNothing(TutorialProgress lesson)
    {
        using var fighter = Fighter();
        fighter.Begin(Row, alone: true, lesson: lesson);
        fighter.FightUntil(() => fighter.Controller.IsCompleteStartup);
        var me = fighter.Work.MyBattleUser;
        // All his characters are killed by hand, and no continues are given to the fighter. That
        // he lives again must therefore come from the lesson itself, and the battle must still be
        // won afterwards.
        foreach (var character in me.BattleCharacters)
            character.Death();
        fighter.FightUntil(() => me.IsAlive);
        Assert.Equal("won", fighter.FightToItsEnd());
    }

    [Fact]
    public void TheLessonOfTheFirstIdeaTeachesAWeaponASkill()
    {
        // The quest is looked up through the tutorial's row, so the lesson is fought where the
        // master data places it, even if that row should change.
        var quest = _server.Api.Data.Get<QuestMasterResponseData>(
            _server.Api.Data.Get<TutorialMasterResponseData>(nameof(TutorialProgress.SKILL_FLASH)).quest_id
        );
        using var fighter = Fighter();
        fighter.Change(
            (player, call) =>
            {
                // Strong enough for the first of them to stand to the end.
                Parties.Prepare(player, call, quest, level: 8);
                // The lesson must still be open when the battle begins. It also gives the last
                // check its meaning: the step found there with clear set can only have been
                // written since.
                player.Tutorials.RemoveAll(static step => step.tutorial_id == nameof(TutorialProgress.SKILL_FLASH));
            }
        );
        fighter.Begin(quest, alone: true, lesson: TutorialProgress.SKILL_FLASH);
        fighter.FightUntil(() =>
            fighter.Work.BattleData != null && fighter.Work.IsLastWave() && fighter.Work.BattleProgressState == BattleProgressState.BATTLE
        );
        // Read only when the last wave is in its fighting state, as the wait above ensures.
        Assert.True(((BattleWork)fighter.Work).IsForceSkillFlash);
        // The lesson has to come as far as a full count of waiting characters before the fight is
        // played to its end, so a win that skipped this step would not pass.
        fighter.FightUntil(() => fighter.Work.PlayerParty.CrossWaitCount == VeltoConfig.INGAME_FINAL_CROSS_COUNT);
        Assert.Equal("won", fighter.FightToItsEnd());
        for (var i = 0; i < 10; i++)
            fighter.Turn();
        fighter.Change(
            (player, _) =>
            {
                // Exactly one weapon may have got a skill: none would mean that the lesson taught
                // nothing, two that it was given twice.
                Assert.Single(player.Weapons, static weapon => weapon.skill_flash is not null);
                Assert.Contains(
                    player.Tutorials,
                    static step => step is { tutorial_id: nameof(TutorialProgress.SKILL_FLASH), clear: true }
                );
            }
        );
    }

    [Theory]
    [InlineData(1, BattleProgressState.BATTLE)]
    [InlineData(0, BattleProgressState.WAVE_ENEMY_DEAD)]
    [InlineData(1, BattleProgressState.CLEAR_WAVE)]
    [InlineData(1, BattleProgressState.START_WAVE)]
    [InlineData(-1, BattleProgressState.WAVE_ENEMY_DEAD)]
    public void WhoFallsOutOfTheGameFightsOnWhereHeWas(int wave, BattleProgressState state)
    {
        // A negative wave counts from the end. For a quest of three waves, -1 becomes 2, the index
        // of the last one.
        if (wave < 0)
            wave += Row.wave.Length;
        string battleId;
        // Leaving this block disposes the fighter in mid-battle, at the chosen wave and state.
        // Nothing tells the server that he has given up.
        using (var fighter = Fighter(_folder))
        {
            fighter.Begin(Row, alone: true);
            fighter.FightUntil(() => IsAt(fighter, wave, state));
            battleId = fighter.Work.BattleId;
        }
        using (var fighter = Fighter(_folder))
        {
            fighter.Begin(Row, alone: true);
            // There are two good ways on. Normally he starts up in the battle again, but if the
            // last enemies were already dead when he left, the battle may be won without another
            // startup.
            fighter.FightUntil(() => fighter.Controller.IsCompleteStartup || fighter.IsWon);
            Assert.Equal(battleId, fighter.Work.BattleId);
            // The wave may be later than the one he left, since a beaten wave can have been stored
            // as done, but it must never be an earlier one.
            Assert.True(fighter.IsWon || fighter.Work.CurrentWaveIndex >= wave);
            Finish(fighter);
        }
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(true, true)]
    [InlineData(false, true)]
    public void WhoNeverHearsHisResultIsPaidOnceAndKeepsHisIdea(bool alone, bool hadSecondIdea)
    {
        // The first skill is the one that the weapon will already have, the second the one that he
        // has in this battle. They must differ for the choice between them to be seen.
        var ideas = _server.Api.Data.All<SkillChargeMasterResponseData>().Take(2).Select(static skill => skill.skill_charge_id).ToList();
        // The three figures that a payment moves, taken as one value so that they can be compared
        // at a stroke. A quest that he has never cleared has no entry and counts as 0.
        static (int Gold, int Exp, int Clears) Pay(Player player) =>
            (
                player.Point("gold").current,
                player.Characters.Sum(static character => character.exp),
                player.Quests.Find(static quest => quest.quest_id == Quest)?.clear_count.total ?? 0
            );
        (int Gold, int Exp, int Clears) before,
            paid;
        string battleId,
            weaponId;
        using (var fighter = Fighter(_folder))
        {
            Enter(fighter, Row, alone);
            var userId = fighter.Work.MyUserId;
            var thinker = fighter.Work.MyBattleUser.BattleCharacters[0].CharacterId;
            // The store is prepared while the battle is already running. The weapon is the one
            // that the thinker carries for attack in the current deck, and the figures are taken
            // here, before anything is paid.
            battleId = fighter.Work.BattleId;
            (before, weaponId) = _server.Api.Between(store =>
            {
                var player = store.Find<Player>(userId)!;
                var weapon = player.Weapon(player.CurrentDeck.characters.First(chair => chair.character_id == thinker).weapon.attack);
                weapon.skill_flash = new()
                {
                    skill_id = ideas[0],
                    level = 1,
                    time = new(),
                };
                // The server's copy of the party holds the second idea, or an empty list, which is
                // the case in which the weapon must keep its first skill.
                store.Find<Battle>(battleId)!.PartyOf(userId).skill_flash = hadSecondIdea
                    ? [new() { character_id = thinker, hit_skill_id = ideas[1] }]
                    : [];
                return (Pay(player), weapon.user_weapon_id);
            });
            // The client's score is told of an idea in all cases, also when the server knows of
            // none. What is paid and asked later has to follow the server's list.
            fighter.Work.BattleData.BattleMyScore!.SetSkillFlash(thinker);
            // From here on the frames are turned by hand, because the first fighter must vanish in
            // the gap between the server's payment and the client's hearing of it.
            fighter.FightUntil(() => fighter.Work.IsLastWave() && fighter.Work.CurrentEnemyParty.IsDead());
            // The server stands still during each frame, so no frame comes after it has paid.
            do
            {
                Assert.False(fighter.IsOver, fighter.Outcome);
                // Lets the calls that are under way get through to the server. The check and the
                // next frame then happen in one step inside Between: a frame is turned only if the
                // clear count is still 0, and the loop ends at the first look that finds a clear.
                fighter.Engine.WaitForTasks(1000);
                Thread.Sleep(1);
                paid = _server.Api.Between(store =>
                {
                    var pay = Pay(store.Find<Player>(userId)!);
                    if (pay.Clears == 0)
                        fighter.Engine.Turn();
                    return pay;
                });
            } while (paid.Clears == 0);
            // The server has paid, yet the client's battle isn't over. Without this the rest of
            // the test would prove nothing about an unheard result.
            Assert.True(!fighter.IsOver && paid.Gold > before.Gold && paid.Exp > before.Exp);
        }
        using (var fighter = Fighter(_folder))
        {
            // The new client must show the paid gold before any battle is begun.
            Assert.Equal(paid.Gold, ServiceContainer.WorkManager.UserPointDataManager.GetCurrentGold());
            if (hadSecondIdea)
            {
                fighter.Begin(Row, alone);
                // Waits for either outcome, so that a battle which starts without asking fails at
                // the type check below instead of running out of time.
                fighter.FightUntil(() => fighter.Show.IsOver || fighter.Controller.IsCompleteStartup);
                var question = Assert.IsType<StartBattleResult>(fighter.Show.Result?.StartBattleResultData);
                // The question must concern the weapon and the second idea of the lost result,
                // although the client that fought for them is gone.
                Assert.Equal(
                    (true, weaponId, ideas[1]),
                    (question.IsOverwriteSkillFlash, question.SkillFlashWeapon?.UserWeaponId, question.FlashSkill?.SkillId)
                );
                Assert.NotNull(question.SkillFlashCharacter);
                var isChosen = false;
                // The choice is answered by callback on a later turn. With true, the second idea
                // takes the place of the first.
                fighter.Work.OverwriteSkillFlash(weaponId, ideas[1], true, _ => isChosen = true);
                fighter.Engine.TurnUntil(() => isChosen, "the choice");
            }
            // His next battle is a new one.
            Enter(fighter, Row, alone);
            Assert.NotEqual(battleId, fighter.Work.BattleId);
            // The figures must equal those at the time of payment, so coming back has paid nothing
            // more. The weapon has ideas[1] if there was a choice, otherwise still ideas[0].
            fighter.Change(
                (player, _) =>
                    Assert.Equal((paid, ideas[hadSecondIdea ? 1 : 0]), (Pay(player), player.Weapon(weaponId).skill_flash.skill_id))
            );
        }
    }

    [Fact]
    public void AWaveThatWasStoredAsBeatenIsNotFoughtAgain()
    {
        using (var fighter = Fighter(_folder))
        {
            fighter.Begin(Row, alone: true);
            fighter.FightUntil(() => IsAt(fighter, 0, BattleProgressState.WAVE_ENEMY_DEAD));
            // Holds the battle just after the first wave's enemies have died. If commands went on
            // being carried out, the snapshot could show a later state than the one to be tested.
            fighter.Controller.StopExecuteCommandLoop();
            // As when somebody pays for going on in that moment.
            var work = fighter.Work;
            var isStored = false;
            work.UpdateSnapshot(work.BattleId, work.PlayerParty, work.GetBattleSnapshotDto(false), () => isStored = true, false);
            fighter.FightUntil(() => isStored);
        }
        using (var fighter = Fighter(_folder))
        {
            fighter.Begin(Row, alone: true);
            // News of a member who left may come before the battle itself has.
            fighter.FightUntil(() => fighter.Work.BattleId != "");
            fighter.Work.MigrationHostCheckRequest("ben");
            Finish(fighter);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ABattleThatEndedWithoutAWinLetsHimGo(bool hasFallen)
    {
        using (var fighter = Fighter(_folder))
        {
            Enter(fighter, Row);
            // Either the party falls on the client, or the server alone marks the battle as lost
            // while the client knows nothing of it. The fighter is then disposed in both cases.
            if (hasFallen)
                fighter.Work.MyBattleUser.AllDeath();
            else
                fighter.Change((player, _) => player.Battle.status = "lose");
        }
        using (var fighter = Fighter(_folder))
        {
            fighter.Begin(Row, alone: true);
            fighter.FightToItsEnd();
            // In the first case he comes back into the battle and loses it there, in the second he
            // is refused at the door. Both must leave him without an open battle and without a
            // clear, so that he can begin another.
            Assert.Equal(hasFallen ? "lost" : "refused: " + I18nHelper.Get("INGAME_BATTLE_HELP_END"), fighter.Outcome);
            fighter.Change((player, _) => Assert.Equal((null, false), (player.Battle.battle_id, player.IsCleared(Quest))));
        }
    }

    [Theory]
    [InlineData(CommandType.READY_WAVE)]
    [InlineData(CommandType.START_WAVE)]
    [InlineData(CommandType.ACTIVE_START)]
    [InlineData(CommandType.CLEAR_WAVE)]
    public void WhatComesTwiceOrTooLateChangesNothing(CommandType echoed)
    {
        using var fighter = Fighter();
        fighter.Begin(Row, alone: true);
        fighter.FightUntil(() => fighter.Work.BattleData != null);
        var work = fighter.Work;
        ICommandData? last = null;
        // Each combination of step, wave and living or dead enemies is answered with one echo. The
        // set also ends the chain: an echo that comes round through the same observable finds its
        // own moment already taken and isn't repeated.
        HashSet<(CommandType, int, bool)> moments = [];
        HashSet<int> wavesThatFoughtBack = [];
        using var echo = work.OnEnqueueCommandDataObservable.Subscribe(record =>
        {
            var type = record.GetCommandType();
            if (type == CommandType.ENEMY_SKILL)
                wavesThatFoughtBack.Add(work.CurrentWaveIndex);
            // Remembers the newest command of the echoed type. It stays in last through the
            // following steps and waves, so a START_WAVE of the first wave, for instance, is sent
            // again after later steps, when it is too late for it.
            if (type == echoed)
                last = record;
            // Once after each step of each wave.
            if (
                last is not null
                && record
                    is IReadyWaveEventData
                        or IStartWaveEventData
                        or IActiveStartEventData
                        or IEnemyDeadEventData
                        or IClearWaveEventData
                && moments.Add((type, work.CurrentWaveIndex, work.CurrentEnemyParty.IsDead()))
            )
                BattleLocalCommandManager.Instance!.EnqueueCommand(last);
        });
        fighter.FightToItsEnd();
        // The battle is already over here. The extra turns give a late echo time to do harm, and
        // only then does Finish look at the outcome and at the single clear.
        Linger(fighter);
        Finish(fighter);
        // A win alone could hide that the enemies had stopped acting after an echo. Those of the
        // last wave must have used a skill at least once.
        Assert.Contains(work.WaveCount - 1, wavesThatFoughtBack);
    }

    [Fact]
    public void WhoPaysForGoingOnIsAskedOnce()
    {
        using var fighter = Fighter();
        // One more than is needed. If he were asked a second time, that would be answered as well
        // and show up as 2 in the count, instead of ending the battle.
        fighter.Continues = 2;
        fighter.Change((player, _) => player.AddStones(1000, paid: false));
        Enter(fighter, Row);
        var me = fighter.Work.MyBattleUser;
        me.AllDeath();
        // Others go on felling enemies while the server takes his stones.
        fighter.FightUntil(() =>
        {
            fighter.Work.BattleCommandManager.SendEnemyDeadEvent("somebody", null, null, null);
            return me.IsAlive;
        });
        Assert.Equal((1, 1), (fighter.Show.Questions, me.ContinueCount));
        Finish(fighter);
    }

    [Fact]
    public void ABattleThatHasFailedStandsStill()
    {
        using var fighter = Fighter();
        Enter(fighter, Row);
        fighter.Work.TimeOutError();
        // The time is taken right after the error. Neither the clock nor his health may move
        // afterwards, however many frames are turned.
        var time = fighter.Work.GetElapsedTime();
        Linger(fighter);
        Assert.Equal((time, 1f), (fighter.Work.GetElapsedTime(), fighter.Health));
    }

    [Theory]
    [InlineData(BattleActionState.CHAIN_SKILL)]
    [InlineData(BattleActionState.DEFENSE)]
    [InlineData(BattleActionState.CROSS_WAIT_PARENT)]
    public void TheHostEndsWhatSomebodyLeftUnfinished(BattleActionState state)
    {
        using var fighter = Fighter();
        Enter(fighter, Row, alone: false);
        // With the computer's play stopped, the state that is set by hand below isn't overwritten
        // by a new decision for the other player's character.
        fighter.Work.StopAi();
        var party = fighter.Work.PlayerParty;
        var character = party.BattleUsers[1].BattleCharacters[0];
        // Through the room, and so after all that has been decided for him.
        var isQuiet = false;
        // A marker for no existing user, used only for its callback: when that comes, what was
        // sent before it has been dealt with. The character must also be idle by then, or an
        // earlier action could be mistaken for the one to be tested.
        fighter.Work.PreAction("nobody", BattleActionState.IDLE, null, () => isQuiet = true);
        fighter.FightUntil(() => isQuiet && character.ActionState == BattleActionState.IDLE);
        // Waiting for a cross is entered through the party, which keeps the count of those who
        // wait. The other states belong to the character alone.
        if (state == BattleActionState.CROSS_WAIT_PARENT)
            party.AddCrossWait(character, isChild: false);
        else
            character.ChangeBattleActionState(state);
        // Calls the handler directly, as if the room had reported that the character's player has
        // left.
        fighter.Work.BattleCommandManager.OnRoomLeaveUser!(character.BattleUser.Id);
        isQuiet = false;
        // A second marker, sent after the leaving, so the checks run only when its consequences
        // have come through the room.
        fighter.Work.PreAction("nobody", BattleActionState.IDLE, null, () => isQuiet = true);
        fighter.FightUntil(() => isQuiet);
        Assert.Equal((BattleActionState.IDLE, 0), (character.ActionState, party.CrossWaitCount));
    }

    [Fact]
    public void AnEnemyMayLookAtThePlayersBeforeItChanges()
    {
        var data = _server.Api.Data;
        data.Get<EnemyStatusChangeMasterResponseData>("change-sea").triggers[0].trigger_target = "other";
        foreach (var enemy in data.All<EnemyMasterResponseData>())
            enemy.enemy_status_change_ids = ["change-sea"];
        // The changed rows are packed before the fighter is built, so he meets them from his first
        // frame on.
        data.Pack();
        using var fighter = Fighter();
        Enter(fighter, Row);
        var change = Assert.Single(fighter.Work.CurrentEnemyParty.GetActiveBattleCharacters()[0].EnemyStatusChangeTriggerDataList!);
        // The comparison is by order as well: the trigger must look at the living players'
        // characters, just as the party lists them.
        Assert.Equal(fighter.Work.PlayerParty.GetAliveCharacters(), change.triggers[0].TargetCharacters);
    }

    [Fact]
    public void OnlyWhoDefendsHimselfHasItCounted()
    {
        using var fighter = Fighter();
        Enter(fighter, Row, alone: false);
        var score = fighter.Work.BattleData.BattleMyScore!;
        var before = score.DefenseCount;
        fighter.Work.ApplyDefense(fighter.Work.PlayerParty.BattleUsers[1].ActiveBattleCharacter);
        Assert.Equal(before, score.DefenseCount);
        // The same call for his own character must raise the count by one. Without this half, a
        // counter that never moved would pass.
        fighter.Work.ApplyDefense(fighter.Work.MyBattleUser.ActiveBattleCharacter);
        Assert.Equal(before + 1, score.DefenseCount);
    }

    // ---- the labyrinth

    Fighter InTheLabyrinth()
    {
        var quest = _server.Api.Data.Get<QuestMasterResponseData>("quest-store-1");
        var fighter = Fighter();
        fighter.Change((player, call) => Parties.Prepare(player, call, quest));
        Enter(fighter, quest);
        fighter.Work.StopAi();
        // Handed over undisposed, in mid-battle and with the computer's play stopped; the calling
        // test owns it and disposes it through its using.
        return fighter;
    }

    [Theory]
    [InlineData(50, BattleResultScoreRank.SS)]
    [InlineData(150, BattleResultScoreRank.A)]
    [InlineData(400, BattleResultScoreRank.C)]
    public void TheTimeThatABattleTookIsGraded(int seconds, BattleResultScoreRank rank)
    {
        using var fighter = InTheLabyrinth();
        var work = fighter.Work;
        Arena.SetTime(seconds);
        BattleResult? result = null;
        // The server's battle and the client's work are both moved to the last wave, index
        // WaveCount - 1, so that they agree when the clear is reported. Only then can the wave be
        // completed and the battle cleared, one in the callback of the other.
        _server.Api.Between(store => store.Find<Battle>(work.BattleId)!.Now.Wave = work.WaveCount - 1);
        work.SetCurrentWaveIndex(work.WaveCount - 1);
        work.WaveComplete(_ => work.ClearBattle(answer => result = answer));
        fighter.FightUntil(() => result is not null);
        Assert.Equal((rank, seconds), (result!.TimeRank, result.ElapsedTime / 1000));
    }

    [Fact]
    public void TheFourthChargeSkillOfARowBringsAFifthAtOnce()
    {
        using var fighter = InTheLabyrinth();
        var work = (BattleLabyrinthWork)fighter.Work;
        var character = work.MyBattleUser.BattleCharacters.First(static character => character.ChargeSkill.Length > 0);
        var connects = 0;
        using var counter = work.OnEnqueueCommandDataObservable.Subscribe(record =>
            connects += record is IChargeConnectCommandData ? 1 : 0
        );
        // The row begins empty, then three uses are entered by hand. The one that is struck
        // through the controller below is therefore the fourth.
        work.BattleData.ClearExecutedChargeSkills();
        for (var i = 0; i < 3; i++)
            work.UpdateExecutedChargeSkillSlot(character.ChargeSkill[0], character.Index);
        character.ChargeSkill[0].SetGaugeMax();
        // An id that belongs to nobody must start nothing. Only the second call may bring a
        // connect, and the turns that follow would reveal one too many.
        fighter.Controller.OnMyChargeSkill("nobody", 0);
        fighter.Controller.OnMyChargeSkill(character.Id, 0);
        Linger(fighter);
        Assert.Equal(1, connects);
    }

    [Fact]
    public void WhoeverFallsThePartyTurnsToSomebodyWhoLives()
    {
        using var fighter = InTheLabyrinth();
        var work = fighter.Work;
        // Chosen once and kept, so that all his characters are set on the same enemy before it
        // dies.
        var last = fighter.Work.CurrentEnemyParty.GetAliveCharacters().Last();
        // The computer, which plays for him, may choose anew in the same moment.
        fighter.FightUntil(() =>
        {
            work.ChangeTargetCharaAll(last.Id);
            return Array.TrueForAll(work.MyBattleUser.BattleCharacters, character => character.TargettingBattleCharacter == last);
        });
        // At this moment each of his characters aims at an enemy who is dead. After some turns all
        // must have found a living target.
        last.Death();
        Linger(fighter);
        Assert.All(work.MyBattleUser.BattleCharacters, static character => Assert.True(character.TargettingBattleCharacter!.IsAlive()));
    }
}

/*
 * Checks the rules of a battle without any view: gauges that fill with time, combos, breaks,
 * chains, targets, players who leave, snapshots and scores. Each test gets a HandmadeBattle and
 * mostly works on its characters and parties directly. Gauges and gears are worked out from the
 * battle clock when they are read, so tests set the time with Arena.SetTime or a snapshot and then
 * look. Seeds and settings are fixed within the tests, which makes exact numbers possible.
 */
using Velto.Workshop;

namespace Velto.Tests;

public class BattleModelTests : EngineTest
{
    readonly HandmadeBattle _battle;

    public BattleModelTests() => _battle = HandmadeBattle.Make();

    [Fact]
    public void SpeedMayDependOnKpAndCountingItTakesNoMemory()
    {
        var fighter = _battle.Player();
        // The buff depends on KP, while KP grows with speed, so each look at the gauge has to
        // evaluate the trigger again. That is why its cost in memory is measured.
        var hurry = Arena.Effect(SkillEffectType.SPEED_UP, x: 70);
        hurry.Triggers =
        [
            new SkillTriggerData
            {
                Type = SkillTriggerType.FEW_KP,
                Target = TriggerTarget.SELF,
                Value = 100,
            },
        ];
        fighter.Buff.AddPassiveBuffStatus(BattleBuffSource.CHARACTER_PASSIVE, EffectRange.ONE, hurry);
        Arena.Give(fighter, SkillEffectType.SPEED_UP, 20);
        Arena.Give(fighter, SkillEffectType.SPEED_DOWN, 20);
        fighter.SetKp(0);
        var kp = 0;
        // Made once outside the lambda and then changed, so that the measured code allocates
        // nothing of its own.
        var time = new BattleSnapshotTimeTicks { ElapsedTime = 0.01f };
        Assert.Equal(
            0,
            Allocated(() =>
            {
                time.ElapsedTime++;
                BattleDateTime.ApplySnapshot(time);
                kp = fighter.Kp;
            })
        );
        // A full gauge of 100 takes 17 seconds at normal speed. At 1.7 times that speed it gains
        // 10 each second, so 40 in four. SPEED_UP and SPEED_DOWN of 20 cancel out.
        Assert.Equal(40, kp); // four seconds at a speed of 170
    }

    /// <summary>The clock of whoever was out of reach has gone on meanwhile.</summary>
    [Theory]
    [InlineData(1, 2)]
    [InlineData(2, 5)]
    public void TheComboOfSeveralPlayersEndsForAllAtOnce(int players, int hits)
    {
        Place<BattleDateTime>();
        var party = new Arena(players).Players;
        party.AddComboCount(3);
        // Jumps far past the life of a combo. A single player's 3 hits are then gone and the 2 new
        // ones stand alone. With two players the old hits stay until ExpireCombo is called, so 3
        // and 2 make 5.
        BattleDateTime.ApplySnapshot(new() { ElapsedTime = 60 });
        party.AddComboCount(2);
        Assert.Equal(hits, party.ComboCount);
        party.ExpireCombo();
        Assert.Equal(0, party.ComboCount);
    }

    [Theory]
    [InlineData(BattleProgressState.BATTLE, true)]
    [InlineData(BattleProgressState.CLEAR_WAVE, false)]
    public void WhoLeavesBeforeHeIsReadyIsPlayedByTheHostAtOnce(BattleProgressState state, bool isFighting)
    {
        var user = _battle.PlayerParty.BattleUsers[1];
        // Leaves the player present but not ready for the wave. LosePlayer must then hand him to
        // the host as an active NPC, who joins the fight at once only if the wave is still being
        // fought.
        user.EndWave();
        user.Arrive();
        _battle.SetBattleProgressState(state);
        _battle.LosePlayer(user.Id);
        Assert.Equal((true, true, isFighting), (user.IsNpc, user.IsActive, user.IsWaveActive));
    }

    [Fact]
    public void AHelperWhoseSeatIsTakenNoLongerWaitsToStrike()
    {
        var party = _battle.PlayerParty;
        var helper = party.BattleUsers[2];
        helper.IsHelper = true;
        party.AddCrossWait(_battle.Player(), isChild: false);
        party.AddCrossWait(helper.ActiveBattleCharacter, isChild: true);
        // Ben gets the helper's PartyIndex and so replaces him. The helper's character has to
        // leave the waiting list too, while the one who began the wait stays on it.
        party.AddBattleUser(new BattleUser { Id = "ben", PartyIndex = helper.PartyIndex });
        Assert.Equal([_battle.Player().Id], party.CrossWaitCharacterIds);
    }

    [Fact]
    public void OneWhoCanNoLongerStrikeDoesNotKeepTheOthersFromIt()
    {
        BattleCharacter[] waiting = [_battle.Player(0), _battle.Player(1), _battle.Player(2)];
        foreach (var character in waiting)
        {
            character.SpecialAttack = Arena.Skill(SkillType.SPECIAL, Arena.Effect(SkillEffectType.DAMAGE, x: 1));
            character.IncrementSp(VeltoConfig.INGAME_MAX_SP);
            // The first character opens the joint attack, and the others join as children. All
            // have full SP, so what is left afterwards shows who took part.
            _battle.PlayerParty.AddCrossWait(character, isChild: character != waiting[0]);
        }
        Arena.Give(waiting[1], SkillEffectType.FROZEN);
        _battle
            .CommandFactoryManager.SpecialSkillCommandFactory.CreateCommand(
                new SpecialSkillCommandData { Id = "1", ExecuteCharacterId = waiting[0].Id }
            )
            .Execute(null);
        // The first and third have spent their SP. The frozen one keeps his, as he did not strike,
        // and has not held up the others.
        Assert.Equal([0, VeltoConfig.INGAME_MAX_SP, 0], waiting.Select(static character => character.Sp));
    }

    // Whoever looks often must not win less.
    [Theory]
    [InlineData(1)]
    [InlineData(60)]
    [InlineData(400)]
    public void AFullGaugeOfKpTakesSeventeenSeconds(int looksEachSecond)
    {
        var fighter = _battle.Player();
        fighter.SetKp(0);
        // Looks at the gauge up to 16.8 seconds and expects less than 100 each time. If a look
        // dropped the fraction gained since the last one, 400 looks a second would slow the gauge,
        // and it would not be full at 17.01.
        for (var look = 0; look <= 16.8 * looksEachSecond; look++)
        {
            Arena.SetTime(look / (float)looksEachSecond);
            Assert.InRange(fighter.Kp, 0, 99);
        }
        Arena.SetTime(17.01f);
        Assert.Equal(100, fighter.Kp);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(30)]
    [InlineData(60)]
    public void GatheringBringsTheSameSpAtEveryFrameRate(int looksEachSecond)
    {
        var fighter = _battle.Player();
        Arena.SetTime(1);
        fighter.SpRegenerationStart();
        for (var look = 0; look <= 10 * looksEachSecond; look++)
        {
            // Gathering starts at second 1 and lasts ten seconds, which brings 720 SP or 72 each
            // second. The value is read on each step because the reading itself must not change
            // the sum.
            Arena.SetTime(1 + look / (float)looksEachSecond);
            _ = fighter.Sp;
        }
        Assert.Equal(720, fighter.Sp);
    }

    [Theory]
    [InlineData(1, new[] { 1, 0, 3 })]
    [InlineData(5, new[] { 0, 0, 3 })]
    [InlineData(12345, new[] { 2, 3, 2 })]
    public void ASeedSaysWhomEnemiesFight(int seed, int[] players)
    {
        _battle.SetTargetting(seed);
        // The position in the array is the enemy and the number is the player he fights: with seed
        // 1 the first three enemies take players 1, 0 and 3. Players start with enemy 0 whatever
        // the seed.
        Assert.Equal(players, _battle.CurrentEnemyParty.BattleUsers.Select(static enemy => enemy.TargettingBattleUser!.PartyIndex));
        Assert.All(_battle.PlayerParty.BattleUsers, user => Assert.Equal(0, user.TargettingBattleUser!.PartyIndex));
    }

    [Fact]
    public void ABreakNeedsHitsAndTheNextOneNewHits()
    {
        var enemy = _battle.Enemy();
        enemy.BreakThreshold = 100;
        // Hits of 30 add up to 30, 60, 90 and then 120, which passes the threshold of 100. A
        // further hit during the break still answers true.
        Assert.Equal([false, false, false, true, true], Enumerable.Range(0, 5).Select(_ => enemy.IncrementBreak(30)));
        Arena.SetTime(VeltoConfig.INGAME_BREAK_TIME + 1);
        Assert.True(enemy.CheckBreakEnd());
        // Ending the break sets the count back to nothing: 90 is not enough, and 10 more make
        // exactly 100, which is.
        enemy.ExpilreBreak();
        Assert.False(enemy.IncrementBreak(90));
        Assert.True(enemy.IncrementBreak(10));
    }

    [Fact]
    public void AChainGoesThroughItsGearsAndFallsBackWhenItStops()
    {
        var fighter = _battle.Player();
        Assert.Equal(
            [1, 2, 3, 0],
            Enumerable
                .Range(1, 4)
                .Select(time =>
                {
                    // The steps are 0.9 seconds apart, close enough for the chain to go on. The
                    // fourth goes round from gear 3 to 0.
                    Arena.SetTime(time * 0.9f);
                    fighter.UpChainSkillGear();
                    return fighter.CurrentSkillGear;
                })
        );
        // One more step comes before the jump in time, so that the 0 below stands for a chain that
        // has lapsed and not for the round just completed.
        fighter.UpChainSkillGear();
        Arena.SetTime(60);
        Assert.Equal(0, fighter.CurrentSkillGear);
    }

    [Fact]
    public void BetweenWavesNobodyFightsOn()
    {
        var sent = _battle.BattleCommandManager;
        CommandType Next() => _battle.DequeueCommand()!.CommandData.GetCommandType();
        // All six are sent before the first is taken out. Between CLEAR_WAVE and START_WAVE a
        // defense comes out as EMPTY and keeps its place in the queue, while the completed skill
        // and the answer to a hunt pass. The same defense sent after START_WAVE comes through.
        sent.SendClearWaveEvent(0, 0, null, null, null!);
        sent.SendDefenseCommand(_battle.Player(), DefenseState.EXECUTE, null, null, null!);
        sent.SendActionCompleteCommand(_battle.Player().Id, CommandType.CHAIN_SKILL, null, null, null!);
        sent.SendHuntContinueCommand("ben1", null, null, null!);
        sent.SendStartWaveEvent(0, null, null, null!);
        sent.SendDefenseCommand(_battle.Player(), DefenseState.EXECUTE, null, null, null!);
        Assert.Equal(
            [
                CommandType.CLEAR_WAVE,
                CommandType.EMPTY,
                CommandType.SKILL_COMPLETE,
                CommandType.HUNT_CONTINUE,
                CommandType.START_WAVE,
                CommandType.DEFENSE,
            ],
            Enumerable.Range(0, 6).Select(_ => Next())
        );
        Assert.Null(_battle.DequeueCommand());
    }

    /// <summary>The result judges by it how fast he was.</summary>
    [Fact]
    public void WhoeverTakesABattleUpAgainFindsItsClockAsItWas()
    {
        Arena.SetTime(100);
        _battle.SyncElapsedTime(40);
        var stored = _battle.GetBattleSnapshotDto(false);
        // Wipes the elapsed time, so that the 40 seconds can only come back from the snapshot.
        _battle.SyncElapsedTime(0);
        _battle.ApplySnapshot(stored);
        Assert.Equal(40, _battle.GetElapsedTime(), 0.1f);
    }

    /// <summary>What the player has done counts for his missions, also when his game ends before the battle does.</summary>
    [Fact]
    public void WhatWasDoneInABattleIsNotForgotten()
    {
        var score = new BattleMyScore("battle");
        // Sets each property except the id to something other than its default, so one that is not
        // saved shows up. Types other than int and bool receive the text, so a property of a
        // further type needs its own branch here, or SetValue throws.
        foreach (var deed in typeof(BattleMyScore).GetProperties().Where(static deed => deed.Name != nameof(BattleMyScore.BattleId)))
            deed.SetValue(
                score,
                deed.PropertyType == typeof(int) ? 7
                    : deed.PropertyType == typeof(bool) ? true
                    : "character-aria"
            );
        score.SaveStrage();
        score.CharacterChangeCount = 0; // alone begins anew
        // The constructor reads back what was saved under the same id. Another id must find
        // nothing and start from the defaults.
        Assert.Equivalent(score, new BattleMyScore("battle"));
        Assert.Equivalent(new BattleMyScore { BattleId = "another" }, new BattleMyScore("another"));
    }

    [Fact]
    public void HuntersScoreForWhatTheyDoToOthers()
    {
        var setting = (CommonSettingMasterResponseDto)RecordFiller.Make(typeof(CommonSettingMasterResponseDto), new Random(1))!;
        // Rates are whole numbers in ten-thousandths: damage 5000 means 0.5 points for each HP,
        // and heal 2500 means 0.25. break_point, death and annihilation are plain points.
        setting.data.common.double_to_int_rate = 10_000;
        VeltoCommonSetting.UpdateData(setting);
        ServiceContainer.VeltoMasterDataManager.SaveMasterData(
            new()
            {
                hunt_score_rate = new()
                {
                    data =
                    [
                        new()
                        {
                            hunt_score_rate_id = "rates",
                            damage = 5000,
                            heal = 2500,
                            break_point = 300,
                            death = 200,
                            annihilation = 1000,
                            poison = 20_000,
                            physical_attack_up = 100,
                        },
                    ],
                },
            }
        );
        BattleCharacter me = _battle.Player(),
            other = _battle.Player(1),
            enemy = _battle.Enemy();

        // 1235 at 0.5 is 617.5, which counts as 618. A break adds 300 to that, and a miss scores
        // nothing.
        Assert.Equal(618, Score(me, enemy, new() { ConversionHp = -1235 }));
        Assert.Equal(918, Score(me, enemy, new() { ConversionHp = -1235 }, isBreak: true));
        Assert.Equal(0, Score(me, enemy, new() { ConversionHp = -1235, IsMiss = true }));
        Assert.Equal(0, Score(me, me, new() { ConversionHp = -1235 })); // he burns
        // Poison at a rate of 2 for a duration of 3 gives 6. Buffs and healing score for another
        // player's character, but not for one of his own.
        Assert.Equal(6, Score(me, enemy, Effect(SkillEffectType.POISON, 3, 0)));
        Assert.Equal(1, Score(me, other, Effect(SkillEffectType.PHYSICAL_ATTACK_UP, 10, 0.3)));
        Assert.Equal(0, Score(me, _battle.Player(0, 1), Effect(SkillEffectType.PHYSICAL_ATTACK_UP, 10, 0.3)));
        // The gauge rose from 100 to 500, and 400 at 0.25 gives 100.
        Assert.Equal(100, Score(me, other, new() { SkillEffectType = SkillEffectType.HEAL, ConversionHp = 400 }, 100, 500));
        Assert.Equal(0, Score(me, _battle.Player(0, 1), new() { SkillEffectType = SkillEffectType.HEAL, ConversionHp = 400 }, 100, 500));

        // A fall counts, by whatever it came.
        other.Hp = 0;
        Assert.Equal(200, Score(enemy, other, new() { ConversionHp = -50 }, 50, 0));
        _battle.Player(1, 1).Hp = 0;
        // With the player's second character down as well, the fall brings 200 and the loss of all
        // another 1000.
        Assert.Equal(1200, Score(enemy, other, new() { ConversionHp = -50 }, 50, 0));
        _battle.LoseBattleScore(other);
        // The two falls above brought 200 and 1200, and LoseBattleScore adds 1200 more.
        Assert.Equal(2600, other.BattleUser.BattleScore);

        SkillResult Effect(SkillEffectType type, int duration, double x) =>
            new()
            {
                SkillEffectType = type,
                AddActiveSkillBuffStatus =
                [
                    new BuffStatus
                    {
                        Effect = type,
                        Duration = duration,
                        BaseValueX = x,
                    },
                ],
            };

        // Returns what this one call added, since scores pile up from line to line. When an enemy
        // acts, the points are read from the player he hit, otherwise from the one who acted. HP
        // before and after are equal unless a case gives them.
        int Score(BattleCharacter by, BattleCharacter target, SkillResult result, int before = 2000, int after = 2000, bool isBreak = false)
        {
            result.TargetType = BattleTargetType.BATTLE_CHARACTR;
            result.TargetId = target.Id;
            var user = by.IsEnemy() ? target.BattleUser : by.BattleUser;
            var score = user.BattleScore;
            _battle.AddBattleScore(by, result, before, after, isBreak);
            return user.BattleScore - score;
        }
    }
}

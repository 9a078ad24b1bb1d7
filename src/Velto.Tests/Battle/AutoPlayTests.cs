using R3;
using Velto.Server;
using Velto.Workshop;

namespace Velto.Tests;

/// <summary>How the game fights for a player who lets it.</summary>
public sealed class AutoPlayTests : IDisposable
{
    const string WarmTea = "skill-charge-wand",
        UpYouGet = "skill-charge-wake-up";
    readonly GameServer _server = GameServer.Start(new() { Seed = 1 });

    public AutoPlayTests() => BattleStart.OpenAllDoors(_server.Api.Data);

    public void Dispose() => _server.Dispose();

    Fighter Enter(string questId)
    {
        var quest = _server.Api.Data.Get<QuestMasterResponseData>(questId);
        GameRandom.Seed(1);
        var fighter = new Fighter(_server);
        fighter.Change((player, call) => Parties.Prepare(player, call, quest));
        fighter.Begin(quest, alone: true);
        fighter.FightUntil(() => fighter.Controller.IsCompleteStartup && fighter.Work.MyBattleUser.IsWaveActive);
        return fighter;
    }

    [Theory]
    [InlineData(BattleAiType.SPEED)]
    [InlineData(BattleAiType.ATTACK)]
    [InlineData(BattleAiType.DEFENSE)]
    public void EachWayToFightWinsTheFirstFloorAndNobodyStrikesTheFallen(BattleAiType way)
    {
        using var fighter = Enter("quest-store-1");
        fighter.Work.SetBattleAiType(way);
        var fallen = new HashSet<string>();
        var felled = new HashSet<string>();
        int strokes = 0,
            wasted = 0;
        var shown = fighter.Controller.VMHelper.SkillResultVM;
        using var chains = shown.ChainSkillInfos.Added.Subscribe(chain => Look(chain.CommandResult!.SkillResults));
        using var charges = shown.ChargeSkillInfos.Added.Subscribe(charge => Look(charge.CommandResult!.SkillResults));
        while (!fighter.IsOver)
        {
            fighter.Turn();
            fallen = [.. fighter.Work.CurrentEnemyParty.GetDeadCharacters().Select(static enemy => enemy.Id)];
        }
        Assert.Equal("won", fighter.Outcome);
        Assert.NotEqual(0, strokes);
        Assert.Equal(0, wasted);

        // The blow that fells somebody is shown when he lies there already; any other on him is wasted.
        void Look(ISkillResult[] results)
        {
            strokes++;
            foreach (var id in results.Select(static result => result.TargetId).Distinct())
                if (id is not null && fallen.Contains(id) && !felled.Add(id) && fighter.Work.CurrentEnemyParty.IsAlive())
                    wasted++;
        }
    }

    [Theory]
    [InlineData("quest-main-1-8")]
    [InlineData("quest-store-1")]
    public void TheWoundedAreHealedAndTheFallenGetUp(string questId)
    {
        using var fighter = Enter(questId);
        var party = fighter.Work.MyBattleUser.BattleCharacters;
        var used = new HashSet<string>();
        using var witness = fighter.Work.OnEnqueueCommandDataObservable.Subscribe(command =>
        {
            if (command is IChargeSkillCommandData charge && fighter.Work.GetBattleCharacter(charge.ExecuteCharacterId) is { } user)
                if (user.IsPlayer())
                    used.Add(user.ChargeSkill[charge.ExecuteSkillIndex].SkillData.SkillId);
        });
        foreach (var character in party)
        {
            character.ChargeSkill = [.. new[] { WarmTea, UpYouGet }.Select(Learned)];
            character.Hp /= 2;
        }
        party[^1].Death();
        fighter.FightUntil(() => used.Count == 2);
        fighter.FightUntil(() => party[^1].IsAlive());
    }

    [Fact]
    public void InTheLabyrinthAReadySkillWaitsForNobodyWhoHasNone()
    {
        using var fighter = Enter("quest-store-1");
        TakeTheSting(fighter);
        var party = fighter.Work.MyBattleUser.BattleCharacters;
        foreach (var character in party)
            character.ChargeSkill = [];
        const int Times = 10;
        var skill = Learned("skill-charge-fire-physical", 0);
        party[0].ChargeSkill = [skill];
        var since = fighter.Frames;
        for (var time = 0; time < Times; time++)
        {
            skill.SetGaugeMax();
            fighter.FightUntil(() => !skill.IsCooldownGaugeMax());
        }
        Assert.InRange(fighter.Frames - since, 0, Times * 6 * Clock.Rate);
    }

    [Fact]
    public void InTheLabyrinthWhoeverLosesHisOpponentTurnsToTheMarkedOne()
    {
        using var fighter = Enter("quest-store-1");
        var enemies = TakeTheSting(fighter);
        var party = fighter.Work.MyBattleUser.BattleCharacters;
        fighter.FightUntil(() => fighter.Frames > 3 * Clock.Rate);
        fighter.Work.StopAi();
        fighter.Work.ChangeTargetCharaAll(enemies[2].Id);
        fighter.FightUntil(() => Array.TrueForAll(party, character => character.TargettingBattleCharacter == enemies[2]));
        fighter.Work.ChangeTargetChara(party[0], enemies[1]);
        fighter.FightUntil(() => party[0].TargettingBattleCharacter == enemies[1]);
        enemies[1].Death();
        fighter.FightUntil(() => party[0].TargettingBattleCharacter != enemies[1]);
        Assert.Equal(enemies[2], party[0].TargettingBattleCharacter);
        Assert.Equal([enemies[2]], enemies.FindAll(static enemy => enemy.IsTargetedEnemy));
    }

    /// <summary>The enemies neither strike nor fall.</summary>
    static List<BattleCharacter> TakeTheSting(Fighter fighter)
    {
        var enemies = fighter.Work.CurrentEnemyParty.GetBattleCharacters(false).ToList();
        foreach (var enemy in enemies)
        {
            enemy.Param = new ParameterData(enemy.Param) { Hp = enemy.Hp = int.MaxValue / 2 };
            enemy.EnemySkillSets = [];
        }
        return enemies;
    }

    static ChargeSkillData Learned(string skillId, int place)
    {
        var skill = new ChargeSkillData(ServiceContainer.WorkManager.WorkUtility.GetSkillDataFromMaster(skillId)) { Index = place };
        skill.SetGaugeMax();
        return skill;
    }
}

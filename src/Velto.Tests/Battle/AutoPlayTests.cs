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
    public void EachWayToFightWinsTheFirstFloor(BattleAiType way)
    {
        using var fighter = Enter("quest-store-1");
        fighter.Work.SetBattleAiType(way);
        Assert.Equal("won", fighter.FightToItsEnd());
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

    static ChargeSkillData Learned(string skillId, int place)
    {
        var skill = new ChargeSkillData(ServiceContainer.WorkManager.WorkUtility.GetSkillDataFromMaster(skillId)) { Index = place };
        skill.SetGaugeMax();
        return skill;
    }
}

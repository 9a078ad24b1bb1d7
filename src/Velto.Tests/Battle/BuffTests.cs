using Velto.Workshop;

namespace Velto.Tests;

public class BuffTests : EngineTest
{
    const SkillEffectType Up = SkillEffectType.PHYSICAL_ATTACK_UP,
        Down = SkillEffectType.PHYSICAL_ATTACK_DOWN;
    readonly Arena _arena;
    BattleCharacter Hero => _arena.Hero;
    BattleBuff Buff => Hero.Buff;

    public BuffTests()
    {
        Place<BattleDateTime>();
        Arena.SetTime(100);
        _arena = new();
    }

    [Fact]
    public void TheStrongerOfAKindStays()
    {
        Arena.Give(Hero, Up, 0.3, id: "first");
        Arena.Give(Hero, Up, 0.2, id: "weaker");
        Assert.Equal("first", Buff.GetActiveBuffStatus(Up, EffectRange.ONE)!.Id);
        Arena.Give(Hero, Up, 0.3, id: "newer");
        Assert.Equal("newer", Buff.GetActiveBuffStatus(Up, EffectRange.ONE)!.Id);
        Assert.False(Buff.DeleteActiveBuff("first")); // gone already, and nobody complains
        Assert.False(Buff.DeleteActiveBuff("unheard"));
        Assert.Contains("buff id is not found", TakeError());
        Assert.True(Buff.DeleteActiveBuff("newer"));
        Assert.False(Buff.IsContainEffectType(Up));
    }

    [Theory]
    [InlineData(Up, 0.6, 0, 1.0, 0)]
    [InlineData(Down, 0.4, 0, 0.5, 0)]
    [InlineData(SkillEffectType.SPEED_UP, 60, 0, 100, 0)]
    [InlineData(SkillEffectType.SPEED_DOWN, 40, 0, 50, 0)]
    [InlineData(SkillEffectType.DEBUFF_RESIST_UP, 3, 70, 6, 100)]
    public void SeveralTogetherHaveALimit(SkillEffectType effect, double x, int intX, double sum, int intSum)
    {
        Arena.Give(Hero, effect, x, intX, 10);
        Arena.Give(Hero, effect, x, intX, 30, range: EffectRange.PARTY);
        var shown = Assert.Single(Buff.GetShowBuffStatus()!);
        Assert.Equal((sum, intSum, BattleDateTime.AddSeconds(30)), (shown.ValueX, shown.IntValueX, shown.EndTime));
    }

    [Fact]
    public void TimeStandsStillInTheBack()
    {
        Arena.Give(Hero, Up, 0.3, seconds: 10, id: "up");
        Arena.Give(Hero, SkillEffectType.SPEED_UP, 5, seconds: 0, id: "endless");
        Arena.SetTime(104);
        Hero.SwapActiveCharacter(BattleDateTime.GetNow());
        Arena.SetTime(200);
        Assert.Null(Buff.GetExpireBuffs());
        Arena.Give(Hero, Down, 0.1, seconds: 20, id: "down");
        Arena.SetTime(250);
        Hero.SwapActiveCharacter(BattleDateTime.GetNow());
        Assert.Null(Buff.GetExpireBuffs());
        Arena.SetTime(257);
        Assert.Equal(["up"], Buff.GetExpireBuffs()!.Select(buff => buff.Id));
        Arena.SetTime(271);
        Assert.Equal(["up", "down"], Buff.GetExpireBuffs()!.Select(buff => buff.Id));
    }

    [Fact]
    public void OnlyThoseInFrontHelpTheWholeParty()
    {
        var user = _arena.Players.BattleUsers[0];
        var next = user.BattleCharacters[1];
        _arena.Players.AddBuffStatus(Arena.Effect(Up, x: 0.1), Hero);
        _arena.Players.AddBuffStatus(Arena.Effect(Up, x: 0.3), next);
        Assert.Equal(0.1, Help());
        Change(next);
        Assert.Equal(0.3, Help());
        Hero.Hp = 0;
        Hero.Revive(1);
        Assert.Equal(0.3, Help());
        Change(Hero);
        Assert.Equal(0.1, Help());

        double Help() => _arena.Players.GetBuffValue(Hero, Up);
        void Change(BattleCharacter to) =>
            _arena.Skills.ApplySwapCharacterResult(_arena.Skills.ExecuteSwapActiveCharacter(user, to)!, isAuto: false);
    }

    [Fact]
    public void AStoredFighterKeepsWhatWorksOnHimInItsOrder()
    {
        Arena.Give(Hero, Up, 0.1);
        Arena.Give(Hero, SkillEffectType.SPEED_UP, 3, range: EffectRange.PARTY);
        Arena.Give(Hero, Down, 0.1);
        Arena.Give(Hero, Down, 0.2);
        Arena.Give(Hero, SkillEffectType.BLIND);
        Buff.MinusBuffStatus(Up);
        Arena.Give(Hero, SkillEffectType.MAGIC_ATTACK_UP, 0.1);
        Arena.Give(Hero, Up, 0.5);
        var serializer = new VeltoApiSerializer().Get<BattleSnapshotBuff>();
        var bytes = serializer.Pack(Buff.GetBattleSnapshotBuff());
        var other = new Arena().Hero;
        Arena.Give(other, SkillEffectType.CRITICAL_UP, 1);
        other.Buff.ApplySnapshot(serializer.Unpack(bytes));
        Assert.Equal(
            Buff.ActiveBuffs.Select(buff => (buff.Id, buff.Effect, buff.ValueX, buff.EndTime)),
            other.Buff.ActiveBuffs.Select(buff => (buff.Id, buff.Effect, buff.ValueX, buff.EndTime))
        );
        Assert.Equal(bytes, serializer.Pack(other.Buff.GetBattleSnapshotBuff()));
        Assert.Equal((1, false), (other.Buff.BlindCount, other.Buff.IsContainEffectType(SkillEffectType.CRITICAL_UP)));
    }

    [Fact]
    public void WhatEndedWhileAMemberWasAwayEndsWhenHeComesBack()
    {
        var host = new Arena().Foe;
        Arena.Give(host, SkillEffectType.BREAK_INCREASE);
        host.Buff.MinusAllBuffStatus();
        var foe = _arena.Foe;
        Arena.Give(foe, SkillEffectType.POISON);
        Arena.Give(foe, Down, 0.1);
        foe.EnemySkillSets = [Arena.Skill(SkillType.SPECIAL)];
        foe.ReserveEnemySkillInfo.Reserve(0, 0, "anna", BattleDateTime.GetNow(), BattleDateTime.AddSeconds(3));
        foe.ApplySnapshot(host.GetBattleSnapshotCharacter());
        Assert.Empty(foe.Buff.ActiveBuffs);
        Assert.Equal((false, 1), (foe.ReserveEnemySkillInfo.IsReserved(), foe.Buff.BreakIncreaseCount));
    }

    [Fact]
    public void FourFightersGiveAQuarterEach()
    {
        foreach (var character in Hero.BattleUser.BattleCharacters)
            Arena.Give(character, Up, 0.4, 5);
        var joined = Hero.BattleUser.GetConnectBattleCharacter(Attribute.FIRE);
        var status = Assert.Single(joined.Buff.ActiveBuffs);
        Assert.Equal((0.2, 4, 0.4), (status.ValueX, status.IntValueX, Buff.ActiveBuffs[0].ValueX));
        Assert.Equal((50, 500, 1000), (joined.Kp, joined.GetPhysicalAttackPower(), joined.Param.Hp));
    }

    [Fact]
    public void AnAilmentStopsWhatAnEnemyHasAnnounced()
    {
        var foe = _arena.Foe;
        foe.EnemySkillSets = [Arena.Skill(SkillType.SPECIAL)];
        var announced = foe.ReserveEnemySkillInfo;
        announced.Reserve(2, 0, "anna", BattleDateTime.GetNow(), BattleDateTime.AddSeconds(3));
        Assert.True(announced.CanChainSkill());
        Arena.SetTime(102);
        Assert.False(announced.CanChainSkill());
        Arena.Give(foe, SkillEffectType.CHARGE_SKILL_SEAL);
        Assert.True(announced.IsReserved());
        Arena.Give(foe, SkillEffectType.SPECIAL_SEAL);
        Assert.False(announced.IsReserved());
        Assert.True(announced.CanChainSkill());
    }

    [Fact]
    public void LookingTakesNoMemory()
    {
        Arena.Give(Hero, Up, 0.1);
        Arena.Give(Hero, SkillEffectType.POISON, intX: 3);
        var found = 0;
        Assert.Equal(
            0,
            Allocated(() =>
            {
                if (
                    Hero.IsPoison
                    && !Hero.IsFrozen
                    && Buff.GetExpireBuffs() is null
                    && Buff.GetShowBuffStatus()!.Length == 2
                    && !Hero.CheckPoisonEffect()
                )
                    found++;
            })
        );
        Assert.Equal(4, found);
    }
}

using Velto.Workshop;

namespace Velto.Tests;

public class BattleSkillTests : EngineTest
{
    readonly Arena _arena;
    BattleCharacter Hero => _arena.Hero;
    BattleCharacter Foe => _arena.Foe;

    public BattleSkillTests()
    {
        Place<BattleDateTime>();
        Arena.SetTime(100);
        _arena = new();
    }

    static readonly SkillEffectData Blow = Arena.Effect(SkillEffectType.DAMAGE, x: 1);

    // One draw for the hit and one for the damage; chain skills draw first whether it is critical.
    [Theory]
    [InlineData(5, SkillType.SPECIAL, 100, 418)]
    [InlineData(1, SkillType.SPECIAL, 100, 427)]
    [InlineData(12345, SkillType.SPECIAL, 100, 453)]
    [InlineData(5, SkillType.CHAIN, 90, 449)]
    [InlineData(1, SkillType.CHAIN, 90, 458)]
    [InlineData(12345, SkillType.CHAIN, 90, 449)]
    public void ASeedDecidesAHit(int seed, SkillType type, int hit, int damage)
    {
        var results = _arena.Use(Hero, Arena.Effect(SkillEffectType.DAMAGE, x: 1, hit: hit), seed, type);
        Assert.Equal(
            [("userParty", 0, 1), (Foe.Id, -damage, 0)],
            results.Select(result => (result.TargetId, result.ConversionHp, result.AddComboCount))
        );
        Assert.Equal((2000 - damage, (int)Math.Ceiling(damage * 2.5), 1), (Foe.Hp, Foe.Sp, _arena.Players.ComboCount));
    }

    [Theory]
    [InlineData(SkillEffectType.TRUE_DAMAGE, 0, 77, -77)]
    [InlineData(SkillEffectType.MAXIMUM_HP_ATTACK, 0.1, 0, -200)]
    [InlineData(SkillEffectType.CURRENT_HP_ATTACK, 0.1, 0, -100)]
    [InlineData(SkillEffectType.PIERCING_ATTACK, 0.5, 0, -542)]
    [InlineData(SkillEffectType.ADVERSITY_ATTACK, 1, 0, -523)] // with a quarter more: half the health is gone
    [InlineData(SkillEffectType.COMBO_ATTACK, 1, 0, -502)] // 200 hits in a row
    [InlineData(SkillEffectType.CRISIS_ATTACK, 1, 0, -1052)] // one comrade has fallen
    public void AttacksMeasureDifferently(SkillEffectType attack, double x, int intX, int hp)
    {
        Foe.Hp = 1000;
        Hero.Hp = 1000;
        _arena.Players.AddComboCount(200);
        if (attack == SkillEffectType.CRISIS_ATTACK)
            _arena.Players.BattleUsers[0].BattleCharacters[1].Hp = 0;
        Assert.Equal(hp, _arena.Use(Hero, Arena.Effect(attack, x, intX, y: 2))[1].ConversionHp);
    }

    [Fact]
    public void ADrainHealsAndAPenetratingBlowReachesTheBack()
    {
        Hero.Hp = 100;
        _arena.Use(Hero, Arena.Effect(SkillEffectType.DRAIN_ATTACK, x: 1, y: 0.5));
        Assert.Equal((1582, 309), (Foe.Hp, Hero.Hp));

        Hero.Hp = 2000;
        var behind = _arena.Players.BattleUsers[0].BattleCharacters[1];
        _arena.Use(Foe, Arena.Effect(SkillEffectType.PENETRATE_ATTACK, x: 1));
        Assert.Equal((1582, 1582), (Hero.Hp, behind.Hp));
    }

    [Fact]
    public void WhoFallsToHisOwnBlowDrainsNothing()
    {
        Hero.Hp = 100;
        Arena.Give(Foe, SkillEffectType.REFLECT_DAMAGE, 1);
        var results = _arena.Use(Hero, Arena.Effect(SkillEffectType.DRAIN_ATTACK, x: 1, y: 0.5));
        Assert.Equal((0, 0), (Hero.Hp, results[^1].ConversionHp));
    }

    [Fact]
    public void ABlowCanBeEnduredButNotADeathThatTheOthersHaveSeen()
    {
        Foe.Hp = 100;
        Arena.Give(Foe, SkillEffectType.ENDURE, 1);
        _arena.Use(Hero, Blow);
        Assert.Equal(1, Foe.Hp);
        Foe.Death();
        Assert.True(Foe.IsDead());
    }

    [Fact]
    public void AJoinedSkillThatIsUnknownKeepsItsPlace()
    {
        _arena.Battle.ExecutedChargeSkills = [new(null, 0, 0)];
        Assert.Single(_arena.Battle.GetLabyrinthChargeConnectExecutedSkillIdList()!);
    }

    [Fact]
    public void ATargetMayResistReflectAndAbsorb()
    {
        Arena.Give(Foe, SkillEffectType.DAMAGE_RESIST_UP, 0.5);
        Arena.Give(Foe, SkillEffectType.REFLECT_DAMAGE, 0.1);
        Arena.Give(Foe, SkillEffectType.DRAIN, 0.25, y: 1);
        Foe.Hp = 1000;
        // 448 become 224, of which 23 come back and 56 heal.
        Assert.Equal([0, 56, -168, -23], _arena.Use(Hero, Blow).Select(result => result.ConversionHp));

        Arena.Give(Foe, SkillEffectType.CURSE);
        Assert.Equal([0, 0, -224, -23], _arena.Use(Hero, Blow).Select(result => result.ConversionHp));
    }

    [Theory]
    [InlineData(SkillEffectType.REFLECT_DAMAGE, 1582)]
    [InlineData(SkillEffectType.ENDURE, 1)]
    public void WhatWorksOnceWorksOnce(SkillEffectType help, int hp)
    {
        var once = Arena.Effect(help, x: 1);
        once.Once = true;
        Foe.Buff.AddPassiveBuffStatus(BattleBuffSource.CHARACTER_PASSIVE, EffectRange.ONE, once);
        // Of two blows the first falls back on its master, or kills nobody.
        var suffers = help == SkillEffectType.ENDURE ? Foe : Hero;
        Foe.Hp = help == SkillEffectType.ENDURE ? 100 : 2000;
        _arena.Use(Hero, Blow);
        Assert.Equal(hp, suffers.Hp);
        _arena.Use(Hero, Blow);
        Assert.Equal(help == SkillEffectType.ENDURE ? 0 : hp, suffers.Hp);
    }

    [Fact]
    public void WhoHasSufferedAnAilmentOrWeaknessIsHarderToHarm()
    {
        var all = _arena.Skills.BattleSkillManager;
        int Jam() => all.JammingSkill.GetHitRate(SkillEffectType.POISON, 80, Hero, Foe, new(), Attribute.NONE);
        int Weaken() => all.DebuffSkill.GetHitRate(SkillEffectType.PHYSICAL_ATTACK_DOWN, 80, Attribute.NONE, Hero, Foe);
        Assert.Equal((80, 80), (Jam(), Weaken()));
        Foe.JammingResist.AddBaseline(30);
        Assert.Equal(56, Jam());
        Arena.Give(Foe, SkillEffectType.POISON);
        Assert.Equal(48, Jam());
        Arena.Give(Foe, SkillEffectType.PHYSICAL_ATTACK_DOWN, 0.25);
        Assert.Equal(60, Weaken());
        Arena.Give(Foe, SkillEffectType.PHYSICAL_ATTACK_DOWN, 0.25);
        Assert.Equal(0, Weaken());
        Assert.Equal(48, _arena.Skills.BattleSkillUtils.GetHitRateForNegativeSkill(80, 2, 20, Foe));
    }

    [Fact]
    public void SkillsReviveHealCureAndStrengthen()
    {
        var friend = _arena.Players.BattleUsers[0].BattleCharacters[1];
        SkillEffectData Help(SkillEffectType effect, double x = 0, int intX = 0, EffectRange range = EffectRange.ONE, int duration = 30) =>
            Arena.Effect(effect, x, intX, target: EffectTarget.SELF, range: range, duration: duration);

        friend.Hp = 0;
        _arena.Use(Hero, Help(SkillEffectType.REVIVE, x: 0.5));
        Assert.Equal(1000, friend.Hp);

        friend.Hp = 300;
        var heal = Help(SkillEffectType.HEAL, x: 1, range: EffectRange.ONE_DECK);
        heal.Dependence = SkillDependence.PHYSICAL_DEFENSE;
        _arena.Use(Hero, heal);
        Assert.Equal(841, friend.Hp); // the weaker one

        Arena.Give(Hero, SkillEffectType.POISON, intX: 5);
        Arena.Give(Hero, SkillEffectType.MAGIC_ATTACK_DOWN, 0.1);
        _arena.Use(Hero, Help(SkillEffectType.CLEANSE));
        Assert.Equal((false, true), (Hero.IsPoison, Hero.Buff.IsContainEffectType(SkillEffectType.MAGIC_ATTACK_DOWN)));

        _arena.Use(Hero, Help(SkillEffectType.GAIN_SP, intX: 1000));
        Assert.Equal(1000, Hero.Sp);

        _arena.Use(Hero, Help(SkillEffectType.PHYSICAL_ATTACK_UP, 0.5));
        Assert.True(_arena.Use(Hero, Help(SkillEffectType.PHYSICAL_ATTACK_UP, 0.4))[0].IsMiss); // the stronger one stays
        Assert.InRange(-_arena.Use(Hero, Blow)[1].ConversionHp, 626, 628);

        _arena.Use(Foe, Arena.Effect(SkillEffectType.BUFF_CLEANSE, x: 5));
        Assert.False(Hero.Buff.IsContainActiveSkillBuff());
    }

    [Theory]
    [InlineData(16, 13)]
    [InlineData(18, 15)]
    [InlineData(30, 24)]
    public void ASkillOfOnesSpecialtyCostsWhatThePartysPagesPromise(int usual, int cost)
    {
        var blow = Arena.Skill(SkillType.CHAIN);
        blow.Kp = usual;
        Hero.SpecialtySkill = blow.Category;
        Assert.Equal(cost, Hero.GetUseKp(blow, isQuick: false));
        Assert.Equal(cost, usual - new UserSkillDataManager().CalculateSpecialtyCharacterKPCutValue(usual));
    }

    [Fact]
    public void AnActionTellsWhatItDidInItsOrder()
    {
        var heard = new List<string>();
        _arena.Skills.OnQuicked += _ => heard.Add("quick");
        _arena.Skills.OnUseKp += (who, kp, isDefense) => heard.Add($"{kp} of {who.Kp} KP {isDefense}");
        _arena.Skills.OnDamaged += (_, damage) => heard.Add($"damage {damage}");
        _arena.Skills.OnApplyCharacterSkillResult += (_, result, before, after, isBreak) =>
            heard.Add($"{result.TargetId} {before} {after} {isBreak}");
        _arena.Battle.OnDeadCharacter += (dead, _) => heard.Add($"{dead.Id} dies");
        Foe.BreakThreshold = 10;
        Foe.Hp = 400;
        var blow = Arena.Effect(SkillEffectType.DAMAGE, x: 1);
        blow.BreakPoint = 10;
        Hero.ChainSkill = [new(Arena.Skill(SkillType.CHAIN, blow), 1)];
        Arena.Give(Hero, SkillEffectType.BURN, intX: 40);

        var result = _arena.Skills.ExecuteChainSkill(Hero, new ChainSkillCommandData { RandomSeed = 5, IsQuick = true });
        Assert.Equal((400, 100), (Foe.Hp, Hero.Kp)); // nothing has happened yet
        Assert.Equal([Foe], _arena.Skills.ApplySkillResult(result!));
        Assert.Equal(["quick", "27 of 100 KP False", "damage 449", "ec_0_0 400 0 True", "anna_0 2000 1960 False", "ec_0_0 dies"], heard);
        Assert.Equal((73, 100), (Hero.Kp, Hero.Sp));
    }

    [Fact]
    public void TheHelplessDoNothingAndDrawNothing()
    {
        Hero.ChainSkill = [new(Arena.Skill(SkillType.CHAIN, Blow), 1)];
        Hero.ChargeSkill = [new(Arena.Skill(SkillType.CHARGE, Blow))];
        Hero.SpecialAttack = Arena.Skill(SkillType.SPECIAL, Blow);
        object? Chain() => _arena.Skills.ExecuteChainSkill(Hero, new ChainSkillCommandData());
        object? Charge() => _arena.Skills.ExecuteChargeSkill(Hero, new ChargeSkillCommandData());
        object? Special() => _arena.Skills.ExecuteSpecialSkill(Hero, 1, 0);
        Arena.Give(Hero, SkillEffectType.CHARGE_SKILL_SEAL, seconds: 5);
        Assert.Equal((true, false, true), (Chain() is not null, Charge() is not null, Special() is not null));
        Arena.Give(Hero, SkillEffectType.FROZEN, seconds: 5);
        Assert.Equal((null, null, null), (Chain(), Charge(), Special()));
        Assert.Null(_arena.Skills.ExecuteDefense(Hero));
        Assert.Null(
            _arena.Skills.ExecuteChargeSkill(Foe, new ChargeSkillCommandData { ExecuteCharacterId = Foe.Id, ExecuteSkillIndex = 1 })
        );
        Assert.Contains("index : 1", TakeError());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoAimsAtTheFallenStrikesSomebodyWhoStands(bool isLabyrinth)
    {
        var arena = new Arena(enemies: 3);
        IBattleSkillUtils rules = isLabyrinth ? new BattleLabyrinthSkillUtils() : new BattleSkillUtils();
        arena.Hero.SetTargettingBattleCharacter(arena.Foe);
        BattleCharacter Struck(int seed) =>
            Assert.Single(rules.GetTargetBattleCharacters(Arena.Effect(SkillEffectType.DAMAGE), arena.Hero, new(seed))!);
        Assert.Equal(arena.Foe, Struck(1));
        arena.Foe.Death();
        Assert.All(Enumerable.Range(1, 9), seed => Assert.Equal(arena.Enemies.BattleUsers[1].ActiveBattleCharacter, Struck(seed)));
    }

    [Fact]
    public void DamageToOneTargetIsShownAsOne()
    {
        ISkillResult Hit(string target, int hp, int combo = 0) =>
            new SkillResult
            {
                TargetId = target,
                ConversionHp = hp,
                AddComboCount = combo,
            };
        var heals = new BattleSkillResult { SkillResultList = [Hit("a", 5)] };
        Assert.Same(heals, heals.UnitDamageSkillResult());
        ISkillResult[] blows = [Hit("a", -100, 1), Hit("b", 50), Hit("a", -30, 1), Hit("c", -20)];
        var joined = new BattleSkillResult { SkillResultList = blows }.UnitDamageSkillResult();
        Assert.Equal(
            [("b", 50, 0), ("a", -130, 2), ("c", -20, 0)],
            joined.SkillResultList.Select(hit => (hit.TargetId, hit.ConversionHp, hit.AddComboCount))
        );
        joined.SkillResultList[1].SetApplyResultRealValue(500, 370, isBreak: true);
        Assert.Equal([false, false, true, false], blows.Select(static blow => blow.IsBreak));
        joined.SkillResultList[1].SetApplyResultRealValue(1, 1, isBreak: false);
        Assert.Equal(-130, joined.SkillResultList[1].ConversionHp); // endured
    }

    [Fact]
    public void ChargeSkillsComeBackMoreSlowlyInTheBack()
    {
        (int, int) Gauge(ChargeSkillData skill) =>
            (
                (int)Math.Round((skill.CooldownStart - BattleDateTime.GetNow()) / 1e7),
                (int)Math.Round((skill.CooldownEnd - BattleDateTime.GetNow()) / 1e7)
            );
        var skill = new ChargeSkillData(Arena.Skill(SkillType.CHARGE, Blow));
        Assert.False(skill.IsCooldownGaugeMax());
        Assert.Equal((0, 35), Gauge(skill.InitCooldownGauge(false, 0.2, 0)));
        Assert.Equal((-23, 7), Gauge(skill.InitCooldownGauge(true, 0.2, 0)));
        skill.ChangeBack(BattleDateTime.GetNow());
        Assert.Equal((0, 35), Gauge(skill));
        skill.ChangeFront(BattleDateTime.GetNow());
        Assert.Equal((0, 7), Gauge(skill));
        skill.ShortenCooldownTime(5);
        Assert.Equal((0, 2), Gauge(skill));
        skill.ShortenCooldownTime(5);
        Assert.True(skill.IsCooldownGaugeMax());
        skill.LengthenCooldownTime(5);
        Assert.Equal((-25, 5), Gauge(skill));
        _arena.Players.AddComboCount(200);
        Assert.Equal(1100, _arena.Skills.BattleSkillUtils.GetGainSpForSkill(new SkillData { GainSp = 1000 }, Hero));
    }
}

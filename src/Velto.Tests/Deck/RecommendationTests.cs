using Velto.Workshop;

namespace Velto.Tests;

public class RecommendationTests : EngineTest
{
    readonly DeckCommonWork _work = new();

    public RecommendationTests()
    {
        var setting = (CommonSettingMasterResponseDto)RecordFiller.Make(typeof(CommonSettingMasterResponseDto), new Random(1))!;
        setting.data.deck.deck_chain_set_max_count = 2;
        setting.data.deck.deck_charge_set_max_count = 3;
        VeltoCommonSetting.UpdateData(setting);
    }

    static UserWeaponData Weapon(string id, WeaponPosition position, int hp, int attack, params int[] chains) =>
        new()
        {
            WeaponId = id,
            UserWeaponId = id,
            Position = position,
            Category = WeaponCategory.SWORD,
            Attribute = Attribute.FIRE,
            Rarity = Rarity.SSR,
            Param = new ParameterData { Hp = hp, PhysicalAttack = attack },
            ChainSkillList = [.. chains.Select(priority => new UserWeaponSkillData { SkillId = $"{id}{priority}", Priority = priority })],
        };

    static UserDeckCharacterData Hero(params SkillEffectData[] gifts) =>
        new()
        {
            Attribute = Attribute.FIRE,
            AttackSpecialtyWeapon = WeaponCategory.SWORD,
            DefenseSpecialtyWeapon = WeaponCategory.SWORD,
            Param = new ParameterData { Hp = 1000, PhysicalAttack = 100 },
            PassiveSkill = new UserCharacterSkillData { SkillEffects = gifts },
        };

    [Fact]
    public void TheBestSkillComesLastInTheChain()
    {
        var hero = Hero();
        hero.Weapon = new() { Attack = Weapon("a", WeaponPosition.ATTACK, 0, 0, 3, 9), Bio = Weapon("b", WeaponPosition.BIO, 0, 0, 5) };
        Assert.Equal(["b5", "a9"], _work.GetRecommendChainSet(hero, Attribute.ALL).Select(gear => gear.Skill!.SkillId));
    }

    [Fact]
    public void AChargeSkillStandsInOnePlaceOnly()
    {
        var hero = Hero();
        var weapon = Weapon("a", WeaponPosition.ATTACK, 0, 0);
        var skill = new UserWeaponSkillData { SkillId = "charge", SkillType = SkillType.CHARGE };
        weapon.ChargeSkillList = [skill];
        hero.Weapon = new() { Attack = weapon };
        hero.InstallChargeSetGear(weapon, skill, 2);
        _work.SetDeckChargeSkillRecommend(Attribute.ALL, hero);
        Assert.Equal(["charge", null, null], hero.ChargeSet.Select(static gear => gear.Skill?.SkillId));
    }

    // A sword for a swordsman, and of the element that both he and the player prefer, is worth more than three times its attack.
    // To a player who prefers none, an element is worth nothing.
    [Theory]
    [InlineData(Attribute.FIRE, 445, "sword")]
    [InlineData(Attribute.FIRE, 446, "bow")]
    [InlineData(Attribute.ALL, 197, "sword")]
    [InlineData(Attribute.ALL, 199, "bow")]
    public void AWeaponThatSuitsIsPreferred(Attribute favoured, int attack, string taken)
    {
        UserWeaponData sword = Weapon("sword", WeaponPosition.ATTACK, 0, 100),
            bow = Weapon("bow", WeaponPosition.ATTACK, 0, attack),
            used = Weapon("used", WeaponPosition.ATTACK, 0, 9999);
        bow.Category = WeaponCategory.BOW;
        bow.Attribute = Attribute.WATER;
        bow.Rarity = Rarity.R;
        var best = _work.GetRecommendWeapon(Hero(), [used, sword, bow], ["used"], DeckImportantPoint.ATTACK_RATING, favoured);
        Assert.Equal(taken, best!.WeaponId);
    }

    [Fact]
    public void GiftsMakeWeaponsBetter()
    {
        var hero = Hero(
            Arena.Effect(SkillEffectType.ATTACK_WEAPON_PARAMETER_UP, x: 0.5),
            new()
            {
                Effect = SkillEffectType.WEAPON_PARAMETER_UP,
                Ids = ["a", "b"],
                TriggerTrueValue = new SKillEffectValue { ValueX = 0.1 },
                TriggerFalseValue = new SKillEffectValue { ValueX = 0.01 },
            }
        );
        UserWeaponData a = Weapon("a", WeaponPosition.ATTACK, 100, 101),
            b = Weapon("b", WeaponPosition.DEFENSE, 100, 101),
            c = Weapon("c", WeaponPosition.BIO, 100, 101);
        var all = _work.GetTotalParamConsiderPassiveSkill(hero, [a, b, null, c]);
        Assert.Equal((1620, 633), (all.Hp, all.PhysicalAttack));
    }
}

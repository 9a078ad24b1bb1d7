using Velto.Server;

namespace Velto.Workshop;

/// <summary>Fighters as strong as those of a real battle, for trying one skill at a time. Each <see cref="Arena"/> of it is untouched.</summary>
sealed class ProvingGround : IDisposable
{
    // Its enemies are the commonest.
    const string Usual = "quest-day-friday";

    readonly Fighter _fighter;

    // Who strikes hardest, who casts best, and whom they fight.
    readonly BattleCharacter _swordsman,
        _wizard,
        _enemy;

    public ProvingGround(GameServer server, int level, string questId = Usual)
    {
        var quest = server.Api.Data.Get<QuestRow>(questId);
        foreach (var set in quest.wave.SelectMany(static wave => wave.enemy_sets))
            set.enemy_level = level;
        server.Api.Data.Pack();
        _fighter = new(server);
        _fighter.Change((player, call) => Parties.Prepare(player, call, quest, level));
        _fighter.Begin(quest, alone: quest.battle_type != "hunt");
        _fighter.FightUntil(() => _fighter.Work.BattleProgressState == BattleProgressState.BATTLE);
        BattleDateTime.StopTime();
        _enemy = _fighter.Work.CurrentEnemyParty.BattleUsers[0].BattleCharacters[0];
        _swordsman = _fighter.Work.MyBattleUser.BattleCharacters.MaxBy(static character => character.GetPhysicalAttackPower())!;
        _wizard = _fighter.Work.MyBattleUser.BattleCharacters.MaxBy(static character => character.GetMagicAttackPower())!;
    }

    public BaseBattleWork Rules => _fighter.Work;

    /// <param name="isMagic">Players are wizards then.</param>
    /// <param name="passive">What the hero has from the beginning.</param>
    public Arena Arena(double health, bool isMagic = false, ISkillData? passive = null, int players = 2)
    {
        Velto.Workshop.Arena.SetTime(Standing.Now);
        var arena = new Arena(players, characters: players, enemies: 2);
        foreach (var character in arena.Players.GetBattleCharacters(true).Concat(arena.Enemies.GetBattleCharacters(true)))
        {
            _fighter.Work.SettingDelegateBattleCharacter(character);
            Equip(
                character,
                character.IsEnemy() ? _enemy
                    : isMagic ? _wizard
                    : _swordsman
            );
            if (passive is not null && character == arena.Hero)
                Teach(character, passive);
            character.BattleStartInitialization();
            character.Hp = (int)(character.Param.Hp * health);
        }
        return arena;
    }

    /// <summary>Makes somebody as strong as the model, without the passive skills that this one has.</summary>
    static void Equip(BattleCharacter character, BattleCharacter model)
    {
        // No attribute is better than another against these enemies.
        character.Attribute = character.IsEnemy() ? Attribute.NONE : Attribute.LIGHT;
        character.BreakThreshold = model.BreakThreshold;
        character.EnemyGrade = EnemyGrade.BOSS; // some effects find nobody else
        character.AttackWeapon = Bare(model.AttackWeapon);
        character.DefenseWeapon = Bare(model.DefenseWeapon);
        character.AccessoryWeapon = Bare(model.AccessoryWeapon);
        character.BioWeapon = Bare(model.BioWeapon);
        character.ChargeSkill =
        [
            .. Enum.GetValues<SkillCategory>()
                .Select(category => new ChargeSkillData(
                    new SkillData
                    {
                        SkillId = $"{category}",
                        Category = category,
                        CooldownTime = 40,
                    }
                )),
        ];
        Begin(character, new(model.Param) { Hp = model.Param.Hp - model.GetMaxHp(0) });

        UserWeaponData? Bare(IUserWeaponData? weapon) =>
            weapon is null ? null : new(weapon) { PassiveSkill = null, Attribute = character.Attribute };
    }

    static void Begin(BattleCharacter character, ParameterData ownStrength) =>
        character.InitParam(ownStrength, character.IsFront, VeltoConfig.INGAME_MAX_SP / 3, 1, 0);

    /// <summary>Weapons have passive skills too, and some of people's count only with a certain weapon.</summary>
    void Teach(BattleCharacter character, ISkillData passive)
    {
        var ownStrength = new ParameterData(character.Param) { Hp = character.Param.Hp - character.GetMaxHp(0) };
        var weapon = (UserWeaponData)(character.DefenseWeapon ?? character.AttackWeapon)!;
        if (_fighter.Server.Api.Data.All<WeaponRow>().Any(row => row.passive_skill == passive.SkillId))
            weapon.PassiveSkill = new UserWeaponSkillData(passive);
        else
            character.PassiveSkill = passive;
        weapon.WeaponId = passive.SkillEffects?.FirstOrDefault(static effect => effect.Ids is { Length: > 0 })?.Ids![0] ?? weapon.WeaponId;
        Begin(character, ownStrength);
    }

    public void Dispose() => _fighter.Dispose();
}

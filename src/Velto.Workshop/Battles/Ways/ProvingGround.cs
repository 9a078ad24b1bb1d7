using Velto.Server;

namespace Velto.Workshop;

/// <summary>Fighters as strong as those of a real battle, for trying one skill at a time. Each <see cref="Arena"/> of it is untouched.</summary>
sealed class ProvingGround : IDisposable
{
    // Its enemies are the commonest.
    const string Usual = "quest-day-friday";

    readonly Fighter _fighter;
    readonly ParameterData _player = new(),
        _enemy;
    readonly int _breakThreshold;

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
        var enemy = _fighter.Work.CurrentEnemyParty.BattleUsers[0].BattleCharacters[0];
        _enemy = new(enemy.Param);
        _breakThreshold = enemy.BreakThreshold;
        // A swordsman's blow and a wizard's spell, whoever uses the skill.
        var people = _fighter.Work.MyBattleUser.BattleCharacters.Select(static character => character.Param).ToList();
        _player.Hp = (int)people.Average(static each => each.Hp);
        _player.PhysicalAttack = people.Max(static each => each.PhysicalAttack);
        _player.MagicAttack = people.Max(static each => each.MagicAttack);
        _player.PhysicalDefense = (int)people.Average(static each => each.PhysicalDefense);
        _player.MagicDefense = (int)people.Average(static each => each.MagicDefense);
        _player.Speed = (int)people.Average(static each => each.Speed);
        _player.Critical = people.Average(static each => each.Critical);
    }

    public BaseBattleWork Rules => _fighter.Work;

    public Arena Arena(double health, ISkillData? passive = null, int players = 2)
    {
        Velto.Workshop.Arena.SetTime(Standing.Now);
        var arena = new Arena(players, characters: 2, enemies: 2);
        foreach (var character in arena.Players.GetBattleCharacters(true).Concat(arena.Enemies.GetBattleCharacters(true)))
        {
            _fighter.Work.SettingDelegateBattleCharacter(character);
            // Neither beats the other.
            character.Attribute = character.IsEnemy() ? Attribute.EARTH : Attribute.LIGHT;
            character.BreakThreshold = character.IsEnemy() ? _breakThreshold : 0;
            character.PassiveSkill = character == arena.Hero ? passive : null;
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
            character.InitParam(character.IsEnemy() ? _enemy : _player, character.IsFront, VeltoConfig.INGAME_MAX_SP / 3, 1, 0);
            character.BattleStartInitialization();
            character.Hp = (int)(character.Hp * health);
        }
        return arena;
    }

    public void Dispose() => _fighter.Dispose();
}

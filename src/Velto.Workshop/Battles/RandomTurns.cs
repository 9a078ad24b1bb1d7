namespace Velto.Workshop;

/// <summary>A course of random turns with every effect that skills can have: the same for the same number, for any members who play it together.</summary>
sealed class RandomTurns(int course)
{
    static readonly SkillEffectType[] Effects = [.. Enum.GetValues<SkillEffectType>().Where(effect => effect != SkillEffectType.NONE)];
    static readonly ApiSerializer<BattleSnapshotParty> Wire = new VeltoApiSerializer().Get<BattleSnapshotParty>();

    public const int Length = 600;

    readonly Random _dice = new(course);
    int _step;

    public static Arena Member()
    {
        var arena = new Arena(players: 4, characters: 4, enemies: 3);
        foreach (var character in arena.Players.GetBattleCharacters(true).Concat(arena.Enemies.GetBattleCharacters(true)))
        {
            character.Attribute = Attribute.DARK + character.Index;
            character.BreakThreshold = 30;
            character.ChargeSkill =
            [
                .. Enumerable
                    .Range(0, 3)
                    .Select(i => new ChargeSkillData(
                        new SkillData
                        {
                            SkillId = $"charge{i}",
                            Category = (SkillCategory)(i + 1),
                            Attribute = Attribute.DARK + i,
                            CooldownTime = 20,
                        }
                    )
                    {
                        Index = i,
                    }),
            ];
            character.BattleStartInitialization();
        }
        return arena;
    }

    public static BattleSnapshotParty Stored(BattleParty party)
    {
        var stored = party.GetBattleSnapshotParty();
        // When poison works next is decided by the one who looks after the fighter.
        foreach (var character in stored.Users.SelectMany(user => user.Characters))
        {
            character.LastPoisonDamageTime = 0;
            character.LastRegenerationTime = 0;
        }
        return stored;
    }

    public static byte[] State(Arena arena) => [.. Wire.Pack(Stored(arena.Players)), .. Wire.Pack(Stored(arena.Enemies))];

    T Any<T>(IReadOnlyList<T> list) => list[_dice.Next(list.Count)];

    SkillEffectData AnyEffect() =>
        new()
        {
            Effect = Any(Effects),
            Target = Any(Enum.GetValues<EffectTarget>()),
            Range = Any(Enum.GetValues<EffectRange>()),
            Dependence = Any(Enum.GetValues<SkillDependence>()),
            BreakPoint = _dice.Next(9),
            TriggerTrueValue = new SKillEffectValue
            {
                ValueX = _dice.NextDouble(),
                ValueY = _dice.NextDouble(),
                IntValueX = _dice.Next(60),
                Hit = _dice.Next(130),
                Duration = _dice.Next(1, 30),
                MaxValue = _dice.Next(900),
            },
            TriggerFalseValue =
                _dice.Next(2) == 0
                    ? null
                    : new SKillEffectValue
                    {
                        ValueX = 0.2,
                        Hit = 100,
                        Duration = 5,
                    },
            Triggers =
                _dice.Next(3) > 0
                    ? null
                    :
                    [
                        new SkillTriggerData
                        {
                            Type = SkillTriggerType.FEW_HP,
                            Target = Any(Enum.GetValues<TriggerTarget>()),
                            Value = 60,
                        },
                    ],
        };

    SkillData AnySkill()
    {
        var skill = Arena.Skill(Any(new[] { SkillType.CHAIN, SkillType.CHARGE, SkillType.SPECIAL }), AnyEffect(), AnyEffect(), AnyEffect());
        skill.Attribute = Attribute.DARK + _dice.Next(6);
        skill.Category = (SkillCategory)_dice.Next(1, 7);
        return skill;
    }

    /// <returns>The skill that was used.</returns>
    public SkillData Play(IReadOnlyList<Arena> members)
    {
        Arena.SetTime(10 + _step * 0.2f);
        var isEnemy = _dice.Next(3) == 0;
        var user = _dice.Next(3);
        var seat = _dice.Next(4);
        var seed = _dice.Next();
        var skill = AnySkill();

        // The sender knows best whether he may change now.
        var swaps =
            !isEnemy
            && members[0].Players.BattleUsers[user] is var sender
            && sender.CanChangeActiveCharacter(sender.BattleCharacters[seat]);
        foreach (var member in members)
        {
            var party = isEnemy ? member.Enemies : member.Players;
            if (party.IsDead())
                foreach (var fallen in party.BattleUsers)
                    fallen.ExecuteContinue();
            var who = party.BattleUsers[user];
            if (swaps)
                member.Skills.ApplySwapCharacterResult(member.Skills.ExecuteSwapActiveCharacter(who, who.BattleCharacters[seat])!, false);
            var results = member.Skills.ExecuteActiveSkill(who.ActiveBattleCharacter, skill, skill.Attribute, seat, new(seed));
            member.Skills.ApplySkillResult(who.ActiveBattleCharacter, [.. results!]);
            EndWhatHasRunOut(member);
        }
        _step++;
        return skill;
    }

    void EndWhatHasRunOut(Arena member)
    {
        foreach (var character in member.Players.GetBattleCharacters(true).Concat(member.Enemies.GetBattleCharacters(true)))
        {
            foreach (var buff in character.Buff.GetExpireBuffs() ?? [])
                character.Buff.DeleteActiveBuff(buff.Id);
            if (_step % 50 == 0)
                character.Buff.ClearDeletedIds();
        }
    }
}

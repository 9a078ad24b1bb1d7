namespace Velto.Workshop;

/// <summary>
/// A course of random turns with every effect that skills can have, and with what else befalls fighters: the same for the same
/// number, for any members who play it together.
/// </summary>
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
        foreach (var user in arena.Players.BattleUsers)
            user.WarpMaterialInfo = Enum.GetValues<WarpMaterialEffectType>()
                .ToDictionary(static rope => rope, static rope => 0.01 * (int)rope);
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
            ValueXSkillScalePattern = [0, 0.1, 0.2, 0.4],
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
        var fate = _dice.Next(40);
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
            Use(member, who.ActiveBattleCharacter, skill, seat, seed);
            EndWhatHasRunOut(member);
            Meet(member, fate, who);
        }
        Poison(members);
        _step++;
        return skill;
    }

    static void Use(Arena member, BattleCharacter who, SkillData skill, int gear, int seed)
    {
        if (skill.SkillType != SkillType.SPECIAL)
            member.Skills.ApplySkillResult(who, [.. member.Skills.ExecuteActiveSkill(who, skill, skill.Attribute, gear, new(seed))!]);
        else if (member.Skills.ExecuteSpecialSkill(skill, who, crossCount: gear + 1, seed) is { } result)
            member.Skills.ApplySkillResult(result);
    }

    /// <summary>Now and then somebody guards, or waits to strike together with others and perhaps gives it up, or his whole side falls.</summary>
    static void Meet(Arena member, int fate, BattleUser who)
    {
        var party = who.BattleParty;
        // Whoever comes back to a battle has forgotten what he was about himself.
        if (fate < 8 && !who.IsMyUser)
            party.AddCrossWait(who.ActiveBattleCharacter, isChild: party.CrossWaitCount > 0);
        else if (fate < 12)
            party.CancelCrossWait(who.ActiveBattleCharacter);
        else if (fate < 20 && !who.IsMyUser)
            member.Skills.ApplyDefense(who.ActiveBattleCharacter);
        else if (fate == 39)
            foreach (var user in party.BattleUsers)
                user.AllDeath();
    }

    /// <summary>The first member looks after all fighters, and the others hear of it.</summary>
    static void Poison(IReadOnlyList<Arena> members)
    {
        foreach (
            var sick in members[0].Players.GetActiveBattleCharacters().Where(static character => character.CheckPoisonEffect()).ToArray()
        )
        foreach (var member in members)
            member.Players.GetBattleCharacter(sick.Id)!.ApplyPoisonDamage();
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

/*
 * Sets up a small battle in memory so that single skills and buffs can be tried on known numbers.
 * The constructor builds both parties, ties them to one battle and aims each side at the other.
 * After that, Effect and Skill make skill data, Use runs such an effect through the skill code and
 * applies its results, and Give puts a buff straight on a character without any skill. Buff times
 * are read from the static battle clock, which SetTime moves, so set the time before calling Give.
 */
namespace Velto.Workshop;

/// <summary>Two sides of plain fighters: each has 2000 health, an attack of 1000 and a defense of 1100.</summary>
sealed class Arena
{
    public BattleData Battle { get; } = new() { MyUserId = "anna", HostUserId = "anna" };
    public BattleSkill Skills { get; } = new(new BattleSkillUtils());
    public BattleParty Players { get; }
    public BattleParty Enemies { get; }
    public BattleCharacter Hero => Players.BattleUsers[0].BattleCharacters[0];
    public BattleCharacter Foe => Enemies.BattleUsers[0].BattleCharacters[0];

    /// <summary>
    /// Each count must be at least 1, because the first user and first character of each side are
    /// taken by index. The characters count applies to players alone; an enemy user has exactly one
    /// character.
    /// </summary>
    public Arena(int players = 1, int characters = 2, int enemies = 1)
    {
        Players = new(
            BattleUtility.GetUserPartyId(),
            [
                .. Enumerable
                    .Range(0, players)
                    .Select(i => User(i == 0 ? "anna" : $"ben{i}", characters, BattleUtility.GetUserBattleCharacterId)),
            ],
            0
        );
        // The naming function ignores both its arguments and uses the enemy's own index. Ids stay
        // distinct only while each enemy user has one character; with two, both would get the same
        // id.
        Enemies = new(
            BattleUtility.GetEnemyPartyId(0),
            [
                .. Enumerable
                    .Range(0, enemies)
                    .Select(i => User(BattleUtility.GetEnemyUserId(0, i), 1, (_, _) => BattleUtility.GetEnemyBattleCharacterId(0, i))),
            ],
            0
        );
        Battle.Stage = new() { Waves = [new()] };
        Battle.Stage.Waves[0].SetEnemyParty(Battle, Enemies);
        Battle.SetBattleParty(Players);
        // Users are built before the party that holds them, so the links back to the battle and
        // the party can only be set here, once both exist.
        foreach (var party in new[] { Players, Enemies })
        {
            party.SetBattleData(Battle);
            foreach (var user in party.BattleUsers)
                user.SetBattleParty(party);
        }
        // Everyone aims at the first user opposite: with three players and two enemies, all three
        // players target enemy 0 and both enemies target "anna".
        foreach (var user in Players.BattleUsers)
            user.SetTargettingBattleUser(Enemies.BattleUsers[0]);
        foreach (var user in Enemies.BattleUsers)
            user.SetTargettingBattleUser(Players.BattleUsers[0]);
    }

    /// <summary>
    /// The name function gets the user's id and the character's index and returns the character's
    /// id. Only "anna" is marked as the own user, which must match the user ids set on Battle.
    /// </summary>
    static BattleUser User(string id, int characters, Func<string, int, string> name)
    {
        var user = new BattleUser
        {
            Id = id,
            IsMyUser = id == "anna",
            IsActive = true,
            IsWaveActive = true,
        };
        user.BattleCharacters =
        [
            .. Enumerable
                .Range(0, characters)
                .Select(i =>
                {
                    // The delegates stand in for rules from outside the character: it counts as
                    // active just when asked about as the front one, and KP recovery returns 0 and
                    // leaves the ref value as it was.
                    var character = new BattleCharacter
                    {
                        Id = name(id, i),
                        Index = i,
                        Attribute = Attribute.WATER,
                        JammingResist = JammingResist.EmptySet(),
                        DebuffResist = DebuffResist.EmptySet(),
                        IsActiveDelegate = isFront => isFront,
                        RecoverKpDelegate = (BattleCharacter _, ref long _) => 0,
                    };
                    character.SetBattleUser(user);
                    // Only the character at index 0 gets true here, the same one that is made the
                    // user's active character below; keep the two in step.
                    character.InitParam(
                        new ParameterData
                        {
                            Hp = 2000,
                            PhysicalAttack = 1000,
                            MagicAttack = 1000,
                            PhysicalDefense = 1100,
                            MagicDefense = 1100,
                            Critical = 0.05,
                            Speed = 100,
                        },
                        i == 0,
                        0,
                        0.2,
                        100
                    );
                    return character;
                }),
        ];
        user.SetActiveBattleCharacter(user.BattleCharacters[0]);
        return user;
    }

    /// <summary>
    /// Only TriggerTrueValue is filled. The defaults give a hit of 100 and a duration of 20 on one
    /// target of the other side, so a caller names just what its case is about.
    /// </summary>
    public static SkillEffectData Effect(
        SkillEffectType effect,
        double x = 0,
        int intX = 0,
        int hit = 100,
        int duration = 20,
        double y = 0,
        EffectTarget target = EffectTarget.OTHER,
        EffectRange range = EffectRange.ONE
    ) =>
        new()
        {
            Effect = effect,
            Target = target,
            Range = range,
            TriggerTrueValue = new SKillEffectValue
            {
                ValueX = x,
                ValueY = y,
                IntValueX = intX,
                Hit = hit,
                Duration = duration,
            },
        };

    /// <summary>
    /// Every skill carries the same id, "skill", and the same costs, so two skills made here differ
    /// only in type and effects.
    /// </summary>
    public static SkillData Skill(SkillType type, params SkillEffectData[] effects) =>
        new()
        {
            SkillId = "skill",
            SkillType = type,
            Category = SkillCategory.PHYSICAL_ATTACK,
            Attribute = Attribute.NONE,
            SkillEffects = effects,
            CooldownTime = 30,
            Kp = 30,
            GainSp = 100,
        };

    /// <summary>Puts the battle's clock forward or back.</summary>
    public static void SetTime(float seconds) => BattleDateTime.ApplySnapshot(new() { ElapsedTime = seconds });

    /// <summary>Uses an effect at once.</summary>
    public List<SkillResult> Use(BattleCharacter who, SkillEffectData effect, int seed = 5, SkillType type = SkillType.SPECIAL)
    {
        // The seed is passed in afresh at each call, so nothing drawn in one use carries over to
        // the next, and a repeated use with the same seed starts from the same point.
        var results = Skills.ExecuteActiveSkill(who, Skill(type, effect), Attribute.NONE, 0, new(seed));
        // Executing only works out the results; this call puts them into force. It gets its own
        // copy of the list, so the returned list keeps its entries whatever is done to that copy.
        Skills.ApplySkillResult(who, [.. results!]);
        return results;
    }

    /// <summary>
    /// Without an id, the character's next sequence number makes a new one; pass an id to give two
    /// buffs the same one. A seconds of 0 stores an end time of 0 instead of one reckoned from the
    /// clock, while 20 ends the buff 20 seconds after now.
    /// </summary>
    public static void Give(
        BattleCharacter who,
        SkillEffectType effect,
        double x = 0,
        int intX = 0,
        int seconds = 20,
        string? id = null,
        EffectRange range = EffectRange.ONE,
        double y = 0
    ) =>
        who.Buff.AddActiveBuffStatus(
            BattleBuffSource.NONE,
            range,
            new BuffStatus
            {
                Id = id ?? $"{who.Id}_{who.NextSequence()}",
                Effect = effect,
                ValueX = x,
                ValueY = y,
                IntValueX = intX,
                StartTime = BattleDateTime.GetNow(),
                EndTime = seconds == 0 ? 0 : BattleDateTime.AddSeconds(seconds),
            }
        );
}

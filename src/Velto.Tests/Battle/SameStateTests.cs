using Velto.Workshop;

namespace Velto.Tests;

/// <summary>Members of a battle exchange what they do, never what comes of it: each must come to the same by himself.</summary>
public class SameStateTests : EngineTest
{
    static readonly SkillEffectType[] Effects = [.. Enum.GetValues<SkillEffectType>().Where(effect => effect != SkillEffectType.NONE)];

    readonly ApiSerializer<BattleSnapshotParty> _wire = new VeltoApiSerializer().Get<BattleSnapshotParty>();

    static Arena Member()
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

    static BattleSnapshotParty Stored(BattleParty party)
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

    byte[] State(Arena arena) => [.. _wire.Pack(Stored(arena.Players)), .. _wire.Pack(Stored(arena.Enemies))];

    /// <summary>The first member of two records that differs.</summary>
    static string? Difference(object? one, object? other) =>
        (one, other) switch
        {
            (ApiRecord, ApiRecord) => one.GetType()
                .GetProperties()
                .Select(property =>
                    Difference(property.GetValue(one), property.GetValue(other)) is { } found ? $"{property.Name}.{found}" : null
                )
                .FirstOrDefault(found => found is not null),
            (System.Collections.IList a, System.Collections.IList b) when a.Count == b.Count => Enumerable
                .Range(0, a.Count)
                .Select(i => Difference(a[i], b[i]) is { } found ? $"{i}.{found}" : null)
                .FirstOrDefault(found => found is not null),
            (System.Collections.IDictionary, System.Collections.IDictionary) => null,
            _ => Equals(one, other) ? null : $" {one} and {other}",
        };

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void TheSameActionsLeadToTheSameState(int course)
    {
        Place<BattleDateTime>();
        Arena[] members = [Member(), Member()];
        var dice = new Random(course);
        T Any<T>(IReadOnlyList<T> list) => list[dice.Next(list.Count)];
        for (var step = 0; step < 600; step++)
        {
            Arena.SetTime(10 + step * 0.2f);
            var isEnemy = dice.Next(3) == 0;
            var user = dice.Next(3);
            var seat = dice.Next(4);
            var seed = dice.Next();
            SkillEffectData Effect() =>
                new()
                {
                    Effect = Any(Effects),
                    Target = Any(Enum.GetValues<EffectTarget>()),
                    Range = Any(Enum.GetValues<EffectRange>()),
                    Dependence = Any(Enum.GetValues<SkillDependence>()),
                    BreakPoint = dice.Next(9),
                    TriggerTrueValue = new SKillEffectValue
                    {
                        ValueX = dice.NextDouble(),
                        ValueY = dice.NextDouble(),
                        IntValueX = dice.Next(60),
                        Hit = dice.Next(130),
                        Duration = dice.Next(1, 30),
                        MaxValue = dice.Next(900),
                    },
                    TriggerFalseValue =
                        dice.Next(2) == 0
                            ? null
                            : new SKillEffectValue
                            {
                                ValueX = 0.2,
                                Hit = 100,
                                Duration = 5,
                            },
                    Triggers =
                        dice.Next(3) > 0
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
            var skill = Arena.Skill(Any(new[] { SkillType.CHAIN, SkillType.CHARGE, SkillType.SPECIAL }), Effect(), Effect(), Effect());
            skill.Attribute = Attribute.DARK + dice.Next(6);
            skill.Category = (SkillCategory)dice.Next(1, 7);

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
                    member.Skills.ApplySwapCharacterResult(
                        member.Skills.ExecuteSwapActiveCharacter(who, who.BattleCharacters[seat])!,
                        false
                    );
                var random = new BattleRandom(seed);
                var results = member.Skills.ExecuteActiveSkill(who.ActiveBattleCharacter, skill, skill.Attribute, seat, random);
                member.Skills.ApplySkillResult(who.ActiveBattleCharacter, [.. results!]);
                foreach (var character in member.Players.GetBattleCharacters(true).Concat(member.Enemies.GetBattleCharacters(true)))
                {
                    foreach (var buff in character.Buff.GetExpireBuffs() ?? [])
                        character.Buff.DeleteActiveBuff(buff.Id);
                    if (step % 50 == 0)
                        character.Buff.ClearDeletedIds();
                }
            }
            var states = members.Select(State).ToArray();
            for (var i = 1; i < members.Length; i++)
                Assert.True(
                    states[i].AsSpan().SequenceEqual(states[0]),
                    $"Member {i} disagrees after step {step} ({string.Join(", ", skill.SkillEffects!.Select(effect => effect.Effect))}) about "
                        + $"{Difference(Stored(members[0].Players), Stored(members[i].Players))} {Difference(Stored(members[0].Enemies), Stored(members[i].Enemies))}"
                );

            if (step != 250)
                continue;
            // Somebody comes late, and learns what has happened from what the host has stored.
            var late = Member();
            late.Enemies.ApplySnapshot(_wire.Unpack(_wire.Pack(members[0].Enemies.GetBattleSnapshotParty())));
            late.Players.ApplySnapshot(_wire.Unpack(_wire.Pack(members[0].Players.GetBattleSnapshotParty())));
            members = [members[0], members[1], late];
            Assert.Equal(states[0], State(late));
        }
    }
}

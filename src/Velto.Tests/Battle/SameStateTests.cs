/*
 * Plays the same random turns on several arenas and demands that their states stay equal after
 * every step. Two members begin together; after step 250 a third is built from the first one's
 * packed snapshots and plays on with them. The states decide whether the test passes, while
 * Difference walks through the stored records to name the member that differs.
 */
using Velto.Workshop;

namespace Velto.Tests;

/// <summary>Members of a battle exchange what they do, never what comes of it: each must come to the same by himself.</summary>
public class SameStateTests : EngineTest
{
    /// <summary>
    /// The latecomer's snapshots go through this serializer, so a value lost in packing shows up as
    /// a disagreement too.
    /// </summary>
    readonly ApiSerializer<BattleSnapshotParty> _wire = new VeltoApiSerializer().Get<BattleSnapshotParty>();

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
        Arena[] members = [RandomTurns.Member(), RandomTurns.Member()];
        var turns = new RandomTurns(course);
        for (var step = 0; step < RandomTurns.Length; step++)
        {
            var skill = turns.Play(members);
            var states = members.Select(RandomTurns.State).ToArray();
            // Member 0 is the measure for the others. Difference passes over dictionaries, so a
            // disagreement that lies in one of them fails here without being named in the message.
            for (var i = 1; i < members.Length; i++)
                Assert.True(
                    states[i].AsSpan().SequenceEqual(states[0]),
                    $"Member {i} disagrees after step {step} ({string.Join(", ", skill.SkillEffects!.Select(effect => effect.Effect))}) about "
                        + $"{Difference(RandomTurns.Stored(members[0].Players), RandomTurns.Stored(members[i].Players))} {Difference(RandomTurns.Stored(members[0].Enemies), RandomTurns.Stored(members[i].Enemies))}"
                );

            // Late enough for the arenas to carry the traces of 251 turns, as steps count from 0.
            if (step != 250)
                continue;
            // Somebody comes late, and learns what has happened from what the host has stored.
            var late = RandomTurns.Member();
            // Packing and unpacking gives the latecomer records of his own, as if they had come
            // over the network.
            late.Enemies.ApplySnapshot(_wire.Unpack(_wire.Pack(members[0].Enemies.GetBattleSnapshotParty())));
            late.Players.ApplySnapshot(_wire.Unpack(_wire.Pack(members[0].Players.GetBattleSnapshotParty())));
            // From the next step on the latecomer is given the same turns and is compared as
            // member 2.
            members = [members[0], members[1], late];
            // states[0] was taken before the snapshots, so this also holds the latecomer to the
            // state that the step itself left behind.
            Assert.Equal(states[0], RandomTurns.State(late));
        }
    }
}

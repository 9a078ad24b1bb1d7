using System.Globalization;
using R3;

namespace Velto.Workshop;

/// <summary>What a member's battle looked like before each command. Those who have done the same must have the same in it.</summary>
/// <remarks>Only what commands decide: KP, SP and the pace of ticks follow each member's own clock.</remarks>
sealed class Ledger
{
    const int LastCommands = 8;

    readonly BaseBattleWork _battle;
    readonly OrderedDictionary<string, (string Command, string State)> _pages = [];

    public Ledger(BaseBattleWork battle)
    {
        _battle = battle;
        ((BattleCommandManagerBase)battle.BattleCommandManager).OnDequeueCommandObservable.Subscribe(command =>
            _pages[command.CommandData.Id] = ($"{command.CommandData}", State())
        );
    }

    string State() =>
        string.Create(CultureInfo.InvariantCulture, $"wave {_battle.CurrentWaveIndex}")
        + Describe(_battle.PlayerParty)
        + Describe(_battle.CurrentEnemyParty);

    static string Describe(BattleParty party) =>
        string.Concat(
            party.BattleUsers.Select(user =>
                $"\n{user.Id} front {user.ActiveBattleCharacter?.Id} at {user.TargettingBattleUser?.Id}"
                + string.Concat(
                    user.BattleCharacters.Select(character =>
                        $"\n  {character.Id} {character.Hp} [{string.Join(' ', character.Buff.ActiveBuffs.Select(buff => $"{buff.Effect}:{buff.Id}").Order())}]"
                    )
                )
            )
        );

    /// <summary>The first command before which two members saw different things, with those that led to it; none when all agree.</summary>
    public static string? Disagreement(IReadOnlyList<Ledger> members)
    {
        var first = members[0];
        for (var at = 0; at < first._pages.Count; at++)
        {
            var (id, page) = first._pages.GetAt(at);
            foreach (var (member, other) in members.Skip(1).Index())
            {
                if (!other._pages.TryGetValue(id, out var theirs) || theirs.State == page.State)
                    continue;
                var lines = page.State.Split('\n').Zip(theirs.State.Split('\n')).Where(static pair => pair.First != pair.Second).Take(3);
                return $"Member {member + 1} disagrees with member 0:\n{string.Join('\n', lines.Select(static pair => $"  {pair.First}\n  {pair.Second}"))}\nafter\n"
                    + string.Join(
                        '\n',
                        Enumerable
                            .Range(Math.Max(0, at - LastCommands), Math.Min(at, LastCommands))
                            .Select(i => "  " + first._pages.GetAt(i).Value.Command)
                    );
            }
        }
        return null;
    }
}

using Velto.Server;

namespace Velto.Workshop;

/// <summary>With colleagues beside him a player must still be somebody.</summary>
sealed class HelpersWay : IWay
{
    const double LeastShare = 0.25,
        MostLast = 0.2;

    public string Name => "helpers";

    public IEnumerable<Measured> Measure(int seed)
    {
        var fights = Ways.Each(Enumerable.Range(seed, 4), Fight).SelectMany(static fights => fights).ToList();
        var share = fights.Average(static fight => fight.Share);
        var last = fights.Count(static fight => fight.Place == 4);
        yield return new("his share of the damage, on auto", $"{share:0%}", $"at least {LeastShare:0%}", share >= LeastShare);
        yield return new(
            "he is last",
            $"in {last} of {fights.Count} fights, first in {fights.Count(static fight => fight.Place == 1)}",
            "in at most one of five",
            last <= MostLast * fights.Count
        );
    }

    /// <summary>Every second battle of the story with a party that fits it.</summary>
    static List<(double Share, int Place)> Fight(int seed)
    {
        using var server = Ways.Open(seed);
        using var fighter = new Fighter(server);
        return
        [
            .. server
                .Api.Data.All<QuestRow>()
                .Where(static quest => quest.category == "main" && quest.wave is { Length: > 0 })
                .Where((_, index) => index % 2 == seed % 2)
                .Select(quest =>
                {
                    fighter.Change((player, call) => Parties.Prepare(player, call, quest));
                    fighter.Begin(quest, alone: false);
                    fighter.FightToItsEnd();
                    var battle = fighter.Work.BattleData!;
                    var damages = battle.Party.BattleUsers.ToDictionary(static user => user.Id, user => battle.GetTotalDamage(user.Id));
                    var his = damages[UnseenGame.UserId];
                    return (his / Math.Max(1.0, damages.Values.Sum()), 1 + damages.Values.Count(damage => damage > his));
                }),
        ];
    }
}

using Velto.Server;

namespace Velto.Workshop;

/// <summary>A draw shows one rarity, so whoever is drawn must bring a weapon that is as rare as he is.</summary>
sealed class PeopleBringTheirWeapon : ICheck
{
    public IEnumerable<Finding> Run(GameData data)
    {
        foreach (var odds in data.All<GachaOddsRow>())
        foreach (var person in odds.prizes.Select(prize => data.Find<CharacterRow>(prize.id)).OfType<CharacterRow>())
        {
            var weapon = data.Find<WeaponRow>(data.Find<CompanionRow>(person.character_id)?.weapon_id);
            if (weapon?.rarity != person.rarity)
                yield return new(
                    data.PlaceOf("gacha_odds", odds.gacha_set_id),
                    $"'{person.character_id}' needs a weapon of {person.rarity} in the table \"companion\""
                );
        }
    }
}

namespace Velto.Server;

// Weapons, from the day the tide brings them.
partial class Player
{
    /// <summary>A weapon that this player holds; naming somebody else's finds nothing.</summary>
    public UserWeapon Weapon(string? userWeaponId) =>
        Weapons.Find(weapon => weapon.user_weapon_id == userWeaponId) ?? throw new Refusal($"there is no weapon '{userWeaponId}' here");

    public UserWeapon AddWeapon(Call call, string weaponId, int level = 1)
    {
        var row = call.Data.Get<WeaponRow>(weaponId);
        var weapon = new UserWeapon
        {
            user_weapon_id = Call.NewId(),
            weapon_id = weaponId,
            level = level,
            exp = Levels.Row(call.Data, "weapon_needed", level).exp,
            time = new() { create = call.Now, update = call.Now },
            skill_tree = [],
            active_skill =
            [
                new()
                {
                    skill_id = row.default_skill,
                    level = 1,
                    time = new() { create = call.Now },
                },
            ],
            passive_skill =
                row.passive_skill == null
                    ? null
                    : new()
                    {
                        skill_id = row.passive_skill,
                        level = 1,
                        time = new() { create = call.Now },
                    },
        };
        Weigh(call.Data, weapon);
        Weapons.Add(weapon);
        if (!WeaponBook.Exists(known => known.weapon_id == weaponId))
            WeaponBook.Add(
                new()
                {
                    weapon_id = weaponId,
                    time = new() { create = call.Now },
                }
            );
        return weapon;
    }

    /// <summary>Takes weapons away for good, out of every deck too. A locked one is never lost by mistake.</summary>
    public List<UserWeapon> SpendWeapons(Call call, ICollection<string>? userWeaponIds, string? except = null)
    {
        var spent = (userWeaponIds ?? []).Distinct().Select(Weapon).ToList();
        if (spent.Find(weapon => weapon.locked || weapon.user_weapon_id == except) is { } kept)
            throw new Refusal($"the weapon '{kept.user_weapon_id}' is kept");
        TakeAway(call, spent);
        foreach (var weapon in spent)
            Notes.ForgottenSkills.Remove(weapon.user_weapon_id);
        return spent;
    }

    /// <summary>Whoever carries one of them lays it down.</summary>
    public void TakeAway(Call call, List<UserWeapon> weapons)
    {
        Weapons.RemoveAll(weapons.Contains);
        var gone = weapons.ConvertAll(weapon => weapon.user_weapon_id);
        foreach (var character in Decks.SelectMany(deck => deck.characters))
            Strip(call, character, gone);
        foreach (var weapon in weapons)
            weapon.installed = false;
    }

    /// <summary>With what their trees have forgotten, so that the screen can say how it would come back.</summary>
    UserGetWeaponResponseDto TellWeapons()
    {
        foreach (var (id, levels) in Notes.ForgottenSkills)
            Weapons
                .Find(weapon => weapon.user_weapon_id == id)
                ?.forgotten_skill = [
                    .. levels.Select(static skill => new UserGetWeaponActiveSkillResponseData
                    {
                        skill_id = skill.Key,
                        level = skill.Value,
                    }),
                ];
        return new() { list = [.. Weapons] };
    }

    /// <summary>Writes down what a weapon is worth now.</summary>
    public static void Weigh(GameData data, UserWeapon weapon)
    {
        var param = Parameters.Of(data, data.Get<WeaponRow>(weapon.weapon_id), weapon.level, weapon.evolution, weapon.skill_tree);
        weapon.power = new()
        {
            hp = param.hp,
            physical_attack = param.physical_attack,
            physical_defense = param.physical_defense,
            magic_attack = param.magic_attack,
            magic_defense = param.magic_defense,
            total = Parameters.Total(param),
        };
    }
}

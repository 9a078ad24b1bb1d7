namespace Velto.Server;

/// <summary>The polishing bench: everything that changes a weapon.</summary>
static class WeaponCalls
{
    /// <summary>One time in eight the polish goes further than it should.</summary>
    const int GreatSuccessPercent = 12;
    const double GreatSuccessRate = 1.5;

    [Endpoint("weapon.enhance")]
    internal static WeaponEnhanceResponseDto Enhance(
        Call call,
        string weaponId,
        List<string>? weapons,
        WeaponEnhanceConsumptionItemsDto[]? items,
        List<string>? notes
    )
    {
        var player = call.Player;
        var weapon = player.Weapon(weaponId);
        var row = call.Data.Get<WeaponRow>(weapon.weapon_id);
        if ((weapons?.Count ?? 0) + (items?.Length ?? 0) + (notes?.Count ?? 0) == 0)
            throw new Refusal("nothing to polish with");

        var exp = 0;
        foreach (var item in items ?? [])
        {
            if (item.quantity < 1)
                throw new Refusal("less than nothing of an item");
            if (call.Data.Get<ItemRow>(item.item_id).type != "enhance")
                throw new Refusal($"{item.item_id} is no polish");
            player.AddItem(call, item.item_id, -item.quantity);
            exp = checked(exp + call.Data.Get<ItemRow>(item.item_id).exp * item.quantity);
        }
        var spent = player.SpendWeapons(call, weapons, except: weaponId);
        foreach (var other in spent)
        {
            var rarity = call.Data.Get<WeaponRow>(other.weapon_id).rarity.ToLowerInvariant();
            exp = checked(exp + Levels.Row(call.Data, "weapon_resource_" + rarity, other.level).exp);
        }
        var raised = Raise(call, weapon, row, spent, notes ?? []);

        var highest = Levels.HighestOf(call.Setting, row, weapon.limit_break, weapon.liberation);
        var most = Levels.Row(call.Data, "weapon_needed", highest).exp;
        // Where the usual polish is enough for the highest level, nothing could be greater.
        var great = exp > 0 && call.Random.Next(100) < GreatSuccessPercent && (long)weapon.exp + exp < most;
        weapon.exp = (int)Math.Min(weapon.exp + exp * (great ? GreatSuccessRate : 1), most);
        weapon.level = Math.Min(Levels.Reached(call.Data, "weapon_needed", weapon.exp), highest);
        Changed(call, weapon);
        call.Count("enhance");
        return new()
        {
            exp = weapon.exp,
            level = weapon.level,
            great_success = great,
            skill = new()
            {
                active = weapon.active_skill.AllAs<WeaponEnhanceActiveResponseData>().ToArray(),
                passive = weapon.passive_skill?.As<WeaponEnhancePassiveResponseData>(),
                flash = weapon.skill_flash?.As<WeaponEnhanceFlashResponseData>(),
            },
            up_skill = raised,
        };
    }

    /// <summary>Skills rise with spares that know them and with notes about them; a passive one by chance, as the screen says.</summary>
    static WeaponEnhanceUpSkillResponseData? Raise(Call call, UserWeapon weapon, WeaponRow row, List<UserWeapon> spent, List<string> notes)
    {
        var setting = call.Setting.skill;
        var active = new List<WeaponEnhanceActiveResponseData>();
        var items = notes.ConvertAll(id => call.Data.Get<ItemRow>(id));
        // An idea is a skill like those that the weapon has learnt.
        IEnumerable<(string Id, int Level)> skills = weapon.active_skill.Select(skill => (skill.skill_id, skill.level));
        var idea = weapon.skill_flash;
        if (idea != null)
            skills = skills.Append((idea.skill_id, idea.level));
        foreach (var item in items)
        {
            if (
                item.type != "skillup"
                || !skills.Any(skill => skill.Level < setting.active_skill_max_level && Teaches(call.Data, item, row, skill.Id))
            )
                throw new Refusal($"{item.item_id} teaches this weapon nothing");
            call.Player.AddItem(call, item.item_id, -1);
        }
        int Risen(string skillId, int level) =>
            Math.Min(
                level
                    + spent.Count(other => call.Data.Get<WeaponRow>(other.weapon_id).active_skill_ids?.Contains(skillId) == true)
                    + items.Count(item => Teaches(call.Data, item, row, skillId)),
                setting.active_skill_max_level
            );
        foreach (var skill in weapon.active_skill)
        {
            var level = Risen(skill.skill_id, skill.level);
            if (level == skill.level)
                continue;
            skill.level = level;
            skill.time.update = call.Now;
            active.Add(skill.As<WeaponEnhanceActiveResponseData>());
        }
        WeaponEnhanceFlashResponseData? flash = null;
        if (idea != null && Risen(idea.skill_id, idea.level) is var risen && risen > idea.level)
        {
            idea.level = risen;
            idea.time.update = call.Now;
            flash = idea.As<WeaponEnhanceFlashResponseData>();
        }

        WeaponEnhancePassiveResponseData? passive = null;
        if (
            weapon.passive_skill is { } own
            && own.level
                < Levels.ByRarity(
                    row.rarity,
                    setting.auto_skill_max_level_n,
                    setting.auto_skill_max_level_r,
                    setting.auto_skill_max_level_sr,
                    setting.auto_skill_max_level_ssr
                )
        )
        {
            var points = spent
                .Where(other => other.passive_skill?.skill_id == own.skill_id)
                .Sum(other =>
                    Levels
                        .ByRarity(
                            call.Data.Get<WeaponRow>(other.weapon_id).rarity,
                            setting.material_point_auto_skill_up_n,
                            setting.material_point_auto_skill_up_r,
                            setting.material_point_auto_skill_up_sr,
                            setting.material_point_auto_skill_up_ssr
                        )
                        .ElementAtOrDefault(other.passive_skill.level - 1)
                );
            if (call.Random.Next(setting.necessary_point_auto_skill_up[own.level - 1]) < points)
            {
                own.level++;
                own.time.update = call.Now;
                passive = own.As<WeaponEnhancePassiveResponseData>();
            }
        }
        return active.Count == 0 && passive == null && flash == null
            ? null
            : new()
            {
                active = [.. active],
                passive = passive,
                flash = flash,
            };
    }

    internal static bool Teaches(GameData data, ItemRow item, WeaponRow weapon, string skillId)
    {
        var (category, attribute, type) =
            data.Find<SkillChainMasterResponseData>(skillId) is { } chain ? (chain.category, chain.attribute, "chain")
            : data.Find<SkillChargeMasterResponseData>(skillId) is { } charge ? (charge.category, charge.attribute, "charge")
            : ("", "", "");
        return item.rarity == weapon.rarity
            && item.attribute == attribute
            && item.skillup_category == category
            && (item.skillup_type is "none" or null || item.skillup_type == type);
    }

    [Endpoint("weapon.evolve")]
    static WeaponEvolveResponseDto Evolve(Call call, string weaponId)
    {
        var weapon = call.Player.Weapon(weaponId);
        var row = call.Data.Get<WeaponRow>(weapon.weapon_id);
        var setting = call.Setting.weapon;
        if (row.evolution == null || weapon.evolution >= setting.max_evolution)
            throw new Refusal("this weapon is what it meant to be");
        call.Player.Pay(call, row.evolution.consumption_set_id);
        call.Player.PayPoints(
            "gold",
            Levels.ByRarity(
                row.rarity,
                setting.evolution_gold_cost_n,
                setting.evolution_gold_cost_r,
                setting.evolution_gold_cost_sr,
                setting.evolution_gold_cost_ssr
            )
        );
        weapon.evolution++;
        Changed(call, weapon);
        call.Count("evolve");
        return new() { evolution = weapon.evolution };
    }

    [Endpoint("weapon.liberate")]
    static WeaponLiberateResponseDto Liberate(Call call, string weaponId)
    {
        var weapon = call.Player.Weapon(weaponId);
        var row = call.Data.Get<WeaponRow>(weapon.weapon_id);
        if (
            row.liberation == null
            || weapon.liberation >= call.Setting.weapon.max_liberation
            || weapon.limit_break < call.Setting.weapon.max_limit_break
            || weapon.level < Levels.HighestOf(call.Setting, row, weapon.limit_break, weapon.liberation)
        )
            throw new Refusal("this weapon is not ready to go home");
        call.Player.Pay(call, row.liberation.consumption_set_id);
        weapon.liberation++;
        Changed(call, weapon);
        return new() { liberation = weapon.liberation };
    }

    [Endpoint("weapon.limitBreak")]
    static WeaponLimitBreakResponseDto LimitBreak(Call call, string weaponId, List<string>? spares)
    {
        var weapon = call.Player.Weapon(weaponId);
        var row = call.Data.Get<WeaponRow>(weapon.weapon_id);
        var setting = call.Setting.weapon;
        var spent = call.Player.SpendWeapons(call, spares, except: weaponId);
        if (spent.Count == 0 || spent.Exists(other => other.weapon_id != weapon.weapon_id))
            throw new Refusal("only spares of the same weapon will do");
        // Each spare counts once, whatever limits it has broken itself: so the screen promises it.
        var reached = weapon.limit_break + spent.Count;
        if (reached > setting.max_limit_break)
            throw new Refusal("this weapon has no limits left for so many spares");
        var costs = Levels.ByRarity(
            row.rarity,
            setting.limit_break_gold_cost_n,
            setting.limit_break_gold_cost_r,
            setting.limit_break_gold_cost_sr,
            setting.limit_break_gold_cost_ssr
        );
        call.Player.PayPoints("gold", Enumerable.Range(weapon.limit_break, spent.Count).Sum(costs.ElementAtOrDefault));
        weapon.limit_break = reached;
        Changed(call, weapon);
        call.Count("limit_break");
        return new() { limit_break = weapon.limit_break };
    }

    [Endpoint("weapon.updateSkillTree")]
    internal static WeaponUpdateSkillTreeResponseDto LearnNode(Call call, string weaponId, int node)
    {
        var weapon = call.Player.Weapon(weaponId);
        var row = call.Data.Get<WeaponRow>(weapon.weapon_id);
        var tree = row.skill_tree ?? [];
        var known = call.Player.Notes.ForgottenSkills.GetValueOrDefault(weaponId);
        // The screen asks for a node that may lie further up; everything on the way is learnt with it.
        for (var next = node; next > 0 && !weapon.skill_tree.Contains(next); next = SkillTreeNodeUtils.GetParentId(next))
        {
            var effect =
                tree.FirstOrDefault(each => each.tree_node_id == next)?.tree_effect
                ?? throw new Refusal($"this weapon's tree has no node {next}");
            weapon.skill_tree.Add(next);
            if (effect.skill_id != null && weapon.active_skill.All(skill => skill.skill_id != effect.skill_id))
                weapon.active_skill =
                [
                    .. weapon.active_skill,
                    new()
                    {
                        skill_id = effect.skill_id,
                        level = known?.GetValueOrDefault(effect.skill_id, 1) ?? 1,
                        time = new() { create = call.Now },
                    },
                ];
            call.Count("learn");
        }
        if (SkillTreeNodeUtils.GetOwnSkillTreePoint(Enum.Parse<Rarity>(row.rarity), weapon.level, [.. weapon.skill_tree]) < 0)
            throw new Refusal("not enough points for this node");
        Changed(call, weapon);
        return new() { skill_tree = weapon.skill_tree };
    }

    [Endpoint("weapon.resetSkillTree")]
    static WeaponResetSkillTreeResponseDto ResetTree(Call call, string weaponId)
    {
        var weapon = call.Player.Weapon(weaponId);
        var row = call.Data.Get<WeaponRow>(weapon.weapon_id);
        if (weapon.skill_tree.Count == 0)
            throw new Refusal("this weapon has learnt nothing yet");
        call.Player.PayPoints(
            "gold",
            SkillTreeNodeUtils.GetUsedSkillTreePoint(Enum.Parse<Rarity>(row.rarity), [.. weapon.skill_tree])
                * call.Setting.weapon.skill_tree_reset_unit_gold
        );
        var learnt = row
            .skill_tree.Where(node => weapon.skill_tree.Contains(node.tree_node_id))
            .Select(node => node.tree_effect.skill_id)
            .ToHashSet();
        learnt.Remove(row.default_skill);
        var forgotten = weapon.active_skill.ToLookup(skill => learnt.Contains(skill.skill_id));
        weapon.active_skill = [.. forgotten[false]];
        var levels = call.Player.Notes.ForgottenSkills.GetValueOrDefault(weaponId) ?? [];
        foreach (var skill in forgotten[true])
            levels[skill.skill_id] = skill.level;
        call.Player.Notes.ForgottenSkills[weaponId] = levels;
        weapon.skill_tree.Clear();
        call.Player.ForgetSkills(call, weapon.user_weapon_id, learnt);
        Changed(call, weapon);
        return new() { success = true };
    }

    [Endpoint("weapon.sell")]
    static WeaponSellResponseDto Sell(Call call, List<string>? weapons)
    {
        var gold = call
            .Player.SpendWeapons(call, weapons)
            .Sum(weapon => Levels.ByRarity(call.Data.Get<WeaponRow>(weapon.weapon_id).rarity, 50, 500, 1500, 5000));
        call.Player.AddPoints(call, "gold", gold);
        return new() { gold = gold };
    }

    [Endpoint("weapon.dissolve")]
    static WeaponDissolveResponseDto Dissolve(Call call, List<string>? weapons)
    {
        var setting = call.Setting.weapon;
        var gold = 0;
        foreach (var weapon in call.Player.SpendWeapons(call, weapons))
        {
            var row = call.Data.Get<WeaponRow>(weapon.weapon_id);
            gold += Levels.ByRarity(
                row.rarity,
                setting.dissolve_gold_price_n,
                setting.dissolve_gold_price_r,
                setting.dissolve_gold_price_sr,
                setting.dissolve_gold_price_ssr
            );
            foreach (var reward in (row.dissolve?.rewards).AllAs<RewardDto>())
            {
                if (reward.reward_type != "stone")
                    reward.quantity *= weapon.limit_break + 1;
                call.Player.Give(call, reward, row.name);
            }
        }
        call.Player.AddPoints(call, "gold", gold);
        return new() { gold = gold };
    }

    [Endpoint("weapon.updateLocked")]
    static WeaponUpdateLockedResponseDto Lock(Call call, string weaponId, bool locked)
    {
        call.Player.Weapon(weaponId).locked = locked;
        return new() { locked = locked };
    }

    static void Changed(Call call, UserWeapon weapon)
    {
        weapon.time.update = call.Now;
        Player.Weigh(call.Data, weapon);
    }
}

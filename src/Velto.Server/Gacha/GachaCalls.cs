namespace Velto.Server;

/// <summary>The Claims Arch: ring the bell, see who the tide has brought.</summary>
static class GachaCalls
{
    [Endpoint("gacha.createToken")]
    static GachaCreateTokenResponseDto CreateToken(Call call) => new() { token = call.Player.Notes.GachaToken = Call.NewId() };

    [Endpoint("gacha.draw")]
    static GachaDrawResponseDto Draw(Call call, string gachaId, string? token, int count, int step)
    {
        var player = call.Player;
        if (token == null || token != player.Notes.GachaToken)
            throw new Refusal("this draw has been made already");
        var gacha = call.Data.Get<GachaMasterResponseData>(gachaId);
        var set =
            call.Data.All<GachaSetMasterResponseData>().FirstOrDefault(set => set.gacha_ids.Contains(gachaId))
            ?? throw new Refusal($"'{gachaId}' stands in no arch");
        var continuous = gacha.draw_type == "continuous";
        if (count < 1 || count > (continuous ? gacha.max_continuous_draw_count : 1))
            throw new Refusal("nobody draws that often");
        if (
            set.term != null && !Conditions.Open(call, set.term.start, set.term.end)
            || gacha.term != null && !Conditions.Open(call, gacha.term.start, gacha.term.end)
        )
            throw new Refusal("condition.time.after_end", "this arch is closed");
        var stepGroup = call
            .Data.All<StepGachaSetGroupMasterResponseData>()
            .FirstOrDefault(group => group.gacha_sets.Any(each => each.gacha_set_id == set.gacha_set_id));
        Conditions.Demand(call, stepGroup?.condition_set_id, set.name);
        if (stepGroup != null)
            TakeStep(call, stepGroup, set.gacha_set_id, step);

        var counts = Of(call, gachaId);
        var price = Price(gacha, counts);
        for (var i = 0; i < count; i++)
        {
            // A limit holds for each draw of several.
            Conditions.Demand(call, set.condition_set_id, set.name);
            Conditions.Demand(call, gacha.condition_set_id, gacha.name);
            counts.execute_count.total++;
            counts.execute_count.daily++;
        }
        counts.time.update = call.Now;
        player.Pay(call, price, count);

        var draws = continuous ? count : Math.Max(1, gacha.bulk_draw_count);
        var box = call.Data.All<EventGachaSetMasterResponseData>().FirstOrDefault(each => each.gacha_set_id == set.gacha_set_id);
        var rewards = new List<GachaDrawRewardsResponseData>();
        for (var i = 0; i < draws; i++)
            rewards.Add(
                box != null ? EventBoxes.Draw(call, box) : DrawOne(call, set, gacha.fixed_rarities?.ElementAtOrDefault(draws - 1 - i))
            );
        var bonus = (gacha.bonuses ?? []).SelectMany(each => each.rewards).AllAs<RewardDto>();
        foreach (var reward in bonus)
            player.Give(call, reward, gacha.name);
        call.Count("draw", amount: draws);
        return new()
        {
            rewards = [.. rewards],
            token = player.Notes.GachaToken = Call.NewId(),
            bonus_rewards = bonus,
        };
    }

    /// <summary>The price of the next draw, which may be a special one for the first of all or of the day.</summary>
    static string Price(GachaMasterResponseData gacha, UserGetGachaListResponseData counts)
    {
        var next = 1 + (gacha.discount?.type == "daily" ? counts.execute_count.daily : counts.execute_count.total);
        return gacha.discount?.prices?.FirstOrDefault(price => price.count == next)?.consumption_set_id ?? gacha.consumption_set_id;
    }

    /// <summary>One thing out of the arch. A fixed rarity is the least that comes.</summary>
    static GachaDrawRewardsResponseData DrawOne(Call call, GachaSetMasterResponseData set, string? atLeast)
    {
        var odds = call.Data.Get<GachaOddsRow>(set.gacha_set_id);
        var rarity = Pick(call, odds.Chances(atLeast), chance => chance.Chance).Rarity;
        return Give(call, Pick(call, odds.prizes.Where(prize => prize.RarityIn(call.Data) == rarity), prize => prize.weight));
    }

    static GachaDrawRewardsResponseData Give(Call call, GachaPrizeRow prize)
    {
        var player = call.Player;
        var id = prize.id;
        switch (id.Split('-')[0])
        {
            case "character":
                // His page is about him: a weapon that the player had before makes him no less new.
                var isNew = player.AddCharacter(call, id);
                var brought = GiveWeapon(call, call.Data.Get<CompanionRow>(id).weapon_id);
                brought.character_id = id;
                brought.is_new = isNew;
                return brought;
            case "weapon":
                return GiveWeapon(call, id);
            case "item":
                player.AddItem(call, id, prize.quantity);
                return new()
                {
                    item_id = id,
                    type = "item",
                    quantity = prize.quantity,
                };
            default:
                player.Give(
                    call,
                    new()
                    {
                        reward_type = "point",
                        type = id,
                        quantity = prize.quantity,
                    },
                    ""
                );
                return new() { type = id, quantity = prize.quantity };
        }
    }

    internal static bool IsNew(Call call, string weaponId) => !call.Player.WeaponBook.Exists(known => known.weapon_id == weaponId);

    static GachaDrawRewardsResponseData GiveWeapon(Call call, string id)
    {
        var isNew = IsNew(call, id);
        call.Player.Give(
            call,
            new()
            {
                reward_type = "weapon",
                weapon_id = id,
                quantity = 1,
                level = 1,
            },
            "From the Claims Arch"
        );
        return new()
        {
            weapon_id = id,
            is_new = isNew,
            type = "weapon",
            quantity = 1,
        };
    }

    internal static T Pick<T>(Call call, IEnumerable<T> choices, Func<T, int> weight)
    {
        var all = choices.ToList();
        var left = call.Random.Next(all.Sum(weight));
        foreach (var choice in all)
            if ((left -= weight(choice)) < 0)
                return choice;
        throw new InvalidDataException("there is nothing to draw from");
    }

    static void TakeStep(Call call, StepGachaSetGroupMasterResponseData group, string setId, int step)
    {
        var mine = call.Player.StepGachas.Find(each => each.step_gacha_set_group_id == group.step_gacha_set_group_id);
        if (mine == null)
            call.Player.StepGachas.Add(mine = new() { step_gacha_set_group_id = group.step_gacha_set_group_id, time = new() });
        if (
            step != mine.current_step
            || group.loop_target == -1 && mine.total_step > group.last_step
            || group.gacha_sets.ElementAtOrDefault(step)?.gacha_set_id != setId
        )
            throw new Refusal("this step is behind you, or not reached yet");
        mine.total_step++;
        mine.current_step = step < group.last_step ? step + 1 : Math.Max(0, group.loop_target);
        mine.time.update = call.Now;
    }

    static UserGetGachaListResponseData Of(Call call, string gachaId)
    {
        var counts = call.Player.Gachas.Find(each => each.gacha_id == gachaId);
        if (counts == null)
            call.Player.Gachas.Add(
                counts = new()
                {
                    gacha_id = gachaId,
                    execute_count = new(),
                    time = new(),
                }
            );
        return counts;
    }
}

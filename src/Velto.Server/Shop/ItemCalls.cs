/*
 * Calls that take items or currency from the player's record and credit gold, stamina or rewards
 * in return. Selling, drinking and exchanging check the request first and throw a Refusal before
 * they take anything, then take the price, then give. The exchange also keeps counts for each
 * offer in Player.Exchanges, which decide both its limits and its stepped price.
 */
namespace Velto.Server;

/// <summary>Things out of the bag: sold, drunk, or swapped at the counter.</summary>
static class ItemCalls
{
    /// <summary>Items whose time is over are bought back; the client says so when it opens the bag. One that an update has left out lies there unseen until it is back.</summary>
    [Endpoint("item.check")]
    static ItemCheckResponseDto Check(Call call)
    {
        // An end of 0 means that the item never expires. Find lets items without a row drop out
        // here, so the Get in the sum below only meets rows that exist.
        var old = call
            .Player.Items.Where(item => call.Data.Find<ItemRow>(item.item_id)?.term is { end: > 0 } term && term.end < call.Now)
            .ToList();
        var price = old.Sum(item => item.quantity * call.Data.Get<ItemRow>(item.item_id).price);
        call.Player.Items.RemoveAll(old.Contains);
        call.Player.AddPoints(call, "gold", price);
        // The price sent back is the player's whole gold after the sale, not the proceeds; 0 says
        // that nothing was bought back.
        return new()
        {
            price = price == 0 ? 0 : call.Player.Gold,
            list = [.. old.Select(item => new ItemCheckListResponseData { item_id = item.item_id, quantity = item.quantity })],
        };
    }

    [Endpoint("item.sell")]
    static ItemSellResponseDto Sell(Call call, string itemId, int quantity)
    {
        // The quantity is negated below, so a negative one would add items and take gold.
        if (quantity < 1)
            throw new Refusal("nobody buys less than one");
        call.Player.AddItem(call, itemId, -quantity);
        // An overflowing product throws here instead of wrapping round to a wrong amount of gold.
        call.Player.AddPoints(call, "gold", checked(call.Data.Get<ItemRow>(itemId).price * quantity));
        return new() { gold = call.Player.Gold };
    }

    [Endpoint("item.use")]
    static ItemUseResponseDto Use(Call call, string itemId)
    {
        var effect = call.Data.Get<ItemRow>(itemId).effect?.effect_type;
        var stamina = call.Player.Point("stamina");
        if (effect is not ("stamina_half" or "stamina_full"))
            throw new Refusal("nobody can drink that");
        // Refused before the item is taken, so a full player keeps his drink. The ceiling comes
        // from the settings, while the amount gained is reckoned from the player's own
        // stamina.max.
        if (stamina.current >= call.Setting.user.max_stamina)
            throw new Refusal("stamina.already_max", "nobody can hold more breath");
        call.Player.AddItem(call, itemId, -1);
        call.Player.AddPoints(call, "stamina", effect == "stamina_full" ? stamina.max : stamina.max / 2);
        return new() { stamina = stamina.As<ItemUseStaminaResponseData>() };
    }

    [Endpoint("exchange.execute")]
    static ExchangeExecuteResponseDto Exchange(Call call, string exchangeId, int count)
    {
        var row = call.Data.Get<ExchangeMasterResponseData>(exchangeId);
        var mine =
            call.Player.Exchanges.Find(each => each.exchange_id == exchangeId) ?? throw new Refusal("the counter opens with this tomorrow");
        // Only the type "multiple" may be swapped several times in one call; every other type
        // needs a count of exactly 1.
        if (count < 1 || count > 999 || row.type != "multiple" && count > 1)
            throw new Refusal("nobody swaps that often at once");
        Conditions.Demand(call, row.condition_set_id, row.name);
        if (
            row.limit is { } limit
            && (
                Over(limit.total, mine.count.total + count)
                || Over(limit.daily, mine.count.daily + count)
                || Over(limit.monthly, mine.count.monthly + count)
            )
        )
            throw new Refusal("the counter has no more of these for you");

        // The price climbs with the swaps already made: with three steps, totals 0 and 1 pay the
        // first and second, and 2 or more stay at the last. This must read the total before it is
        // raised below.
        if (row.type != "multiple" && row.extra is { Length: > 0 } steps)
            call.Player.Pay(call, steps[Math.Min(mine.count.total, steps.Length - 1)].consumption_set_id);
        else
            call.Player.Pay(call, row.consumption_set_id, count);
        mine.count.total += count;
        mine.count.daily += count;
        mine.count.monthly += count;
        mine.time.update = call.Now;
        var rewards = row.rewards.AllAs<RewardDto>();
        foreach (var reward in rewards)
        {
            // A reward without a quantity counts as one, so five swaps give five of it.
            reward.quantity = Math.Max(1, reward.quantity) * count;
            call.Player.Give(call, reward, "From the exchange");
        }
        call.Count("exchange", exchangeId);
        return new() { rewards = rewards };
    }

    /// <summary>
    /// The count includes the swaps now asked for, and a limit of 0 means none. With a limit of 5
    /// and 3 made, 2 more pass and 3 more do not.
    /// </summary>
    static bool Over(int limit, int count) => limit > 0 && count > limit;

    /// <summary>
    /// An empty category marks the offers of all categories. Offers whose row is gone or whose
    /// conditions are unmet stay as they are.
    /// </summary>
    [Endpoint("exchange.markRead")]
    static ExchangeMarkReadResponseDto MarkRead(Call call, string? category)
    {
        // What he can't see yet will be new to him.
        foreach (var exchange in call.Player.Exchanges)
            if (
                call.Data.Find<ExchangeMasterResponseData>(exchange.exchange_id) is { } row
                && (string.IsNullOrEmpty(category) || row.category == category)
                && Conditions.Met(call, row.condition_set_id)
            )
                exchange.read = true;
        return new() { success = true };
    }
}

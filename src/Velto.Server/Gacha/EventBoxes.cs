namespace Velto.Server;

/// <summary>Boxes of an event: everything in them can be drawn, and a box whose best prize is out may be changed for the next.</summary>
static class EventBoxes
{
    public static GachaDrawRewardsResponseData Draw(Call call, EventGachaSetMasterResponseData set)
    {
        var mine = Of(call, set);
        var left = Prizes(call, set, mine.current_box)
            .Select(prize => (Prize: prize, Left: prize.quantity - Drawn(mine, prize)))
            .Where(each => each.Left > 0)
            .ToList();
        if (left.Count == 0)
            throw new Refusal("this box is empty");
        var prize = GachaCalls.Pick(call, left, each => each.Left).Prize;
        var count = mine.prizes.FirstOrDefault(each => each.event_gacha_prize_id == prize.event_gacha_prize_id);
        if (count == null)
            mine.prizes = [.. mine.prizes, count = new() { event_gacha_prize_id = prize.event_gacha_prize_id }];
        count.count++;
        mine.time.update = call.Now;
        var reward = prize.rewards[0].As<RewardDto>();
        var isNew = reward.weapon_id is { Length: > 0 } weapon && GachaCalls.IsNew(call, weapon);
        call.Player.Give(call, reward, "From the event's box");
        return new()
        {
            weapon_id = reward.weapon_id,
            character_id = reward.character_id,
            item_id = reward.item_id,
            is_new = isNew,
            type = reward.reward_type == "point" ? reward.type : reward.reward_type,
            quantity = Math.Max(1, reward.quantity),
        };
    }

    [Endpoint("gacha.reset")]
    static GachaResetResponseDto Reset(Call call, string setId, int currentBox)
    {
        var set = call.Data.Get<EventGachaSetMasterResponseData>(setId);
        var mine = Of(call, set);
        var prizes = Prizes(call, set, mine.current_box);
        var best = prizes.FirstOrDefault(prize => prize.is_reset);
        if (
            currentBox != mine.current_box
            || prizes.Exists(prize => Drawn(mine, prize) < prize.quantity) && (best == null || Drawn(mine, best) < best.quantity)
        )
            throw new Refusal("the best of this box is still in it");
        mine.current_box++;
        mine.prizes = [];
        mine.time.update = call.Now;
        return new() { success = true };
    }

    /// <remarks>After the last box it comes again and again.</remarks>
    static List<EventGachaPrizeMasterResponseData> Prizes(Call call, EventGachaSetMasterResponseData set, int box) =>
        set.prizes[Math.Min(box, set.prizes.Length - 1)].event_gacha_prize_ids.ConvertAll(call.Data.Get<EventGachaPrizeMasterResponseData>);

    static int Drawn(UserGetEventGachaSetListResponseData mine, EventGachaPrizeMasterResponseData prize) =>
        mine.prizes.FirstOrDefault(each => each.event_gacha_prize_id == prize.event_gacha_prize_id)?.count ?? 0;

    static UserGetEventGachaSetListResponseData Of(Call call, EventGachaSetMasterResponseData set)
    {
        var mine = call.Player.EventGachas.Find(each => each.event_gacha_set_id == set.event_gacha_set_id);
        if (mine == null)
            call.Player.EventGachas.Add(
                mine = new()
                {
                    event_gacha_set_id = set.event_gacha_set_id,
                    prizes = [],
                    time = new(),
                }
            );
        return mine;
    }
}

namespace Velto.Server;

/// <summary>Hepsa's bread bin: a box bought once that has something in it every day.</summary>
static class HappyBoxCalls
{
    /// <summary>Until its last loaf is out, or its last day over, there is no second one.</summary>
    public static bool IsFilling(Call call, string? boxId)
    {
        var row = call.Data.Get<HappyBoxMasterResponseData>(boxId);
        if (call.Player.HappyBoxes.Find(each => each.happy_box_id == boxId) is not { } box || box.day >= row.daily_rewards.Length)
            return false;
        var today = Player.DayOf(call.Now);
        var lastDay = Player.DayOf(box.time.start) + row.receipt_limit_day - 1;
        return today < lastDay || today == lastDay && Player.DayOf(box.time.update) != today;
    }

    /// <summary>Then the shop offers none.</summary>
    public static bool IsAnyFilling(Call call) => call.Player.HappyBoxes.Exists(box => IsFilling(call, box.happy_box_id));

    public static void Begin(Call call, string? boxId)
    {
        var before = call.Player.HappyBoxes.Find(each => each.happy_box_id == boxId)?.count ?? 0;
        call.Player.HappyBoxes.RemoveAll(each => each.happy_box_id == boxId);
        call.Player.HappyBoxes.Add(
            new()
            {
                happy_box_id = boxId,
                // Who hands the loaf over goes by this and the day together, so it must not rise with the days.
                count = before + 1,
                time = new() { start = call.Now },
            }
        );
    }

    [Endpoint("happy_box.open")]
    public static HappyBoxOpenResponseDto Open(Call call, string boxId)
    {
        var row = call.Data.Get<HappyBoxMasterResponseData>(boxId);
        var box =
            call.Player.HappyBoxes.Find(each => each.happy_box_id == boxId)
            ?? throw new Refusal("happy_box.open.invalid_parameter", "this box was never bought");
        var today = Player.DayOf(call.Now);
        if (box.time.update != 0 && Player.DayOf(box.time.update) == today)
            throw new Refusal("happy_box.open.already_received", "today's is out already");
        if (today - Player.DayOf(box.time.start) >= row.receipt_limit_day || box.day >= row.daily_rewards.Length)
            throw new Refusal("happy_box.open.out_of_term", "this box is empty for good");
        var rewards = row.daily_rewards.OrderBy(day => day.day).ElementAt(box.day).rewards.AllAs<RewardDto>();
        box.day++;
        box.time.update = call.Now;
        foreach (var reward in rewards)
            call.Player.Give(call, reward, row.title);
        return new() { rewards = rewards };
    }
}

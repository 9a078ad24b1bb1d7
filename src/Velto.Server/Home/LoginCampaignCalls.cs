namespace Velto.Server;

/// <summary>The calendar that opens with the day's first visit, and what lies behind today's door.</summary>
static class LoginCampaignCalls
{
    [Endpoint("logincampaign.open")]
    static LogincampaignOpenResponseDto Open(Call call)
    {
        var player = call.Player;
        var today = Player.DayOf(call.Now);
        if (player.Notes.CampaignDay == today)
            return new() { list = player.Notes.CampaignGifts };
        var streak = player.Notes.CampaignDay == today - 1;
        var missed = player.Notes.CampaignDay == 0 ? 0 : today - player.Notes.CampaignDay - 1;
        player.Notes.CampaignDay = today;
        player.Base.time.login_campaign = call.Now;
        player.Point("login").current++;
        player.Point("login_continuous").current = streak ? player.Point("login_continuous").current + 1 : 1;
        call.Count("login");

        var opened = new List<LogincampaignOpenListResponseData>();
        foreach (var row in call.Data.All<LoginCampaignMasterResponseData>().OrderByDescending(row => row.order))
        {
            // One for those who were away begins with each return.
            var isWelcome = row.absent_day is { min: > 0 };
            if (isWelcome && missed >= row.absent_day.min && (row.absent_day.max == 0 || missed <= row.absent_day.max))
                player.Notes.Campaigns[row.login_campaign_id] = 0;
            var hasBegun = player.Notes.Campaigns.TryGetValue(row.login_campaign_id, out var days);
            if (
                isWelcome && !hasBegun
                || days >= row.daily_rewards.Length
                || row.term != null && !Conditions.Open(call, row.term.start, row.term.end)
                || !Conditions.Met(call, row.condition_set_id)
            )
                continue;
            player.Notes.Campaigns[row.login_campaign_id] = ++days;
            var rewards = row.daily_rewards[days - 1].display_rewards.AllAs<RewardDto>();
            foreach (var reward in rewards)
                player.Send(call, reward, $"{row.title}, day {days}");
            opened.Add(
                new()
                {
                    login_campaign_id = row.login_campaign_id,
                    asset_id = row.asset_id,
                    order = row.order,
                    title = row.title,
                    description = row.description,
                    day = days,
                    rewards = rewards,
                    final_rest_day = row.daily_rewards.Length - days,
                    final_rewards = row.daily_rewards[^1].display_rewards.AllAs<RewardDto>(),
                    display_term = row.receipt_term != null,
                }
            );
        }
        player.Notes.CampaignGifts = [.. opened];
        return new() { list = player.Notes.CampaignGifts };
    }
}

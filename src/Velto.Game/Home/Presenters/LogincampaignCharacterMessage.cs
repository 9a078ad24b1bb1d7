namespace Velto;

/// <summary>Puts the rewards into the lines of a calendar's guide.</summary>
public static class LogincampaignCharacterMessage
{
    const string NEXT_REWARD = "[NEXT_REWARD]",
        FINAL_REWARD = "[FINAL_REWARD]",
        FINAL_REWARD_REMAINING_DAYS = "[FINAL_REWARD_REMAINING_DAYS]";

    public static string Fill(string line, LogincampaignDisplayData data)
    {
        line = ReplaceReward(ReplaceReward(line, NEXT_REWARD, data.nextReward), FINAL_REWARD, data.finalReward);
        return data.finalReward is null
            ? line
            : line.Replace(FINAL_REWARD_REMAINING_DAYS, $"{LogincampaignUtils.GetFinalRewardRemaingDays(data.logincampaignData)}");
    }

    static string ReplaceReward(string txt, string template, IReward? reward) =>
        reward is null
            ? txt
            : txt.Replace(
                template,
                reward.Quantity < 1 ? reward.Name : I18nHelper.Get("LOGINCAMPAIGN_REWARD_NAME", reward.Name, reward.Quantity)
            );
}

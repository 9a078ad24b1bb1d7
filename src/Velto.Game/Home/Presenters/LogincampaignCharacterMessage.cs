namespace Velto;

/// <summary>The balloon of a calendar's guide, who names the rewards.</summary>
public class LogincampaignCharacterMessage : CharacterMessage
{
    const string NEXT_REWARD = "[NEXT_REWARD]",
        FINAL_REWARD = "[FINAL_REWARD]",
        FINAL_REWARD_REMAINING_DAYS = "[FINAL_REWARD_REMAINING_DAYS]";

    LogincampaignDisplayData _data = null!;

    public void Setup(LogincampaignDisplayData data) => _data = data;

    /// <summary>Ends when the line is typed.</summary>
    public async Routine ShowMessage(string? txt)
    {
        if (!string.IsNullOrEmpty(txt))
            await Wait.Seconds(Type(Fill(txt, _data), null));
    }

    public static string Fill(string line, LogincampaignDisplayData data)
    {
        line = ReplaceReward(ReplaceReward(line, NEXT_REWARD, data.nextReward), FINAL_REWARD, data.finalReward);
        return data.finalReward is null
            ? line
            : line.Replace(FINAL_REWARD_REMAINING_DAYS, $"{LogincampaignUtils.GetFinalRewardRemaingDays(data.logincampaignData)}");
    }

    public static string ReplaceReward(string txt, string template, IReward? reward) =>
        reward is null
            ? txt
            : txt.Replace(
                template,
                reward.Quantity < 1 ? reward.Name : I18nHelper.Get("LOGINCAMPAIGN_REWARD_NAME", reward.Name, reward.Quantity)
            );
}

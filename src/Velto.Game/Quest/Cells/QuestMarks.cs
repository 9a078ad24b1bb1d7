namespace Velto;

/// <summary>What all pictures of a quest show alike: that it is new, that it is done, what it costs and what it brings.</summary>
static class QuestMarks
{
    public static void ShowNew(Image mark, bool isNew)
    {
        mark.Object.Active = isNew;
        if (isNew)
            mark.Object.GetOrAdd<NewAttention>().Play();
    }

    public static void ShowOnceReward(Image clearMark, QuestOnceRewardThumb reward, bool isClear, IQuestData? quest)
    {
        if (quest is null)
            return;
        clearMark.Object.Active = isClear;
        if (!isClear)
            reward.UpdateData(quest.OnceReward);
        reward.Object.Active = !isClear && quest.OnceReward is not null;
    }

    public static void ShowStamina(Label text, VeltoButtonBase button, int stamina, bool isReduced)
    {
        text.Write(stamina);
        text.Color = isReduced ? VeltoConfig.ATTENTION_ORANGE_TEXT_COLOR : Color.White;
        button.SetDefaultColor(text, text.Color);
    }

    public static void ShowDrops(RewardThumbContainer[] containers, int count, IReward[]? rewards)
    {
        for (var i = 0; i < count && i < containers.Length; i++)
        {
            var reward = rewards.GetSafeValue(i);
            containers[i].Object.Active = reward is not null;
            containers[i]
                .UpdateData(reward, RewardThumbSize.SIZE_90, ItemThumbData.ThumbType.SIMPLE, null, null, null, isForciblyVisibleIcon: true);
        }
    }
}

namespace Velto;

/// <summary>One day of a calendar.</summary>
public class LogincampaignRewardIcon : Component
{
    [Scene] RewardThumbContainer _rewardIconContainer;
    [Scene] SceneObject _next, _godRay, _clearIcon, _addIcon;
    [Scene] Label _day;

    public void Setup(int day, IReadOnlyList<IReward> rewards, LogincampaignRewardIconType rewardIconType)
    {
        _rewardIconContainer.UpdateData(rewards.FirstOrDefault(), rewardIconType == LogincampaignRewardIconType.S ? RewardThumbSize.SIZE_130 : RewardThumbSize.SIZE_180,
            ItemThumbData.ThumbType.WITH_USEQUANTITY, null, null, null);
        _clearIcon.Active = _next.Active = _godRay.Active = false;
        _addIcon.Active = rewards.Count > 1;
        _day.Text = $"{day}";
    }

    public void ShowNext()
    {
        _next.Active = true;
        _next.Scale = new(0.001f);
        _next.ScaleTo(1, 0.25f);
        Pop();
    }

    public void ShowFinalReward()
    {
        _godRay.Active = true;
        _godRay.Scale = new(0.001f);
        _godRay.ScaleTo(1.7f, 0.25f).OnDone(() => _godRay.ScaleTo(1, 0.25f, Ease.InQuad));
        Pop();
    }

    void Pop()
    {
        Tween.Stop(Object);
        Object.Scale = new(0.5f);
        Object.ScaleTo(1, 0.35f, Ease.OutBack);
    }

    public void ShowClear()
    {
        _clearIcon.Active = true;
        SetDisable();
    }

    public void SetDisable() => _rewardIconContainer.Object.Alpha = 0.55f;
}

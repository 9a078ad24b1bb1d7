namespace Velto;

/// <summary>One day of a board.</summary>
public class LogincampaignRewardIcon : Component
{
    [Scene]
    RewardThumbContainer _rewardIconContainer;

    [Scene]
    SceneObject _next,
        _godRay,
        _clearIcon,
        _addIcon;

    [Scene]
    Label _day;

    float _scale = 1;

    public Vector3 StampPosition => _clearIcon.WorldPosition;

    public void Setup(ILoginCampaignDailyReward data, LogincampaignRewardIconType rewardIconType)
    {
        _scale = LogincampaignDefine.LogincampaignRewardIconScaleRatio[rewardIconType];
        Object.Scale = new(_scale);
        _rewardIconContainer
            .UpdateData(
                data.RewardList.FirstOrDefault(),
                RewardThumbSize.SIZE_180,
                ItemThumbData.ThumbType.WITH_USEQUANTITY,
                null,
                null,
                null
            )
            .Object.Touchable = false;
        _addIcon.Active = data.RewardList.Count > 1;
        _day.Text = I18nHelper.Get("LOGINCAMPAIGN_RESULT_DESCRIPTION", data.Day);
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
        Object.Scale = new(_scale * 0.5f);
        Object.ScaleTo(_scale, 0.35f, Ease.OutBack);
    }

    public void ShowClear()
    {
        _clearIcon.Active = true;
        SetDisable();
    }

    public void SetDisable()
    {
        _rewardIconContainer.Object.Alpha = 0.45f;
        _day.Color = Color.Named("inactive");
    }
}

namespace Velto;

/// <summary>Shows the rewards for a first victory, for the score and for leading the battle.</summary>
public class ResultRewardSpecialRewardMiniPopup : ResultRewardMiniPopupBase
{
    const float MIN_BG_SIZE = 500,
        BG_SIZE_DIFF = 335;
    const int MAX_RAW_COUNT = 3;

    [Scene]
    Grid _grid;

    [Scene]
    Template<BattleResultSpecialRewardThumb> _specialRewardTemplate;

    [Scene]
    SceneObject _bgRectTransform;
    readonly List<BattleResultSpecialRewardThumb> _thumbs = [];

    public static int ListCount<T>(IEnumerable<T>? source) => source?.Count() ?? 0;

    public override void Setup(BattleResultData resultData)
    {
        var result = resultData.data!;
        var count = ListCount(result.OnceRewards) + ListCount(result.ScoreRewards) + ListCount(result.AdditionalRewards);
        IsEnabled = count > 0;
        if (!IsEnabled)
            return;
        Add(result.OnceRewards, "GET_FIRST_REWARD_TITLE");
        Add(result.ScoreRewards, "GET_SCORE_REWARD_TITLE");
        Add(result.AdditionalRewards, "GET_HOST_REWARD_TITLE");
        _bgRectTransform.SetHeight(MIN_BG_SIZE + BG_SIZE_DIFF * ((count - 1) / MAX_RAW_COUNT));
        // As many columns as are used, so that one or two stand in the middle.
        _grid.Columns = Math.Min(count, MAX_RAW_COUNT);
    }

    void Add(IReward[]? rewards, string captionKey)
    {
        foreach (var reward in rewards ?? [])
        {
            var thumb = _specialRewardTemplate.Create(_grid.Object);
            thumb.Setup(reward, I18nHelper.Get(captionKey));
            _thumbs.Add(thumb);
        }
    }

    public override Routine Show(Action? onEndCallback)
    {
        foreach (var thumb in _thumbs)
            thumb.Show();
        _grid.Arrange();
        return base.Show(onEndCallback);
    }
}

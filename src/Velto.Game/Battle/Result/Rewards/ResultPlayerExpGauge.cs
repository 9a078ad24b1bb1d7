namespace Velto;

/// <summary>The player's rank and its gauge, into which the earned experience runs.</summary>
public class ResultPlayerExpGauge : Component
{
    const float COUNT_DOWN_DURATION = 1;

    [Scene]
    Image _gaugeMain;

    [Scene]
    Label _rankText,
        _addedExpText,
        _restExpText;
    BattleResult _result = new();
    int _restExp,
        _addedExp;
    float _resultGaugeFillAmount;
    bool _isGaugeTweening;

    /// <summary>Nothing is left to reach, so the bar is full.</summary>
    bool IsLastRank => ExpSpan.Of(_result.RankExpTable, _result.Rank) is null;

    public void Setup(BattleResultData resultData)
    {
        _result = resultData.data!;
        var rank = _result.MyBeforeProfile.Rank;
        if (ExpSpan.Of(_result.RankExpTable, rank) is not { } before)
        {
            ShowRank(_result.Rank);
            _gaugeMain.Fill = _resultGaugeFillAmount = 1;
            _addedExpText.Text = "";
            UpdateRestExp(_result.Rank, 1);
            _isGaugeTweening = true; // nothing moves any more
            return;
        }
        ShowRank(rank);
        var exp = _result.MyBeforeProfile.Exp?.Current ?? 0;
        _gaugeMain.Fill = before.ShareAt(exp);
        _resultGaugeFillAmount = ExpSpan.Of(_result.RankExpTable, _result.Rank)?.ShareAt(exp + _result.RankExp) ?? 1;
        ShowRestExp(before.Next - exp);
        ShowAddedExp(_result.RankExp);
    }

    public void StartGaugeTween()
    {
        if (_isGaugeTweening)
            return;
        _isGaugeTweening = true;
        Run(_StartGaugeTween());
    }

    async Routine _StartGaugeTween()
    {
        var rankBefore = _result.MyBeforeProfile.Rank;
        var rankDiff = _result.Rank - rankBefore;
        var duration = CalcTweenDuration(rankDiff);
        Tween
            .Value(_addedExp, 0, COUNT_DOWN_DURATION + (_result.IsRankUp ? duration : 0), left => ShowAddedExp((int)left))
            .Tag(this)
            .OnDone(() => _addedExpText.Alpha = 0);
        if (_result.IsRankUp)
        {
            await Fill(rankBefore, 1);
            _gaugeMain.Fill = 0;
            ShowRank(_result.Rank);
        }
        await Fill(_result.Rank, _resultGaugeFillAmount);
        if (_restExp >= 1 || IsLastRank)
            return;
        _gaugeMain.Fill = 0;
        UpdateRestExp(_result.Rank, 0);

        Tween Fill(int rank, float amount) =>
            _gaugeMain.FillTo(amount, duration).Repeat(Math.Max(rankDiff, 1)).Tag(this).OnStep(() => UpdateRestExp(rank, _gaugeMain.Fill));
    }

    public void SkipGaugeEffect()
    {
        _isGaugeTweening = true;
        StopRoutines();
        Tween.Stop(this);
        _addedExpText.Alpha = 0;
        ShowRank(_result.Rank);
        UpdateRestExp(_result.Rank, _resultGaugeFillAmount);
        _gaugeMain.Fill = _restExp >= 1 || IsLastRank ? _resultGaugeFillAmount : 0;
    }

    protected override void OnDestroyed() => Tween.Stop(this);

    static float CalcTweenDuration(int rankDiff) => InGameDefine.GAUGE_UPDATE_DURATION / Math.Max(rankDiff, 1);

    void ShowRank(int rank) => _rankText.Text = I18nHelper.Get("BATTLE_RESULT_PLAYER_RANK", rank);

    void UpdateRestExp(int currentRank, float gaugePercentage)
    {
        if (ExpSpan.Of(_result.RankExpTable, currentRank) is { } span)
            ShowRestExp(span.RestAt(gaugePercentage));
        else
            _restExpText.Text = I18nHelper.Get("MAX_LEVEL");
    }

    void ShowRestExp(int rest)
    {
        _restExp = rest;
        _restExpText.Text = I18nHelper.Get("BATTLE_RESULT_MORE_EXP", rest);
    }

    void ShowAddedExp(int added)
    {
        _addedExp = added;
        _addedExpText.Text = I18nHelper.Get("BATTLE_RESULT_ADDED_EXP", added);
    }
}

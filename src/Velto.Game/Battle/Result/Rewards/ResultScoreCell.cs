namespace Velto;

/// <summary>The row of the score, on which its rank is stamped.</summary>
public class ResultScoreCell : ResultPointCell
{
    const float BURST_DURATION = 0.3f;

    [Scene]
    Image _rank,
        _rankEffect;

    [Scene]
    ScoreDetailButton _scoreDetailButton;
    BattleResultScoreRank _scoreRank;

    public ScoreDetailButton DetailButton => _scoreDetailButton;

    protected override void AfterAwake()
    {
        _rank.Enabled = false;
        _rankEffect.Enabled = false;
        _rankEffect.Color = Color.White;
    }

    public override void SetResultData(BattleResult result)
    {
        _scoreRank = result.TotalRank;
        _rank.Sprite = _rankEffect.Sprite = ResolveRank(_scoreRank);
    }

    public Sprite? ResolveRank(BattleResultScoreRank rank) => ResultShapes.RankOf(rank);

    // The picture is lit: white is a flash, black shows it as drawn.
    public async Routine OpenRank()
    {
        var isGreat = _scoreRank > BattleResultScoreRank.A;
        var duration = isGreat ? 0.8f : 0.4f;
        _rank.Color = new(1, 1, 1, 0);
        _rank.Object.Scale = new(isGreat ? 4 : 1.5f);
        _rank.Enabled = true;
        _rank.ColorTo(Color.Black, duration, Ease.InQuart);
        var landing = _rank.Object.ScaleTo(1, duration, Ease.InQuart);
        if (isGreat)
            landing.OnDone(Burst);
        await Wait.Seconds(duration + 0.1f);
    }

    void Burst()
    {
        _rankEffect.Enabled = true;
        _rankEffect.Object.ScaleTo(3, BURST_DURATION, Ease.OutQuart);
        _rankEffect.FadeTo(0, BURST_DURATION, Ease.OutQuart);
    }

    public void SkipOpenRank()
    {
        Tween.Stop(_rank.Object);
        Tween.Stop(_rank);
        _rank.Enabled = true;
        _rank.Object.Scale = Vector3.One;
        _rank.Color = Color.Black;
    }
}

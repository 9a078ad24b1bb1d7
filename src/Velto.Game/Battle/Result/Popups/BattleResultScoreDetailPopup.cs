/*
 * Writes the total score and, for time, largest damage, remaining HP and member count, the value
 * with its rank image. The ranks come ready from the result; nothing is judged here.
 */
namespace Velto;

/// <summary>The score with its rank, and the four things that were judged.</summary>
public class BattleResultScoreDetailPopup : ResultPopupContent
{
    [Scene]
    protected Label _totalScoreValueText,
        _largestDamageText,
        _largestDamageMemberText,
        _restHpText,
        _memberCountText,
        _timeDetailText;

    [Scene]
    protected Image _totalScoreRankImage,
        _clearTimeRankImage,
        _largestDamageMemberRankImage,
        _restHpRankImage,
        _memberCountRankImage;

    /// <summary>
    /// Virtual, with protected fields, so that a derived popup can extend what is filled in.
    /// </summary>
    public virtual void Setup(BattleResult resultData, Action? closeAction)
    {
        _totalScoreValueText.Write(resultData.Score);
        _totalScoreRankImage.Sprite = RankToSprite(resultData.TotalRank);
        var time = TimeSpan.FromMilliseconds(resultData.ElapsedTime);
        // Total minutes are used so that hours aren't lost: 3,725,000 ms gives 62:05, where the
        // Minutes part alone would give 02. Fractions are cut off, not rounded, so 59,999 ms shows
        // 00:59.
        _timeDetailText.Text = $"{(int)time.TotalMinutes:00}:{time.Seconds:00}";
        _clearTimeRankImage.Sprite = RankToSprite(resultData.TimeRank);
        _largestDamageText.Write(resultData.MaxDamage);
        _largestDamageMemberText.Text = resultData.MaxDamageUserName ?? "";
        _largestDamageMemberRankImage.Sprite = RankToSprite(resultData.DamageRank);
        _restHpText.Text = I18nHelper.Get("PERCENTAGE", resultData.HpPercentage);
        _restHpRankImage.Sprite = RankToSprite(resultData.HpRank);
        _memberCountText.Text = I18nHelper.Get("MEMBER_COUNT", resultData.ParticipentNum);
        _memberCountRankImage.Sprite = RankToSprite(resultData.ParticipentRank);
        SetupButtons(MainButton.ButtonType.GRAY, "CLOSE", closeAction);
    }

    public Sprite? RankToSprite(BattleResultScoreRank rank) => ResultShapes.RankOf(rank);
}

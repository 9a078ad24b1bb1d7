namespace Velto;

/// <summary>The score of a labyrinth battle, in which there are no members to be judged or named.</summary>
public class LabyrinthBattleResultScoreDetailPopup : BattleResultScoreDetailPopup
{
    protected override void OnWake() => _memberCountText.Object.Parent!.Active = _largestDamageMemberText.Object.Active = false;

    public override void Setup(BattleResult resultData, Action? closeAction)
    {
        _totalScoreValueText.Write(resultData.Score);
        _totalScoreRankImage.Sprite = RankToSprite(resultData.TotalRank);
        _clearTimeRankImage.Sprite = RankToSprite(resultData.TimeRank);
        _largestDamageText.Write(resultData.MaxDamage);
        _largestDamageMemberRankImage.Sprite = RankToSprite(resultData.DamageRank);
        _restHpText.Text = I18nHelper.Get("PERCENTAGE", resultData.HpPercentage);
        _restHpRankImage.Sprite = RankToSprite(resultData.HpRank);
        SetupButtons(MainButton.ButtonType.GRAY, "CLOSE", closeAction);
        var time = TimeSpan.FromMilliseconds(resultData.ElapsedTime);
        _timeDetailText.Text = $"{(int)time.TotalMinutes:00}:{time.Seconds:00}";
    }
}

namespace Velto;

/// <summary>Tells that the player's rank rose, and what that brings.</summary>
public class ResultRewardRankUpRewardMiniPopup : ResultRewardMiniPopupBase
{
    [Scene]
    Label _descriptionText,
        _rankText;

    public override void Setup(BattleResultData resultData)
    {
        var result = resultData.data!;
        IsEnabled = result.IsRankUp;
        if (!IsEnabled)
            return;
        List<string> lines = [I18nHelper.Get("BATTLE_RESULT_STAMINA_RECOVER")];
        if (result.StaminaUpValue > 0)
            lines.Add(I18nHelper.Get("BATTLE_RESULT_STAMINA_UP", result.StaminaUpValue));
        if (result.FriendCountUpValue > 0)
            lines.Add(I18nHelper.Get("BATTLE_RESULT_MAX_FRIEND_UP", result.FriendCountUpValue));
        _descriptionText.Text = string.Join('\n', lines);
        _rankText.Write(result.Rank);
    }

    public override Routine Show(Action? onEndCallback)
    {
        InGameAudioManager.Instance.PlayME(MEAudioDefine.BATTLE_RANK_UP);
        return base.Show(onEndCallback);
    }
}

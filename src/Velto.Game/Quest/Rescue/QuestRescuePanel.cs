/*
 * Shows one battle to join: UpdateData fills the quest details and then the party seats, handing
 * each piece to a small setter that can also be called alone. Null data leaves the old contents
 * standing. ChangeInfoType swaps the main contents for the second set and passes the choice on to
 * the seats. UpdateData turns the seats' thumbnails back to their normal view, so the swap has to
 * be applied again after a refresh.
 */
namespace Velto;

/// <summary>Somebody's battle: its quest, how far it has come, what joining costs, and who is in it.</summary>
public class QuestRescuePanel : Component
{
    const int _MAX_DROP_REWARD_DISPLAY_NUM = 5;
    const float PRESS_RATIO = 0.3f;

    [Scene]
    VeltoButtonBase _questItemButton;

    [Scene]
    QuestDifficultyLabel _questThumbDifficultyLabel;

    [Scene]
    QuestCategoryLabel _questCategoryLabel;

    [Scene]
    VeltoRawImage _questThumb;

    [Scene]
    Label _questNumberLabel,
        _questTitle,
        _questStamina,
        _questWaveProgress,
        _questKeyFreeRemainTimeText;

    [Scene]
    Image _questStaminaHalf,
        _questStaminaZero,
        _questSkillFlashUp,
        _questConditionExistImage,
        _questThumbClearImage,
        _questThumbNewImage;

    [Scene(_MAX_DROP_REWARD_DISPLAY_NUM)]
    RewardThumbContainer[] _rewardContainers;

    [Scene]
    QuestOnceRewardThumb _questOnceRewardThumb;

    [Scene]
    SceneObject _questKeyFreeRemainTime,
        _mainInfoContents,
        _subInfoContents;

    [Scene(VeltoConfig.QUEST_PLAYER_COUNT)]
    QuestRescueCharaThumbContainer[] _partyCharaThumbs;

    public void UpdateData(IUserQuestRescueData? data, bool isConditionSatisfied, QuestKeyFreeData? keyFreeData)
    {
        if (data is null)
            return;
        // Without a quest only this block is skipped; the seats and the press scale are still set.
        if (data.QuestData is { } quest)
        {
            UpdateThumbnail(quest.AssetId);
            UpdateMetaNumber(quest.QuestMetaNumber);
            UpdateTitle(quest.Title);
            UpdateStamina(data);
            UpdateSkillFlash(data);
            // CurrentWaveIndex starts at zero: index 0 of 3 waves reads as wave 1 of 3.
            UpdateWaveProgress(data.CurrentWaveIndex + 1, quest.TotalWaveCount);
            UpdateConditionExistImage(isConditionSatisfied);
            UpdateNewIcon(!quest.IsChallenged);
            // Both flags are needed, so a quest marked clear but not challenged counts as not
            // cleared here.
            UpdateOnceReward(quest.IsChallenged && quest.IsClear, quest);
            SetupCategoryLabel(quest.Category);
            SetupDifficulty(quest.Difficulty);
            SetupDropRewards(quest.DropRewards);
            SetupKeyQuest(quest.QuestKeyItem, keyFreeData);
        }
        // The loop runs over the seats, not the members, so members beyond the last seat are not
        // shown and GetSafeValue covers a party shorter than the seats.
        for (var slot = 0; slot < _partyCharaThumbs.Length; slot++)
        {
            _partyCharaThumbs[slot].DisableViewCharacterThumb(false);
            _partyCharaThumbs[slot].UpdateData(data.Party.GetSafeValue(slot));
        }
        _questItemButton.ScaleRatio = PRESS_RATIO;
    }

    public void UpdateThumbnail(string assetId) => _questThumb.UpdateImage(ABInfoResolver.GetQuestThumbInfo(assetId), null);

    public void UpdateMetaNumber(string? text) => _questNumberLabel.Text = text ?? "";

    public void UpdateTitle(string? text) => _questTitle.Text = text ?? "";

    public void UpdateStamina(IUserQuestRescueData? data)
    {
        if (data?.QuestData is null)
            return;
        // A battle past its first wave counts as reduced even without a campaign: index 2 with
        // NONE gives true, while both campaign images stay off. With HALF, index 0 gives true as
        // well and the half image shows.
        var isReduced = data.CurrentWaveIndex > 0 || data.StaminaCampaignType != StaminaCampaignType.NONE;
        QuestMarks.ShowStamina(_questStamina, _questItemButton, data.Stamina, isReduced);
        _questStaminaHalf.Object.Active = data.StaminaCampaignType == StaminaCampaignType.HALF;
        _questStaminaZero.Object.Active = data.StaminaCampaignType == StaminaCampaignType.ZERO;
    }

    public void UpdateSkillFlash(IUserQuestRescueData? data)
    {
        if (data is not null)
            _questSkillFlashUp.Object.Active = data.IsSkillFlashCampaign;
    }

    public void UpdateWaveProgress(int currentWave, int totalWaveCount) =>
        _questWaveProgress.Text = I18nHelper.Get("QUEST_WAVE_PROGRESS", currentWave, totalWaveCount);

    public void UpdateConditionExistImage(bool isConditionSatisfied) => _questConditionExistImage.Object.Active = !isConditionSatisfied;

    public void UpdateNewIcon(bool isNew) => QuestMarks.ShowNew(_questThumbNewImage, isNew);

    public void UpdateOnceReward(bool isClear, IQuestData? quest) =>
        QuestMarks.ShowOnceReward(_questThumbClearImage, _questOnceRewardThumb, isClear, quest);

    public void SetupCategoryLabel(QuestCategory category) => _questCategoryLabel.Setup(category);

    public void SetupDifficulty(QuestDifficulty difficulty) => _questThumbDifficultyLabel.Setup(difficulty);

    public void SetupDropRewards(IReward[]? rewards) => QuestMarks.ShowDrops(_rewardContainers, _MAX_DROP_REWARD_DISPLAY_NUM, rewards);

    public void SetupKeyQuest(IQuestKeyItemData? keyItem, QuestKeyFreeData? keyFree)
    {
        // Free time counts only for a quest that has a key item; with either argument null the
        // remaining time is hidden. The text is written before it is shown, so an old time does
        // not appear.
        var isFree = keyItem is not null && keyFree is { IsKeyFreeTime: true };
        if (isFree)
            UpdateKeyFreeRemainTime(keyFree!.KeyFreeRemainTime);
        SetActiveKeyFreeRemainTime(isFree);
    }

    public void SetActiveKeyFreeRemainTime(bool isKeyFree) => _questKeyFreeRemainTime.Active = isKeyFree;

    public void UpdateKeyFreeRemainTime(string? text) => _questKeyFreeRemainTimeText.Text = text ?? "";

    /// <summary>
    /// Assigning replaces the earlier handler, so a reused panel answers only for its latest
    /// battle; a null action leaves the press without effect.
    /// </summary>
    public void SetClickEvent(Action? onClick) => _questItemButton.OnClickHandler = () => onClick?.Invoke();

    /// <summary>It keeps its colours: for where it is only to be read.</summary>
    public void DisableTap() => _questItemButton.Button.Interactable = _questItemButton.Button.Enabled = false;

    public void ChangeInfoType(bool isSubContent)
    {
        _mainInfoContents.Active = !isSubContent;
        _subInfoContents.Active = isSubContent;
        foreach (var slot in _partyCharaThumbs)
        {
            // Seats held by an NPC or nobody refuse the second view, but their thumbnail button
            // still follows the switch.
            slot.ChangeInfoType(isSubContent);
            slot.DisableViewCharacterThumb(isSubContent);
        }
    }
}

namespace Velto.OutGame.LabyrinthMap;

/// <summary>What a floor costs and brings.</summary>
public class LabyrinthMapQuestCellInfo : Component
{
    [Scene]
    Image _clear,
        _questSkillFlashUp,
        _questStaminaHalf;

    [Scene]
    Label _questStamina,
        _keyCount;

    [Scene]
    SceneObject _stamina,
        _keys;

    [Scene]
    QuestOnceRewardThumb _reward;

    public void UpdateData(IUserLabyrinthMapQuestData questData)
    {
        var quest = questData.QuestData;
        var isShown = !questData.IsDisplayCondition;
        QuestMarks.ShowOnceReward(_clear, _reward, quest.IsClear, quest);
        _questSkillFlashUp.Object.Active = isShown && questData.IsSkillFlashCampaign;
        _questStaminaHalf.Object.Active = isShown && questData.IsStaminaCampaign;
        _questStamina.Color = _questStaminaHalf.Object.Active ? VeltoConfig.ATTENTION_ORANGE_TEXT_COLOR : Color.White;
        _questStamina.Write(quest.Stamina);
        _keys.Active = quest.IsKeyQuest;
        _stamina.Active = !quest.IsKeyQuest;
        _keyCount.Write(quest.QuestKeyItem?.Quantity ?? 0);
    }
}

namespace Velto;

/// <summary>How hard a quest is, along the foot of its picture.</summary>
public class QuestDifficultyLabel : Component
{
    [Scene]
    SceneObject _easyImage,
        _normalImage,
        _hardImage,
        _veryHardImage,
        _expertImage,
        _masterImage,
        _hellImage,
        _queltorImage;

    public void Setup(QuestDifficulty difficulty)
    {
        _easyImage.Active = difficulty == QuestDifficulty.EASY;
        _normalImage.Active = difficulty == QuestDifficulty.NORMAL;
        _hardImage.Active = difficulty == QuestDifficulty.HARD;
        _veryHardImage.Active = difficulty == QuestDifficulty.VERY_HARD;
        _expertImage.Active = difficulty == QuestDifficulty.EXPERT;
        _masterImage.Active = difficulty == QuestDifficulty.MASTER;
        _hellImage.Active = difficulty == QuestDifficulty.HELL;
        _queltorImage.Active = difficulty == QuestDifficulty.QUELTOR;
    }
}

namespace Velto;

/// <summary>Opens a special skill in the labyrinth: with a panel for each who strikes, or with an enemy's usual cut-in.</summary>
public class LabyrinthSpecialSkill : SpecialSkill
{
    [Scene]
    LabyrinthSpecialSkillCutinController _labyrinthCutin;

    public void StartLabyrinthSpecialCutin(
        string mainCharaAssetId,
        int mainCharaLimitbreak,
        Attribute mainCharaAttr,
        string[]? crossWaitCharaIds,
        string?[]? skillNames,
        bool isEnemy
    )
    {
        if (isEnemy && _cutIn.IsRunning)
            return;
        _isEnemyCutin = isEnemy;
        if (isEnemy)
        {
            _cutIn.Initialize();
            Run(_cutIn.StartCutin(mainCharaAssetId, mainCharaLimitbreak, mainCharaAttr, crossWaitCharaIds, _cutIn.Hide, isEnemy));
            return;
        }
        LabyrinthSpCutinInfo[] strikers =
        [
            .. (crossWaitCharaIds ?? []).Select(
                (id, i) =>
                    new LabyrinthSpCutinInfo
                    {
                        CharaId = id,
                        CharaIndex = InGameView.World.GetMyUser()?.GetCharacter(id)?.Index ?? -1,
                        SkillName = skillNames.GetSafeValue(i),
                    }
            ),
        ];
        _labyrinthCutin.Initialize();
        Run(_labyrinthCutin.StartCutin(strikers, _labyrinthCutin.Hide));
    }

    // The panels show the names.
    public override void ShowSkillNameLabel(string skillName) { }

    public override void HideSkillNameLabel() { }
}

namespace Velto;

/// <summary>Also tells the figure at whom it aims, and who aims at it.</summary>
public class BattleLabyrinthCharacterView : BattleLabyrinthCharacterViewBase
{
    InGameLabyrinthCharacter? LabyrinthChara => Chara as InGameLabyrinthCharacter;

    protected override void TargetingCharacterIdChanged(string? value)
    {
        if (!string.IsNullOrEmpty(value))
            LabyrinthChara?.LabyrinthTargetingCharacterIdChanged(value);
    }

    protected override void IsTargetedEnemyChanged(bool value) => LabyrinthChara?.IsTargetedEnemyChanged(value);

    protected override void IndexChanged(int value)
    {
        if (LabyrinthChara is { } character)
            Number(character);
    }

    public void Number(InGameLabyrinthCharacter character)
    {
        character.SetIndex(BattleCharacter!.Index);
        if (!BattleCharacter.IsEnemy)
            character.OnCompleteChargeSkillAction = ExecuteOnCompleteChargeSkillAction;
    }
}

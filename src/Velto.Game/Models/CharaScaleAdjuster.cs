namespace Velto;

/// <summary>Makes a character larger or smaller as a whole.</summary>
public class CharaScaleAdjuster : Component
{
    public void ApplyEnemySize(EnemySize size, bool isHumanoid) => ApplayScale(CharacterDefine.GetEnemyScale(size, isHumanoid));

    public void ApplayScale(float scale) => Object.Scale = new(scale);
}

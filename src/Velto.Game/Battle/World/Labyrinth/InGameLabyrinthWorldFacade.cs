namespace Velto;

/// <summary>The world of a labyrinth battle, where all of the player's characters stand on the field.</summary>
public class InGameLabyrinthWorldFacade : InGameWorldFacade
{
    /// <summary>Only a blow in which everybody joins fills the screen.</summary>
    public override bool IsMyCharaSPAttackExecuting()
    {
        if (GetMyUser() is not { } me || me.GetCharacterCount() == 0)
            return false;
        foreach (var character in me.GetCharacters())
            if (!character.IsDead && character.ActionState != BattleActionState.SPECIAL_SKILL)
                return false;
        return true;
    }
}

namespace Velto;

/// <summary>Has a character raise or lower its guard when a command says so, and answers when that has been shown.</summary>
public class BattleDefenseView : BattleDefenseViewBase
{
    protected override void DefenseInfosOnAdd(DefenseInfo item)
    {
        // The player's own guard was shown when he pressed the button.
        if (item.IsMyTrigger || InGameView.World.GetInGameCharacter(item.ExecuteBattheCharaId).Live is not { } character)
        {
            ExecuteDefenseComplete(item);
            return;
        }
        if (item.State == DefenseState.CANCEL)
            character.RegisterDefenseCancelAction(null, () => ExecuteDefenseComplete(item));
        else
            character.RegisterDefenseAction(null, () => ExecuteDefenseComplete(item));
        if (character.BelongUser is { IsMyUser: true, IsAutoMode: true })
            InGameView.UI.PlayAutoDefenseUIEffect(item.State);
    }
}

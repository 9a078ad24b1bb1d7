namespace Velto;

/// <summary>Brings the enemies of each wave into the world.</summary>
public class BattleEnemyPartyView : BattleSideView
{
    public override CreateUserInfo CreateUserInfo(BattleUserViewModel userVM) =>
        new()
        {
            id = userVM.Id,
            index = userVM.Index,
            fieldPositionIndex = userVM.Index,
            isEnemyUser = userVM.IsEnemyUser,
            isMyUser = userVM.IsMyUser,
        };
}

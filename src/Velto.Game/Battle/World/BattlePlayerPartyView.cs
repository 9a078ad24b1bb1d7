namespace Velto;

/// <summary>Brings the players into the world and hands out their places beside the own one.</summary>
public class BattlePlayerPartyView : BattleSideView
{
    const int MY_PLACE = 0;

    readonly SortedDictionary<int, bool> _fieldIndexDic = new()
    {
        [1] = false,
        [2] = false,
        [3] = false,
    };

    public override CreateUserInfo CreateUserInfo(BattleUserViewModel userVM) =>
        new()
        {
            id = userVM.Id,
            index = userVM.Index,
            userName = userVM.Name,
            isEnemyUser = userVM.IsEnemyUser,
            isMyUser = userVM.IsMyUser,
            fieldPositionIndex = userVM.IsMyUser ? MY_PLACE : TakePlace(),
        };

    protected override void BattleUsersAdded(View view)
    {
        base.BattleUsersAdded(view);
        Log.Info("[BattlePlayerPartyView] battle user is added : UserID = " + UserOf(view).Id);
    }

    protected override void BattleUsersRemoved(View view)
    {
        var user = UserOf(view);
        // The own place is never given to another.
        if (user.FieldPotionIndex != MY_PLACE)
            _fieldIndexDic[user.FieldPotionIndex] = false;
        base.BattleUsersRemoved(view);
        user.OnRemove();
        Log.Info("[BattlePlayerPartyView] battle user is removed : UserID = " + user.Id);
    }

    int TakePlace()
    {
        foreach (var (place, isTaken) in _fieldIndexDic)
            if (!isTaken)
            {
                _fieldIndexDic[place] = true;
                return place;
            }
        return MY_PLACE;
    }
}

namespace Velto;

/// <summary>Also tells a panel who aims at whom, and whether it is needed.</summary>
public class BattleLabyrinthUserStatusView : BattleLabyrinthUserStatusViewBase
{
    protected override void IsHiddenChanged(bool value) => _userStatus.OnIsHiddenChanged(value);

    protected override void BindBattleCharaProperty(BattleCharacterViewModel? charaVM)
    {
        base.BindBattleCharaProperty(charaVM);
        if (charaVM is not BattleLabyrinthCharacterViewModel labyrinthCharaVM)
            return;
        Follow(labyrinthCharaVM.TargetedCountProperty, charaVM.Id, _userStatus.OnChangeTargetedCount);
        Follow(labyrinthCharaVM.IsTargetedEnemyProperty, charaVM.Id, _userStatus.OnChangeIsTargetedEnemy);
    }
}

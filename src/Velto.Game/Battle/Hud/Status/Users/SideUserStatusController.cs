namespace Velto;

/// <summary>Shows a panel for each enemy but the one that the player fights.</summary>
public class SideUserStatusController : InGameViewModuleBase
{
    [Scene(4)]
    InGameSideUserStatus[] _enemyStatusList;

    protected override void OnWake()
    {
        foreach (var (index, panel) in _enemyStatusList.Index())
        {
            panel.Identify(BattleViewModelHelper.SIDE_ENEMY_STATUS_ID + index);
            panel.Init(Object, canvas: Object);
        }
    }

    public void Show() => UpdateVisibleStatus();

    public void Hide()
    {
        foreach (var panel in _enemyStatusList)
            panel.Hide();
    }

    public void UpdateVisibleStatus()
    {
        foreach (var panel in _enemyStatusList)
        {
            var id = panel.GetUserId();
            if (!panel.IsAllCharacterDead && id != InGameView.Data.MyTargetUserId && InGameView.World.GetEnemyUser(id) != null)
                panel.Show();
            else
                panel.Hide();
        }
    }

    public void OnWaveStart()
    {
        foreach (var panel in _enemyStatusList)
            panel.OnWaveStart();
    }

    public void OnChangeMyTarget(bool isInstant)
    {
        foreach (var panel in _enemyStatusList)
            panel.OnChangeMyTarget(isInstant);
    }

    public void ShowChangeHpEffectText(string charaId, int hp) =>
        PanelOf(InGameView.World.GetInGameCharacter(charaId)?.BelongUser.Id)?.ShowChangeHpEffectText(hp);

    public void OnAttackedMyUser(string? executeUserId) => PanelOf(executeUserId)?.OnAttackedMyUser();

    InGameSideUserStatus? PanelOf(string? userId) => Array.Find(_enemyStatusList, panel => panel.GetUserId() == userId);
}

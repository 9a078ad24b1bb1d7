namespace Velto;

/// <summary>The other hunters' rows at the left edge, each with its placing.</summary>
public class PlayerPartyHuntOverview : InGameViewModuleBase
{
    public const float HIDE_X = -350;

    [Scene]
    SceneObject _moveTarget;

    [Scene(VeltoConfig.INGAME_USER_COUNT - 1)]
    InGamePlayerPartyHuntOverviewUserStatus[] _userStatusList;

    protected override void OnWake()
    {
        foreach (var (index, row) in _userStatusList.Index())
            row.Identify(BattleHuntViewModelHelper.HUNT_OVERVIEW_STATUS_ID + index);
    }

    public void Init()
    {
        if (IsRunning)
            _moveTarget.SetAnchoredPosX(HIDE_X);
    }

    public void Show() => SlideTo(0, InGameView.Data.Tempo.playerPartyOverviewShowInfo);

    public void Hide() => SlideTo(HIDE_X, InGameView.Data.Tempo.playerPartyOverviewHideInfo);

    void SlideTo(float x, TweenInfo info)
    {
        if (IsRunning)
            InGameTweenUtility.TweenAnchorPos(_moveTarget, _moveTarget.Offset with { X = x }, info);
    }
}

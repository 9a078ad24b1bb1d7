namespace Velto;

/// <summary>The other players' rows at the left edge.</summary>
public class PlayerPartyOverview : InGameViewModuleBase
{
    public const float HIDE_X = -350;

    [Scene]
    SceneObject _moveTarget;

    [Scene(3)]
    InGamePlayerPartyOverviewUserStatus[] _userStatusList;

    protected override void OnWake()
    {
        foreach (var (index, row) in _userStatusList.Index())
            row.Identify(BattleViewModelHelper.OVERVIEW_STATUS_ID + index);
    }

    public void Init()
    {
        if (IsRunning)
            _moveTarget.Offset = _moveTarget.Offset with { X = HIDE_X };
    }

    public void Show() => SlideTo(0, InGameView.Data.Tempo.playerPartyOverviewShowInfo);

    public void Hide() => SlideTo(HIDE_X, InGameView.Data.Tempo.playerPartyOverviewHideInfo);

    public void UpdateLevelSync()
    {
        foreach (var row in _userStatusList)
            row.UpdateLevelSync();
    }

    void SlideTo(float x, TweenInfo info)
    {
        if (IsRunning)
            InGameTweenUtility.TweenAnchorPos(_moveTarget, _moveTarget.Offset with { X = x }, info, null);
    }
}

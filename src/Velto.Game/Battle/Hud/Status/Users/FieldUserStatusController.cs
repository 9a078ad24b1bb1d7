namespace Velto;

/// <summary>Shows the panels of the player's target and of all who fight it, close to their figures and clear of each other.</summary>
public class FieldUserStatusController : InGameViewModuleBase
{
    const int OTHER_PLAYERS = 3,
        ENEMIES = 4;
    const float GAP = 6,
        DODGE_SHARE = 0.25f;

    [Scene]
    Template<InGameFieldUserStatus> _panelTemplate;

    [Scene]
    SceneObject _panels;

    [Scene]
    FieldMyChatMessage _chatMessage;

    protected FieldStatusInfo _statusInfo = new();

    /// <summary>The earlier one keeps its place where two would overlap.</summary>
    readonly List<InGameFieldUserStatus> _userStatuses = [];
    readonly float[] _lifts = new float[1 + OTHER_PLAYERS + ENEMIES];
    readonly Dictionary<string, string?> _userTargetDic = [];

    public InGameFieldUserStatus MyStatus => _userStatuses[0];

    protected override void OnWake()
    {
        CreatePanel(BattleViewModelHelper.MY_FIELD_STATUS_ID).Setup(isMyUser: true, isEnemy: false, _chatMessage);
        for (var i = 0; i < OTHER_PLAYERS; i++)
            CreatePanel(BattleViewModelHelper.FIELD_PLAYER_STATUS_ID + i).Setup(isMyUser: false, isEnemy: false, null);
        for (var i = 0; i < ENEMIES; i++)
            CreatePanel(BattleViewModelHelper.FIELD_ENEMY_STATUS_ID + i).Setup(isMyUser: false, isEnemy: true, null);
    }

    protected override void OnLateFrame()
    {
        for (var i = 0; i < _userStatuses.Count; i++)
            if (_userStatuses[i].Object.Active && _userStatuses[i].FollowUser())
                Dodge(i);
    }

    public void Init() => Hide();

    public void Hide()
    {
        foreach (var panel in _userStatuses)
            panel.Object.Active = false;
    }

    public void Hide(string battleUserId) => PanelOf(battleUserId)?.Object.Active = false;

    public void SetUsertarget(string? userId, string? targetUserId)
    {
        if (userId is not null)
            _userTargetDic[userId] = targetUserId;
    }

    public void UpdateStatus()
    {
        Hide();
        if (InGameView.Data.InGameType == InGameType.LABYRINTH)
            LabyrinthUpdateStatus();
        else
            ShowFight(InGameView.Data.MyTargetUserId);
    }

    public Vector2 GetUserStatusPosition(string? userId)
    {
        var panel = PanelOf(userId);
        // A hidden one still lies where its user stood when it was last seen.
        if (panel is { Object.Active: false })
            panel.FollowUser();
        return MiddleOf(panel?.CachedRectTransform);
    }

    public Vector2 GetCharaStatusPosition(string? userId, string? charaId) =>
        MiddleOf((PanelOf(userId)?.GetStatus(charaId) as FieldCharaStatus)?.CachedTr);

    InGameFieldUserStatus CreatePanel(string identifier)
    {
        var panel = _panelTemplate.Create(_panels, identifier);
        panel.Object.Index = 0;
        panel.StatusInfo = _statusInfo;
        panel.Identify(identifier);
        _userStatuses.Add(panel);
        return panel;
    }

    void ShowFight(string? targetUserId)
    {
        foreach (var (userId, target) in _userTargetDic)
            if (target == targetUserId && PanelOf(userId) is { IsAllCharacterDead: false } panel)
                panel.Object.Active = true;
        PanelOf(targetUserId)?.Object.Active = true;
    }

    void LabyrinthUpdateStatus()
    {
        foreach (var panel in _userStatuses)
            panel.Object.Active = panel.IsMyUser || (panel.IsEnemy && panel.GetUserId() != "" && !panel.IsAllCharacterDead);
    }

    // Gliding, so that a panel doesn't jump when another passes it.
    void Dodge(int index)
    {
        var panel = _userStatuses[index].Object;
        _lifts[index] = float.Lerp(_lifts[index], FreeHeight(index) - panel.Offset.Y, DODGE_SHARE);
        panel.Offset += new Vector2(0, _lifts[index]);
    }

    float FreeHeight(int index)
    {
        var panel = _userStatuses[index].Object;
        var y = panel.Offset.Y;
        for (var i = 0; i < index; i++)
        {
            var other = _userStatuses[i].Object;
            var top = other.Offset.Y + other.Size.Y + GAP;
            var isBeside = Math.Abs(panel.Offset.X - other.Offset.X) >= (panel.Size.X + other.Size.X) / 2;
            if (!_userStatuses[i].IsSeen || isBeside || y >= top || y + panel.Size.Y <= other.Offset.Y)
                continue;
            y = top;
            i = -1; // up there it may meet one that it had passed
        }
        return y;
    }

    InGameFieldUserStatus? PanelOf(string? userId) =>
        string.IsNullOrEmpty(userId) ? null : _userStatuses.Find(panel => panel.GetUserId() == userId);

    static Vector2 MiddleOf(SceneObject? rect) =>
        rect is null ? default : rect.Offset + new Vector2(rect.Size.X * (0.5f - rect.Pivot.X), 0);
}

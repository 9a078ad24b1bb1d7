namespace Velto;

/// <summary>The panel that follows one user over the field, above his head.</summary>
public class InGameFieldUserStatus : InGameUserStatusBase
{
    [Scene]
    Template<FieldCharaStatus> _myTemplate,
        _playerTemplate,
        _enemyTemplate;

    protected bool _isMyUser,
        _isEnemy;
    FieldMyChatMessage? _chatMessage;
    EnemySize _enemySize;
    int _fieldUserIndex = -1;
    string? _targetUserId;
    bool _isStopUISync3DObject;

    public FieldStatusInfo StatusInfo { get; set; } = new();
    public bool IsMyUser => _isMyUser;
    public bool IsEnemy => _isEnemy;
    public SceneObject CachedRectTransform => Object;

    /// <summary>Whether it has something to show; a boss's own hasn't.</summary>
    public bool IsSeen => Object.Active && _charaStatuses.Exists(static status => status.Object.Active);

    Template<FieldCharaStatus> _statusTemplate =>
        _isEnemy ? _enemyTemplate
        : _isMyUser ? _myTemplate
        : _playerTemplate;

    bool FightsMyTarget => !string.IsNullOrEmpty(_targetUserId) && _targetUserId == InGameView.Data.MyTargetUserId;
    SceneObject _cachedParentContainer => Object.Parent!;
    IEnumerable<FieldMyCharaStatus> OwnStatuses => _charaStatuses.OfType<FieldMyCharaStatus>();

    /// <param name="chatMessage">Lies beside the panel, because it is also seen without it.</param>
    public void Setup(bool isMyUser, bool isEnemy, FieldMyChatMessage? chatMessage)
    {
        _isMyUser = isMyUser;
        _isEnemy = isEnemy;
        _chatMessage = chatMessage;
        Object.Size = _statusTemplate.Size;
        CreateStatuses(_statusTemplate, Object, isEnemy ? 1 : SLOT_COUNT);
        foreach (var status in _charaStatuses.OfType<FieldCharaStatus>())
            status.IsEnemy = isEnemy;
    }

    /// <returns>Whether it was put in its place anew.</returns>
    public bool FollowUser()
    {
        if (_isStopUISync3DObject)
            return false;
        if (InGameView.Data.InGameType != InGameType.LABYRINTH)
            return UpdateStatusPosition();
        LabyrinthUpdateStatusPosition();
        return false;
    }

    public bool UpdateStatusPosition()
    {
        if (_userId == "" || !InGameCoordinateUtility.TryGetUserHeadScreenPosition(_cachedParentContainer, _userId, out var position))
            return false;
        if (_isEnemy)
        {
            position += StatusInfo.ResolveStatus(_enemySize).offset;
            position.Y = Math.Min(position.Y, StatusInfo.maxPositionY);
        }
        else
        {
            if (_fieldUserIndex < 0)
                _fieldUserIndex = InGameView.World.GetUser(_userId)?.FieldPotionIndex ?? -1;
            position += StatusInfo.ResolvePlayerOffset(_fieldUserIndex);
        }
        Object.Offset = position;
        return true;
    }

    /// <summary>There the characters stand apart, so each status follows its own.</summary>
    public void LabyrinthUpdateStatusPosition()
    {
        if (_userId == "")
            return;
        Object.Offset = default;
        foreach (var entry in _charaStatuses)
        {
            if (
                entry is not FieldCharaStatus status
                || !InGameCoordinateUtility.TryGetCharacterHeadScreenPosition(Object, status.BattleCharaId, out var position)
            )
                continue;
            position += _isEnemy ? StatusInfo.ResolveStatus(_enemySize).offset : StatusInfo.ResolvePlayerOffset(Math.Max(0, status.Index));
            status.SetStatusPosition(position);
            if (!status.IsInScreen(InGameView.UI.RootRectTr, out var diff))
                status.SetStatusPosition(position + diff);
        }
    }

    public override void Initialize(int characterCount)
    {
        foreach (var status in _charaStatuses.Skip(characterCount))
            status.Object.Active = false;
    }

    public override void SetUserName(string value)
    {
        foreach (var status in _charaStatuses)
            status.OnChangeName(value);
    }

    public override void OnChangeIsOnline(bool isOnline)
    {
        if (_isEnemy)
            return;
        foreach (var status in _charaStatuses)
            status.OnChangeIsOnline(isOnline);
    }

    public override void OnChangeEnemyGrade(string battleCharaId, EnemyGrade enemyGrade)
    {
        if (!_isEnemy || GetStatus(battleCharaId) is not FieldCharaStatus status)
            return;
        if (IsLeftToBossPanel(enemyGrade))
            status.Hide();
        else
            status.Show();
    }

    protected virtual bool IsLeftToBossPanel(EnemyGrade grade) => grade is EnemyGrade.BOSS or EnemyGrade.EXBOSS;

    public override void OnChangeEnemySize(string battleCharaId, EnemySize size) => _enemySize = size;

    public override void OnChangeCurrentChainSkill(string battleCharaId, ISkillData? currentChainSkill) =>
        GetStatus(battleCharaId)?.OnChangeCurrentChainSkill(currentChainSkill);

    public override void OnChangeCurrentChainSkillGear(string battleCharaId, int currentGear) =>
        GetStatus(battleCharaId)?.OnChangeCurrentChainGear(currentGear);

    public override void OnChangeTargetUserId(string? battleUserId) => _targetUserId = battleUserId;

    protected override void _OnChangeIsAllCharacterDead(bool isDead)
    {
        // The flag is also told when a user is bound: one who joins alive keeps his icons.
        if (isDead)
            foreach (var status in _charaStatuses)
                status.AllClearBuff();
        if (!_isEnemy && InGameView.Data.BattleState == BattleState.WAVE_BATTLE && FightsMyTarget)
            Object.Active = !isDead;
    }

    public override void OnChatMessage(string message)
    {
        if (_chatMessage.Live is not { } bubble || InGameView.Data.BattleState == BattleState.QUEST_RESULT)
            return;
        if (InGameCoordinateUtility.TryGetUserHeadScreenPosition(_cachedParentContainer, _userId, out var head))
            bubble.UpdatePosition(head);
        bubble.Show(message);
    }

    public void OnSpRegenerate(bool isGrowing) =>
        (GetStatus(InGameView.World.GetMyActiveCharacter()?.BattleCharaId) as FieldMyCharaStatus)?.OnSpRegenerate(isGrowing);

    public void SuccessQuick(string battleCharaId) => (GetStatus(battleCharaId) as FieldMyCharaStatus)?.SuccessQuick();

    public void ChainOnKpShortage() => OwnStatuses.FirstOrDefault(static status => status.IsRunning)?.ChainOnKpShortage();

    public override void IsShowTutorialKPArrowChanged(bool isShow)
    {
        if (_isMyUser)
            OwnStatuses.FirstOrDefault()?.SetActiveTutorialKPArrow(isShow);
    }

    public override void IsOnChainTutorialChanged(bool isOnChainTutorial) => _isStopUISync3DObject = isOnChainTutorial;
}

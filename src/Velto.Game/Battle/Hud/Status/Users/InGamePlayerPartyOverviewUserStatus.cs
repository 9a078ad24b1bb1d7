namespace Velto;

/// <summary>Another player's row: his name, and the hit points of his four characters.</summary>
public class InGamePlayerPartyOverviewUserStatus : InGameUserStatusBase
{
    static readonly Color GUILD_MEMBER_COLOR = Color.Bytes(255, 170, 255),
        FRIEND_COLOR = Color.Bytes(255, 192, 0);
    static readonly Vector3 LEVEL_SYNC_POSITION = new(57, 21, 0);

    [Scene]
    SceneObject _charaStatusContainer;

    [Scene]
    Template<PlayerPartyOverviewCharaStatus> _charaStatusTemplate;

    [Scene]
    Template<LevelSync> _lvSyncTemplate;

    [Scene]
    Label _userNameText;

    [Scene]
    Image _skillFlashTxt;

    [Scene]
    PlayerPartyOverviewChatMessage _chatMessage;

    string _userName = "";
    LevelSync? _lvSync;
    bool _isLevelSynced;
    bool _isQueueJoinOnlineNoti;

    protected override void OnWake() => CreateStatuses(_charaStatusTemplate, _charaStatusContainer);

    /// <summary>A row is only seen once somebody has taken its seat.</summary>
    public override void Initialize(int characterCount)
    {
        Object.Alpha = 1;
        _skillFlashTxt.Enabled = false;
        foreach (var status in _charaStatuses.Skip(characterCount))
        {
            status.ChangeHp(0, 1);
            status.OnChangeActiveCharacter(false);
        }
    }

    public override void SetUserName(string value)
    {
        _userName = _userNameText.Text = value;
        if (!_isQueueJoinOnlineNoti)
            return;
        _isQueueJoinOnlineNoti = false;
        ShowJoinInfoMiniPopup();
    }

    public override void OnChangeIsOnline(bool isOnline)
    {
        _userNameText.Color =
            !isOnline ? FieldCharaStatus.OFFLINE_COLOR
            : IsGuildMember ? GUILD_MEMBER_COLOR
            : IsFriend ? FRIEND_COLOR
            : Color.White;
        // Who was there before the player himself has not just joined.
        if (!isOnline || InGameView.Data.BattleState is BattleState.NONE or BattleState.INIT)
            return;
        if (_userName == "")
            _isQueueJoinOnlineNoti = true;
        else
            ShowJoinInfoMiniPopup();
    }

    public void ShowJoinInfoMiniPopup() => TellOfPlayer(_userName, "JOIN");

    protected override void OnLeft() => TellOfPlayer(_userName, "LEAVE");

    public override void OnChangeIsLevelSync(bool isLevelSync) => _isLevelSynced = isLevelSync;

    public void UpdateLevelSync()
    {
        if (!_isLevelSynced)
            return;
        if (_lvSync == null)
        {
            _lvSync = _lvSyncTemplate.Create(Object);
            _lvSync.Object.Position = LEVEL_SYNC_POSITION;
        }
        _lvSync.Show();
    }

    public override void OnChangeSkillFlashed(string battleCharaId, bool isSkillFlashed) => _skillFlashTxt.Enabled |= isSkillFlashed;

    public override void OnChatMessage(string message)
    {
        if (InGameView.Data.BattleState != BattleState.QUEST_RESULT && !InGameView.World.IsMyCharaSPAttackExecuting())
            _chatMessage.Show(message);
    }
}

namespace Velto;

/// <summary>Another player's initial on the panel of the enemy that he fights.</summary>
public class InGameSideUserPlayerStatus : InGameUserStatusBase
{
    static readonly Color ONLINE = Color.Bytes(0, 215, 167),
        OFFLINE = Color.Bytes(153, 153, 153),
        SP_MAX = Color.Bytes(255, 53, 234);

    [Scene]
    Template<SidePlayerIcon> _iconTemplate;

    SidePlayerIcon? _sideIcon;
    string? _targetEnemyUserId,
        _currentTargetEnemyUserId;
    bool _isOnline;
    string _activeBattleCharaId = "";
    readonly Dictionary<string, float> _charaInfo = [];

    public SidePlayerIcon SideIcon => _sideIcon = _sideIcon.Live ?? _iconTemplate.Create(Object);

    protected override void OnWake() => Hide(true);

    public void Setup(int index) => SideIcon.Setup(index);

    public override void SetUserName(string value)
    {
        if (!string.IsNullOrEmpty(value))
            SideIcon.SetName(System.Globalization.StringInfo.GetNextTextElement(value));
    }

    public override void OnChangeTargetUserId(string? battleUserId)
    {
        _currentTargetEnemyUserId = battleUserId;
        CheckPlayerIconShowable();
    }

    public void UpdateTargetUserId(string? battleUserId)
    {
        _targetEnemyUserId = battleUserId;
        CheckPlayerIconShowable();
    }

    public void CheckPlayerIconShowable()
    {
        var fightsIt = _targetEnemyUserId is not null && _currentTargetEnemyUserId == _targetEnemyUserId && !IsAllCharacterDead;
        if (fightsIt && _targetEnemyUserId != InGameView.Data.MyTargetUserId)
            SideIcon.Show();
        else
            Hide(false);
    }

    public override void OnChangeActiveCharacter(string battleCharaId, bool value)
    {
        if (!value)
            return;
        _activeBattleCharaId = battleCharaId;
        UpdateStatus();
    }

    public override void OnChangeSp(string battleCharaId, float value)
    {
        _charaInfo[battleCharaId] = value;
        UpdateStatus();
    }

    public override void OnChangeIsOnline(bool isOnline)
    {
        _isOnline = isOnline;
        UpdateStatus();
    }

    protected override void _OnChangeIsAllCharacterDead(bool isDead) => CheckPlayerIconShowable();

    public void UpdateStatus() =>
        SideIcon.SetColor(
            IsSpMax() ? SP_MAX
            : _isOnline ? ONLINE
            : OFFLINE
        );

    public bool IsSpMax() => _charaInfo.GetValueOrDefault(_activeBattleCharaId) == 1;

    public void Hide(bool isInstant) => SideIcon.Hide(isInstant);
}

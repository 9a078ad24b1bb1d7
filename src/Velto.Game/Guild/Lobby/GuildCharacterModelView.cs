namespace Velto;

/// <summary>A member of the guild in its lobby: the figure, its name, what it says and feels, and what it does when nobody asks.</summary>
/// <remarks>Here: who it is, and where. Words: what it says and feels. Motions: what it does.</remarks>
public partial class GuildCharacterModelView : CharacterModelView
{
    const float APPEAR_SECONDS = 0.5f,
        NAME_FADE_SECONDS = 0.2f;
    static readonly Color LEADER_TEXT_COLOR = Color.Bytes(217, 55, 252),
        SUB_LEADER_TEXT_COLOR = Color.Bytes(18, 216, 186);

    [Scene]
    SceneObject _headStatus,
        _footStatus;

    [Scene]
    Label _name;

    [Scene]
    GuildCharacterMessage _message,
        _rescue;

    [Scene]
    GuildCharacterStamp _stamp;

    [Scene]
    GuildCharacterMamp _mamp;

    [Scene]
    VeltoButtonBase _button;

    IGuildCharacterModelViewDelegate? _target;
    IGuildMemberData? _data;
    string? _look;
    ChatMessageData? _rescueData;
    Camera? _worldCamera;

    public bool IsUser { get; private set; }

    /// <summary>He has come in. What he said on his way would be cut short.</summary>
    public bool IsHere { get; private set; }

    /// <summary>Its column and row in the lobby; outside of it until its first move.</summary>
    public Vector2 Position { get; set; } = new(-1);
    public string UserId => _data?.UserId ?? "";
    public IGuildMemberData? Data => _data;

    public void Setup(IGuildMemberData? data, Camera camera, bool isUser, IGuildCharacterModelViewDelegate? target)
    {
        _worldCamera = camera;
        IsUser = isUser;
        _target = target;
        _look = data?.AssetId;
        SetMember(data);
        Position = new(-1);
        _button.SetSeType(VeltoButtonBase.SeType.NONE);
        _button.OnClickHandler = OnTap;
        _button.Object.Touchable = !isUser; // flicks that begin on him are meant for him
    }

    /// <summary>His name and role may have changed; for another look he needs another figure.</summary>
    public void SetMember(IGuildMemberData? data)
    {
        _data = data;
        SetName(data?.Name ?? "");
        SetNameColor(data, IsUser);
    }

    /// <summary>Whoever speaks is heard to the end before he changes: a call for help often comes from a new party.</summary>
    public bool CanStayFor(IGuildMemberData member) => member.UserId == UserId && (IsSpeaking || member.AssetId == _look);

    // ---- its name and place on the screen

    public void SetNameColor(IGuildMemberData? data, bool isUser) =>
        _name.Color =
            data is null ? Color.White
            : isUser ? VeltoConfig.ATTENTION_ORANGE_TEXT_COLOR
            : data.Role switch
            {
                GuildRole.LEADER => LEADER_TEXT_COLOR,
                GuildRole.SUB_LEADER => SUB_LEADER_TEXT_COLOR,
                _ => Color.White,
            };

    public void SetName(string name) => _name.Text = name;

    /// <summary>A name that would be written across a nearer one steps back until there is room.</summary>
    public void UpdateNameVisibility(List<GuildCharacterModelView> everybody)
    {
        var isCovered = false;
        var isBefore = true;
        foreach (var other in everybody)
        {
            isBefore &= other != this;
            var isNearer = other.Nearness > Nearness || isBefore && other.Nearness == Nearness;
            isCovered |= isNearer && other._headStatus.Active && AreNamesAcross(other);
        }
        var alpha = _name.Object.Alpha + (isCovered ? -Clock.Delta : Clock.Delta) / NAME_FADE_SECONDS;
        _name.Object.Alpha = Math.Clamp(alpha, 0, 1);
    }

    bool IsSpeaking => _message.Object.Active || _rescue.Object.Active || _stamp.Object.Active;

    // Who speaks comes first.
    float Nearness => IsSpeaking ? float.MaxValue : -(CharaController?.Object.Position.Z ?? float.MaxValue);

    bool AreNamesAcross(GuildCharacterModelView other)
    {
        var way = Vector2.Abs(_headStatus.Offset - other._headStatus.Offset);
        return way.X < (_name.TextSize.X + other._name.TextSize.X) / 2 && way.Y < _name.TextSize.Y * 0.9f;
    }

    public void SetActiveStatus(bool active) => _headStatus.Active = _footStatus.Active = active;

    protected override void OnLateFrame() => UpdateStatusPosition();

    public void UpdateStatusPosition()
    {
        if (CharaController is not { } model)
            return;
        var feet = model.Object.WorldPosition;
        UpdateUIPosition(_footStatus, feet);
        UpdateUIPosition(_headStatus, feet + Vector3.UnitY * Height);
    }

    public void UpdateUIPosition(SceneObject rect, Vector3 worldPosition)
    {
        CoordinateUtils.TryGetWorldToUIPosition(Object.Parent, _worldCamera, worldPosition, out var place);
        rect.Offset = place;
    }

    public void OnTap()
    {
        if (_rescueData is { } rescue)
            _target?.OnTapRescue(rescue);
        else
            _target?.OnTapCharacter(this);
    }

    // ---- coming and going

    public async Routine Show(Action? onComplete)
    {
        if (CharaController is not { } model)
        {
            IsHere = true;
            onComplete?.Invoke();
            return;
        }
        model.Show();
        CreateAppearEffect(model.Object);
        PlayCharaAnimation(CommonAnimType.JUMP, 0);
        await Wait.Seconds(APPEAR_SECONDS);
        SetActiveStatus(true);
        IsHere = true;
        PlayRandomAnimation(0.3f, Chance.Between(1, 3), onComplete);
    }

    public void Hide()
    {
        IsHere = false;
        SetActiveStatus(false);
        StopAnimation(complete: false);
        CharaController?.Hide();
    }

    public static void CreateAppearEffect(SceneObject target) =>
        EffectViewManager.Instance.PlayEffect(
            new(target)
            {
                id = EffectDefine.EF_CHARACHANGE_00,
                position = target.GetOrAdd<EffectPosition>().Get(EffectPosition.EffectPosTypeWithChara.FOOT),
                scaleFactor = 1,
                withTemplateSE = true,
            }
        );
}

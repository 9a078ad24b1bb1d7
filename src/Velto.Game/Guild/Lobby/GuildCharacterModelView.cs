using static Velto.CommonAnimType;

namespace Velto;

/// <summary>A member of the guild in its lobby: the figure, its name, what it says and feels, and what it does when nobody asks.</summary>
public class GuildCharacterModelView : CharacterModelView
{
    const float MESSAGE_SECONDS = 2,
        RESCUE_SECONDS = 10,
        APPEAR_SECONDS = 0.5f,
        NAME_FADE_SECONDS = 0.2f;
    const int RANDOM_PERCENT = 20;
    static readonly Color LEADER_TEXT_COLOR = Color.Bytes(217, 55, 252),
        SUB_LEADER_TEXT_COLOR = Color.Bytes(18, 216, 186);

    static readonly CommonAnimType[] MOVE_ANIM_LIST = [IDLE2_LOOP, RUN_LOOP, RUN2_LOOP, WALK2_LOOP, JUMP, DAMAGE, DEAD];

    // csharpier-ignore
    static readonly CommonAnimType[] RANDOM_ANIM_LIST =
    [
        ARMSCROSSED_READY, ANGRY, BOSSY_READY, BREAK_LOOP, DENIAL, DISAPPOINT_READY, EAT, FALLDOWN_READY, FLASH,
        GLAD, HEY, LOOKUP_READY, QUESTION_READY, SIT_READY, TALK_READY, SLIP_READY, LOOK_AROUND,
    ];
    static readonly CommonAnimType[] WAIT_ANIM_LIST = [IDLE2_LOOP, LOOK_AROUND, LOOKUP_READY, QUESTION_READY];
    static readonly CommonAnimType[] _loadAnimationList = [.. RANDOM_ANIM_LIST, .. MOVE_ANIM_LIST];

    /// <summary>Motions that need a face and their own time.</summary>
    static readonly Dictionary<CommonAnimType, MotionDefineData> _motionDefineMap = new()
    {
        [ANGRY] = new(CharacterDefine.Face.ANGRY, 3),
        [DEAD] = new(CharacterDefine.Face.SAD, 3),
        [BREAK_LOOP] = new(CharacterDefine.Face.SAD, 3),
        [SLIP_READY] = new(CharacterDefine.Face.SPL, 3),
        [FALLDOWN_READY] = new(CharacterDefine.Face.SPL, 3),
        [GLAD] = new(CharacterDefine.Face.SMILE),
        [FLASH] = new(CharacterDefine.Face.SMILE),
        [EAT] = new(CharacterDefine.Face.SMILE),
        [HEY] = new(CharacterDefine.Face.SMILE),
    };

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
    Tween? _currentAnimation;
    Routine? _currentRoutine;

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

    public override CommonAnimType[] GetAnimationList() => _loadAnimationList;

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

    // ---- what it says and feels

    public void ShowMessage(string message, Action? onComplete)
    {
        _message.SetMessage(message);
        Open(_message);
        _message.Show(MESSAGE_SECONDS, loop: false, onComplete);
        SetCharacterDirection(FACING_VIEWER);
        PlayCharaAnimation(TALK_READY, 0);
    }

    public void ShowRescue(ChatMessageData? data, Action? onComplete)
    {
        if (data?.Quest is not { } quest)
            return;
        _rescueData = data;
        _rescue.SetMessage(I18nHelper.Get("GUILD_RESCUE_RECEIVED", quest.Title));
        Open(_rescue);
        _rescue.Show(RESCUE_SECONDS, loop: false, onComplete);
        SetCharacterDirection(FACING_VIEWER);
        PlayCharaAnimation(FLASH, 0);
    }

    public bool IsCalling(ChatMessageData call) => _rescueData == call;

    public void ShowStamp(string stampId, Action? onComplete)
    {
        _stamp.SetStamp(stampId);
        Open(_stamp);
        _stamp.Show(loop: false, onComplete);
        SetCharacterDirection(FACING_VIEWER);
        PlayCharaAnimation(HEY, 0);
    }

    public void ShowMamp(Mamp mamp, float duration, Action? onComplete)
    {
        _mamp.SetMamp(mamp);
        ComeForward(_mamp);
        _mamp.Show(duration, loop: false, onComplete);
    }

    void Open(GuildCharacterBalloon balloon)
    {
        ComeForward(balloon);
        UpdateStatusPosition();
        var faces = new List<Rect>();
        var balloons = new List<Rect>();
        foreach (var sibling in Object.Parent!.Children)
            if (sibling != Object && sibling.Get<GuildCharacterModelView>() is { _headStatus: { Active: true, Offset: var head } } other)
            {
                faces.Add(GuildCharacterBalloon.FaceBelow(head));
                foreach (var said in new GuildCharacterBalloon[] { other._message, other._rescue, other._stamp })
                    if (said.Object.Active)
                        balloons.Add(said.PlaceOver(head));
            }
        balloon.PutOver(_headStatus.Offset, faces, balloons);
    }

    // Over the names and balloons of all others.
    void ComeForward(Component balloon)
    {
        Object.Index = int.MaxValue;
        _headStatus.Active = true; // who has no figure is heard all the same
        balloon.Object.Active = true;
    }

    public void HideMessage() => _message.Object.Active = false;

    public void HideRescue()
    {
        _rescue.Object.Active = false;
        _rescueData = null;
    }

    public void HideStamp() => _stamp.Object.Active = false;

    public void HideMamp() => _mamp.Object.Active = false;

    public void ShowHelp() => HideMamp();

    // ---- what it does

    /// <summary>Ends all that it says and does.</summary>
    /// <param name="complete">A walk ends at its goal and is reported.</param>
    public void StopAnimation(bool complete)
    {
        HideMessage();
        HideRescue();
        HideStamp();
        HideMamp();
        _currentAnimation.SafeKill(complete);
        _currentRoutine?.Stop();
        ChangeFace(CharacterDefine.Face.NORMAL);
    }

    public void PlayAnimation(Enum animType, float transitionDuration, float duration, Action? onComplete) =>
        _currentRoutine = Run(PlayAnimationEnumerator(animType, transitionDuration, duration, onComplete));

    /// <summary>Mostly it just waits in one way or another.</summary>
    /// <param name="duration">For motions without a time of their own.</param>
    public void PlayRandomAnimation(float transitionDuration, float duration, Action? onComplete)
    {
        var motion = Chance.Below(100) < RANDOM_PERCENT ? GetRandomAnimType() : GetWaitAnimType();
        _currentRoutine = Run(
            _motionDefineMap.ContainsKey(motion)
                ? PlayDefineAnimationEnumerator(motion, transitionDuration, duration, onComplete)
                : PlayAnimationEnumerator(motion, transitionDuration, duration, onComplete)
        );
    }

    public async Routine PlayDefineAnimationEnumerator(
        CommonAnimType animType,
        float transitionDuration,
        float duration,
        Action? onComplete
    )
    {
        StopAnimation(complete: false);
        if (!_motionDefineMap.TryGetValue(animType, out var motion))
        {
            onComplete?.Invoke();
            return;
        }
        PlayCharaAnimation(animType, transitionDuration);
        ChangeFace(motion.Face);
        await Wait.Seconds(motion.Duration);
        CharaController?.CharaAnim.ChangeIdleState();
        await Wait.Seconds(motion.EndDuration);
        ChangeFace(CharacterDefine.Face.NORMAL);
        onComplete?.Invoke();
    }

    public async Routine PlayAnimationEnumerator(Enum animType, float transitionDuration, float duration, Action? onComplete)
    {
        StopAnimation(complete: false);
        PlayCharaAnimation(animType, transitionDuration);
        await Wait.Seconds(duration);
        onComplete?.Invoke();
    }

    public static CommonAnimType GetWaitAnimType() => Chance.Of(WAIT_ANIM_LIST);

    public static CommonAnimType GetRandomAnimType() => Chance.Of(RANDOM_ANIM_LIST);

    public override Tween? Walk(Vector3 pos, float speed, Action? onComplete)
    {
        StopAnimation(complete: false);
        return _currentAnimation = base.Walk(pos, speed, onComplete);
    }

    public override Tween? Run(Vector3 pos, float speed, Action? onComplete)
    {
        StopAnimation(complete: false);
        return _currentAnimation = base.Run(pos, speed, onComplete);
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
        PlayCharaAnimation(JUMP, 0);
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

    /// <param name="Duration">Seconds of the motion itself.</param>
    /// <param name="EndDuration">Seconds in which it comes to rest.</param>
    sealed record MotionDefineData(CharacterDefine.Face Face, float Duration = 2, float EndDuration = 2);
}

using static Velto.CharacterDefine;

namespace Velto;

/// <summary>A fighter of a labyrinth: it has a place and a target of its own, and an enemy can be tapped.</summary>
/// <remarks>Its blows are in the other file.</remarks>
public partial class InGameLabyrinthCharacter : InGameCharacter, IClick
{
    public const float EXIT_WAY = 50,
        EXIT_SECONDS = 3.5f;
    public const Ease EXIT_EASE = Ease.InSine;
    const float TURN_SECONDS = 0.1f;
    static readonly Vector3 FacingThePlayer = new(0, 180, 0),
        FacingTheResult = new(0, -15, 0);

    readonly LabyrinthCharacterPlaceInfo _placeInfo = new();
    InGameLabyrinthCharacterCursor _cursor = null!;
    InGameCharacter? _targetCharacter;
    LabyrinthTargetLineObject? _targetLine;
    Tween? _lookAtTargetTween;
    BattleAiType _currentAiType;
    bool _isTargetedEnemy;

    public event Action<string>? TapChangeMyTargetingCharaAction;

#pragma warning disable CS0067 // nothing lets go of a target by itself yet
    public event Action? ReleaseForceTargetting;
#pragma warning restore CS0067

    /// <summary>A charge skill has been played to its end.</summary>
    public Action? OnCompleteChargeSkillAction { get; set; }
    public string? TargetingCharaId { get; private set; }
    public InGameCharacter? TargetCharacter => _targetCharacter.Live;
    public InGameLabyrinthCharacter? LabyrinthTargetCharacter => TargetCharacter as InGameLabyrinthCharacter;

    /// <summary>An enemy at whom the player aims.</summary>
    public bool IsTargetedEnemy => !IsPlayerCharacter && _isTargetedEnemy;
    public bool IsCrossWait => _actionController.IsCrossWaitstate;
    public override bool IsOnField => !IsDead;
    public override string SpotId => BattleCharaId;
    public override bool IsMyTargetCharacter =>
        World.GetMyActiveCharacter() is InGameLabyrinthCharacter mine && mine.TargetCharacter?.BattleCharaId == BattleCharaId;
    public static InGameLabyrinthUIFacade? LabyrinthUI => UI as InGameLabyrinthUIFacade;

    Vector3 PlayerPlace => _placeInfo.ResolvePlayerCharaPosition(Index, BelongUser.GetCharacterCount(), IsLargeEnemyWave);

    static bool IsLargeEnemyWave =>
        Data.IsBossWave()
        && World.EnemyParty.Users.Exists(static user => user.GetCharacter(static one => one.EnemySize > EnemySize.MIDDLE) != null);

    public override void Setup(InGameCharaCreateInfo charaInfo, InGameUser user)
    {
        base.Setup(charaInfo, user);
        _cursor = Object.AddChild<InGameLabyrinthCharacterCursor>();
        if (IsPlayerCharacter)
            _cursor.Disable();
        else
            _cursor.Initialize(charaInfo, new(1, 0, 0));
    }

    // ---- at whom

    public void LabyrinthTargetingCharacterIdChanged(string charaId) =>
        _actionController.RegisterAction(new(BattleActionState.CHANGE_TARGET, null, () => Run(_ChangeTargetAction(charaId)), null, 0));

    async Routine _ChangeTargetAction(string charaId)
    {
        TargetingCharaId = charaId;
        _targetCharacter = World.GetInGameCharacter(charaId);
        await Wait.Until(() => _targetLine.Live is not { IsUse: true });
        if (IsPlayerCharacter)
            LookAtTargetCharacter();
    }

    public void LookAtTargetCharacter()
    {
        if (IsDead || TargetCharacter is not { } target)
            return;
        _lookAtTargetTween?.Stop();
        _lookAtTargetTween = _cachedTr.TurnTo(Turn.Towards(target.WorldPosition - WorldPosition), TURN_SECONDS);
    }

    public void IsTargetedEnemyChanged(bool isTargetedEnemy)
    {
        if (IsPlayerCharacter)
            return;
        _isTargetedEnemy = isTargetedEnemy;
        if (isTargetedEnemy)
            ShowCursor();
        else
            HideCursor();
        // What is heard and shown of an enemy depends on whether the player fights him.
        if (isTargetedEnemy && World.GetMyUser() is { } me)
            Data.MyTargetUserId = me.TargetUserId = BelongUser.Id;
    }

    public void ShowCursor() => _cursor.Show();

    public void HideCursor() => _cursor.Hide();

    public void RegisterOnTapCharacterEvent(Action<string> changeTargetAction, Action releaseTargetingAction)
    {
        TapChangeMyTargetingCharaAction += changeTargetAction;
        ReleaseForceTargetting += releaseTargetingAction;
    }

    public void OnPointerClick(PointerEvent e)
    {
        if (!IsPlayerCharacter && !IsDead && Data.BattleState == BattleState.WAVE_BATTLE)
            TapChangeMyTargetingCharaAction?.Invoke(BattleCharaId);
    }

    /// <summary>One who was chosen although his opponent lies on the ground gets another.</summary>
    public void OnSetAsActiveCharacter()
    {
        if (IsPlayerCharacter && TargetCharacter is { IsDead: true } fallen)
            UI.OnDefeatCompleteChangeTarget(fallen.BattleCharaId);
    }

    public void OnChangeAiType(BattleAiType aiType)
    {
        if (!IsCharacterInit || aiType == _currentAiType)
            return;
        _currentAiType = aiType;
        Effects.PlayStrategyChangeEffect(this, aiType);
    }

    // ---- places

    public override Vector3 GetHeightWorldPosition(float ratio) =>
        Body is { } body ? WorldPosition with { Y = body.Height * ratio } : WorldPosition;

    public Vector3 ResolveEnemyPosition() =>
        Content is null ? Vector3.Zero : _placeInfo.ResolveEnemyCharaPosition(BelongUser.Index, World.GetEnemyCount(), EnemySize);

    /// <summary>Large ones make room for each other.</summary>
    public void EnemyPlaceAdjust()
    {
        if (
            World.EnemyParty.GetUser(BelongUser.Index - 1)?.ActiveCharacter is not { Content: { } beside } neighbour
            || Content is not { } own
        )
            return;
        var there = neighbour.WorldPosition;
        _cachedTr.WorldPosition = WorldPosition with { X = MathF.Min(WorldPosition.X, there.X) };
        var reach = own.Radius + beside.Radius;
        var apart = there - WorldPosition;
        if (MathF.Abs(apart.X) < reach && MathF.Abs(apart.Z) < reach)
            _cachedTr.Position -= Vector3.UnitX * (reach - MathF.Abs(apart.X) + _placeInfo.AdjustEnemyPlaceOffset);
    }

    // ---- waves

    public void WaveReady()
    {
        Tween.Stop(_cachedTr);
        if (IsPlayerCharacter)
        {
            StopRunSe();
            _cachedTr.Position = Data.WorldCharaInfo.GetWaveReadyInfo(Index);
            ShowBio();
            return;
        }
        _cachedTr.Position = ResolveEnemyPosition();
        EnemyPlaceAdjust();
        _cachedTr.Rotation = FacingThePlayer.AsTurn;
        Show();
    }

    public void ShowBio()
    {
        if (IsPlayerCharacter)
            _bioCtrl.ShowBio();
    }

    public override void Show()
    {
        ShowBody();
        // Those in front must not catch the taps on their opponents.
        if (IsPlayerCharacter)
            Content?.Collider.Enabled = false;
    }

    public void WaveStart(bool isPlayVoice, Action<bool>? onPlayVoice)
    {
        if (!IsPlayerCharacter)
            return;
        Tween.Stop(_cachedTr);
        if (IsDead)
            _cachedTr.Position = PlayerPlace;
        else
        {
            _cachedTr.Rotation = Quaternion.Identity;
            _cachedTr.MoveTo(PlayerPlace, InGameDefine.LABYRINTH_WAVE_START_DURATION, Ease.Linear);
            Run(ExecuteWaveStart(isPlayVoice, onPlayVoice));
        }
        LookAtTargetCharacter();
    }

    public override void ExecuteBattleStart()
    {
        if (_isQuestResult)
            return;
        CharacterColor.OnExecuteBattleStart();
        if (!IsDead)
        {
            ComeToRest();
            if (IsPlayerCharacter)
                ChangeFace(Face.NORMAL);
            else
                StopExBossAppearEffect();
            _actionController.StartExecuteAction();
        }
        StopRunSe();
        if (IsPlayerCharacter)
        {
            Tween.Stop(_cachedTr);
            _cachedTr.Position = PlayerPlace;
        }
        LookAtTargetCharacter();
    }

    public bool IsHumanoidBoss() => _createInfo.IsEnemyBoss() && IsHumanoid;

    public void RequestBossAppearVoice() => RequestVoiceFace(Voices.PlayBossAppear(CreatePlayVoiceData()), 1, Face.ANGRY, 1);

    /// <summary>Runs on into the next room.</summary>
    public override void ExecuteWaveResult(WaveResultPattern pattern, bool isPlayVoice, Action<bool>? onPlayVoice)
    {
        if (IsDead)
            return;
        _actionController.Clear();
        LabyrinthUI?.OnCharaActionQueueClear(BattleCharaId);
        StopRunSe();
        StopLoops();
        CharacterColor.WaveResult();
        _lookAtTargetTween?.Stop();
        _cachedTr.Rotation = Quaternion.Identity;
        Run();
        _cachedTr.MoveTo(_cachedTr.Position + Vector3.UnitZ * EXIT_WAY, EXIT_SECONDS, EXIT_EASE);
    }

    public override void ExecuteQuestResult(bool isMvp)
    {
        Tween.Stop(_cachedTr);
        _cachedTr.Position = _placeInfo.ResolveQuestResultPlayerPosition(Index);
        _cachedTr.Rotation = FacingTheResult.AsTurn;
        base.ExecuteQuestResult(isMvp);
    }

    // The others are there to celebrate.
    protected override bool Celebrates => !IsDead;
}

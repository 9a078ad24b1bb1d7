namespace Velto;

/// <summary>The player's four cards at the foot of the screen.</summary>
public class InGameMyUserStatus : InGameUserStatusBase
{
    public const float HIDE_Y = -500;
    const float SHOW_Y = -22,
        XBOOST_TEXT_GOAL_X = -500;
    static readonly Vector3 FLAT = new(1, 0, 1);

    [Scene]
    Template<MyCharaStatus> _statusTemplate;

    [Scene]
    SceneObject _cachedTr,
        _charaStatusContainer;

    [Scene]
    MyCharaChangable _myCharaChangable;

    [Scene]
    Image _xboostBg,
        _xboostGradient;

    [Scene]
    Label _xboostText;

    readonly Action?[] _changeCharacterActions = new Action?[SLOT_COUNT];
    Tween? _xboostShowAnim;

    IEnumerable<MyCharaStatus> Cards => _charaStatuses.OfType<MyCharaStatus>();

    protected override void OnWake()
    {
        Identify(BattleViewModelHelper.MY_USER_STATUS_ID);
        CreateStatuses(_statusTemplate, _charaStatusContainer);
        foreach (var (index, card) in Cards.Index())
            card.onChangeCharacter += () => OnCardTapped(card, index);
    }

    public override void Initialize(int characterCount)
    {
        foreach (var card in Cards.Skip(characterCount))
            card.SetEmptyThumb();
    }

    public void Init() => _cachedTr.Offset = new(0, HIDE_Y);

    public void Show()
    {
        InGameTweenUtility.TweenAnchorPos(_cachedTr, new(0, SHOW_Y), InGameView.Data.Tempo.myUserStatusShowInfo, null);
        if (IsXBoost)
            ShowXBoostCutin();
    }

    public void Hide() => InGameTweenUtility.TweenAnchorPos(_cachedTr, new(0, HIDE_Y), InGameView.Data.Tempo.myUserStatusHideInfo, null);

    /// <summary>Once in a battle.</summary>
    public void ShowXBoostCutin() =>
        _xboostShowAnim ??= new Sequence()
            .For(this)
            .At(0.2f, _xboostBg.Object.ScaleTo(1, 0.2f, Ease.OutExpo))
            .At(0.5f, _xboostText.FadeTo(1, 0.2f, Ease.OutExpo))
            .At(0.5f, _xboostText.Object.MoveXTo(0, 0.4f, Ease.OutExpo))
            .At(0.9f, _xboostText.Object.MoveXTo(XBOOST_TEXT_GOAL_X, 0.6f, Ease.InExpo))
            .At(1.3f, _xboostBg.Object.ScaleTo(FLAT, 0.2f, Ease.InExpo))
            .At(1.3f, _xboostText.FadeTo(0, 0.2f, Ease.InExpo))
            .At(1.3f, _xboostGradient.FadeTo(1, 0.5f, Ease.InExpo))
            .OnDone(EndXBoostCutin);

    public override void OnChangeSwapCooldownParcentage(float value)
    {
        _isExecutableChangeActiveChara = value == 0;
        if (value <= 0)
            _myCharaChangable.CompleteChangeCharaInterval();
        else if (!_myCharaChangable.AlreadyChanging)
            _myCharaChangable.StartChangeCharaInterval();
        _myCharaChangable.CooldownParcentage(value);
    }

    public override void SetChangeCharacterAction(int index, Action onChangeCharacter)
    {
        if (index is >= 0 and < SLOT_COUNT)
            _changeCharacterActions[index] = onChangeCharacter;
    }

    public void OnChangeCharacter(MyCharaStatus chara, Action? onChangeCharacter)
    {
        if (CanComeIn(chara))
            InGameView.World.GetMyUser()!.SetActiveCharacter(chara.BattleCharaId, onChangeCharacter);
    }

    bool CanComeIn(MyCharaStatus chara) =>
        _isExecutableChangeActiveChara
        && InGameView.Data.BattleState == BattleState.WAVE_BATTLE
        && InGameView.World.GetMyUser() is { Rules.IsSwapSealed: false, ActiveCharacter: { IsDead: false } front }
        && InGameView.World.GetInGameCharacter(chara.BattleCharaId) is { IsDead: false } next
        && next != front;

    public MyCharaStatus? GetActiveCharaStatus() => CardOf(InGameView.World.GetMyActiveCharacter()?.BattleCharaId);

    public void ShowChangeHpEffectText(string charaId, int hp) => CardOf(charaId)?.ShowChangeHpEffectText(hp);

    public void OnSpRegenerate(bool isGrowing) => GetActiveCharaStatus()?.OnSpRegenerate(isGrowing);

    public void Damaged(CameraShakeState state)
    {
        if (state == CameraShakeState.MY_USER_DAMAGED)
            GetActiveCharaStatus()?.OnDamaged();
    }

    public override void OnChangeSkillFlashed(string battleCharaId, bool isSkillFlashed) =>
        CardOf(battleCharaId)?.OnChangeSkillFlashed(isSkillFlashed);

    public override void OnChangeCurrentChainSkill(string battleCharaId, ISkillData? currentChainSkill) =>
        CardOf(battleCharaId)?.OnChangeCurrentChainSkill(currentChainSkill);

    public override void OnChangeCurrentChainSkillGear(string battleCharaId, int currentGear) =>
        CardOf(battleCharaId)?.OnChangeCurrentChainGear(currentGear);

    public override void IsShowTutorialKPArrowChanged(bool isShow) =>
        Cards.FirstOrDefault(static card => card.IsActiveChara)?.SetActiveTutorialKPArrow(isShow);

    public override void IsShowTutorialSpArrowChanged(bool isShow) =>
        Cards.FirstOrDefault(static card => card.IsActiveChara)?.SetActiveTutorialSPArrow(isShow);

    public override void IsShowTutorialThumbArrowChanged(bool isShow) =>
        Cards.FirstOrDefault(static card => !card.IsActiveChara && !card.IsDead)?.SetActiveTutorialThumbArrow(isShow);

    MyCharaStatus? CardOf(string? battleCharaId) => GetStatus(battleCharaId) as MyCharaStatus;

    void OnCardTapped(MyCharaStatus card, int index)
    {
        if (_changeCharacterActions[index] is { } change)
            InGameView
                .World.GetMyActiveCharacter()
                ?.DoWhenFree(this, () => !IsAutoMode && CanComeIn(card), () => OnChangeCharacter(card, change));
    }

    void EndXBoostCutin()
    {
        _xboostText.Enabled = false;
        _xboostBg.Enabled = false;
        InGameView.UI.ShowFooterXBoostText();
    }
}

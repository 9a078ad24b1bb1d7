/*
 * Gives the battle a single object to call, and hands each call to the HUD module that does the
 * work. The modules come from the scene and keep their own state; what is decided here is mainly
 * which of them hear of an event and in what form. Some events go to several modules, such as
 * damage to the screen and the player's panel, or a tap to both win screens. Many methods are
 * virtual, so a derived HUD can replace single reactions while callers stay the same.
 */
namespace Velto;

/// <summary>The one door to the battle's HUD: here its modules and what is merely passed on to one of them.</summary>
/// <remarks>What is shown in which phase is in <c>.Phases</c>, the numbers and titles of skills are in <c>.Results</c>.</remarks>
public partial class InGameUIFacade : InGameModuleFacadeBase
{
    // ---- the frame

    [Scene]
    protected InGameHeader _header;

    [Scene]
    protected InGameFooter _footer;

    [Scene]
    protected WaveCount _waveCount;

    [Scene]
    protected InGameWaveTime _waveTime;

    [Scene]
    protected InGameOption _option;

    [Scene]
    protected InGameReward _reward;

    [Scene]
    protected SceneObject _shade;

    [Scene]
    protected OverlayScreen _overlayScreen;

    // ---- what the player presses

    [Scene]
    protected InGameCharaOperation _charaOperation;

    [Scene]
    protected InGameChargeSkillSet _chargeSkillSet;

    [Scene]
    protected InGameCrossSpecialSkill _crossSpecialSkill;

    [Scene]
    protected InGameChat _chat;

    // ---- statuses

    [Scene]
    protected PlayerPartyOverview _partyOverview;

    [Scene]
    protected InGameBossUserStatus _bossStatus;

    [Scene]
    protected InGameMyUserStatus _myUserStatus;

    [Scene]
    protected FieldUserStatusController _fieldUserStatusController;

    [Scene]
    protected SideUserStatusController _sideUserStatusController;

    [Scene]
    protected InGameBattleLog _battleLog;

    // ---- what passes by

    [Scene]
    protected UIField _uiField;

    [Scene]
    protected FieldWave _fieldWave;

    [Scene]
    protected SpecialSkill _specialSkill;

    [Scene]
    protected ChargeSkillName _chargeSkillName;

    [Scene]
    protected ChainSkillGear _chainSkillGear;

    [Scene]
    protected InGameCombo _combo;

    [Scene]
    protected InGameInfoMiniPopupController _infoMiniPopup;

    /// <summary>
    /// Only BackCoverDisplay uses this cover here; CoverDisplay and BlinkDisplay go to _uiField.
    /// </summary>
    [Scene]
    protected InGameScreenCover _background;

    // ---- the end

    [Scene]
    protected InGameWin _win;

    [Scene]
    protected InGameResult _result;

    // ---- in every HUD, but awake only in a hunt

    [Scene]
    protected PlayerPartyHuntOverview _partyHuntOverview;

    [Scene]
    protected InGameHuntMyRank _huntMyRank;

    [Scene]
    protected InGameHuntMyScore _huntMyScore;

    /// <summary>
    /// HideWin and PassTapToWin reach it through Live, because they are called without regard to
    /// the kind of battle. The methods with Hunt in their name use it directly and so belong in a
    /// hunt.
    /// </summary>
    [Scene]
    protected InGameHuntWin _huntWin;

    /// <summary>
    /// These three are looked up at each use from the modules that own them, so _charaOperation and
    /// _fieldUserStatusController must be in place before they are used.
    /// </summary>
    protected InGameMainButton _mainButton => _charaOperation.MainButton;
    protected DefenseButton _defenseButton => _charaOperation.DefenseButton;
    protected InGameFieldUserStatus _fieldMyUserStatus => _fieldUserStatusController.MyStatus;

    public SceneObject UICanvas => Object;
    /// <summary>
    /// The same object as UICanvas; a position relative to one is relative to the other.
    /// </summary>
    public SceneObject RootRectTr => Object;
    public Vector2 CanvasSize => RootRectTr.Size;

    /// <summary>From the lower left corner clockwise.</summary>
    public Vector3[] RootRectWorldCorners => field ??= [Corner(0, 0), Corner(0, 1), Corner(1, 1), Corner(1, 0)];

    /// <summary>
    /// x and y run from 0 to 1 across the canvas, and the pivot is taken off because local
    /// positions count from it. With a pivot of (0.5, 0.5) and a size of 1000 by 600, Corner(0, 1)
    /// is the local point (-500, 300). The results are kept after the first use of
    /// RootRectWorldCorners, and each caller gets the same array, so it must not be written to.
    /// </summary>
    Vector3 Corner(float x, float y) => RootRectTr.ToWorld(new((new Vector2(x, y) - RootRectTr.Pivot) * CanvasSize, 0));

    // ---- waves

    public void ShowFieldWave(int current, int total, EnemyGrade grade) => _fieldWave.WaveCount(current, total, grade);

    /// <summary>
    /// Sets only the counter in the frame. The announcement over the field is ShowFieldWave, and
    /// neither of them calls the other.
    /// </summary>
    public void WaveCountChanged(int current, int total, EnemyGrade grade) => _waveCount.WaveCountChanged(current, total, grade);

    public void ShowFieldHuntStart() => _fieldWave.HuntStart();

    public void UpdateReward() => _reward.UpdateReward();

    public void ShowFooterXBoostText() => _footer.ShowXBoost();

    public void ShowInfoMiniPopup(string text) => _infoMiniPopup.Show(text);

    // ---- the player's buttons

    public virtual void OnSpRegenerate(bool isGrowing)
    {
        // Both of the player's panels take the flag itself, whereas the main button has one call
        // for the start and another for the end.
        _myUserStatus.OnSpRegenerate(isGrowing);
        _fieldMyUserStatus.OnSpRegenerate(isGrowing);
        if (isGrowing)
            _mainButton.OnStartSpRegenerate();
        else
            _mainButton.HideSpRegenerateEffect();
    }

    /// <summary>
    /// ShowSkillResultEffect calls this only with a gear above 0 and only for the player's own
    /// active character.
    /// </summary>
    public virtual void UpdateChainSkillGear(int gear) => _chainSkillGear.UpdateGear(gear);

    public virtual void PlayAutoChainSkillUIEffect(int gear) => _mainButton.OnAutoChainSkillButtonAnimation(gear);

    public virtual void PlayAutoDefenseUIEffect(DefenseState state)
    {
        // Moves the button as if a finger were on it. EXECUTE presses it and every other state
        // lets it go, so a state added later counts as released.
        if (state == DefenseState.EXECUTE)
            _defenseButton.PointerDownAnimation();
        else
            _defenseButton.PointerUpAnimation();
    }

    public virtual void KillDefenseButtonAnimation() => _defenseButton.KillButtonAnimation();

    public virtual void KillMainButtonAnimation() => _mainButton.KillChainSkillButtonAnimation();

    public void OnMyDefenseSuccess() => _charaOperation.OnMySuccessDefense();

    public void OnDefeatCompleteChangeTarget(string deadCharaId) => _charaOperation.AutoTargetingChange(deadCharaId);

    public void ShowSkillText(string name, Attribute attr) => _chargeSkillName.ShowChargeSkillName(name, attr);

    public void ShowEnemyChargeSkillText(string skillName) => _chargeSkillName.ShowEnemyChargeSkillName(skillName);

    // ---- statuses

    public virtual void ShowMyUserStatusChangeHp(string charaId, int hp)
    {
        // A change of 0 would put a meaningless number on the panel. It does occur: the sum of a
        // special skill is 0 for a target that was only healed.
        if (hp != 0)
            _myUserStatus.ShowChangeHpEffectText(charaId, hp);
    }

    public virtual void ShowSideUserStatusChangeHp(string charaId, int hp)
    {
        // The same rule as for the player's own panel; ShowChangeHp calls both with the same
        // values.
        if (hp != 0)
            _sideUserStatusController.ShowChangeHpEffectText(charaId, hp);
    }

    public virtual void Damaged(CameraShakeState state)
    {
        _uiField.Damaged(state);
        _myUserStatus.Damaged(state);
    }

    public virtual void OnChangeMyTarget(bool isInstant)
    {
        // Visibility is brought up to date first, so the change of target meets panels that are
        // already shown or hidden as they should be.
        _sideUserStatusController.UpdateVisibleStatus();
        _sideUserStatusController.OnChangeMyTarget(isInstant);
    }

    /// <param name="executer">The enemy's character; the panels at the side are known by their users.</param>
    public virtual void OnAttackedMyUser(string executer)
    {
        // The side panels need the user's id, so it is looked up from the character. If the
        // attacker is no longer live they get null, while the boss panel still gets the
        // character's id as it came.
        _sideUserStatusController.OnAttackedMyUser(InGameView.World.GetInGameCharacter(executer).Live?.BelongUser.Id);
        _bossStatus.OnAttackedMyUser(executer);
    }

    public void ChainOnKpShortage() => _fieldMyUserStatus.ChainOnKpShortage();

    public void UpdateFieldStatus() => _fieldUserStatusController.UpdateStatus();

    public void HideFieldStatus(string battleUserId) => _fieldUserStatusController.Hide(battleUserId);

    public void SetUserTarget(string userId, string? targetUserId) => _fieldUserStatusController.SetUsertarget(userId, targetUserId);

    public virtual void UpdateLevelSync() => _partyOverview.UpdateLevelSync();

    public virtual void SetActiveOverviewStatus(bool enabled) => _partyOverview.Object.Active = enabled;

    /// <summary>
    /// The hunt has an overview of its own. Switching one doesn't touch the other, so whoever
    /// changes between them must call both.
    /// </summary>
    public void SetActiveHuntOverviewStatus(bool enabled) => _partyHuntOverview.Object.Active = enabled;

    // ---- over the whole screen

    public void SetDisplayImageEnabled(bool enabled) => _uiField.SetDisplayImageEnabled(enabled);

    public void FlashDisplay() => _uiField.Flash();

    public void SkillFlash() => _uiField.SkillFlash();

    public void Break(InGameCharacter? chara) => _uiField.Break(chara);

    public void ShowRegenerationEffect(InGameCharacter? targetChara, int healHp) => _uiField.ShowRegenerationEffect(targetChara, healHp);

    public void ExBossSpReservedStart(float duration) => _uiField.ExBossSpReservedStart(duration);

    public void ExBossSpReservedEnd() => _uiField.ExBossSpReservedEnd();

    public void CoverDisplay(Color color, float startTime, float stayTime, float outTime, Action? onComplete = null) =>
        _uiField.CoverDisplay(color, startTime, stayTime, outTime, onComplete);

    public void BlinkDisplay(
        Color startColor,
        Color endColor,
        float duration,
        int loopTime,
        float stayTime,
        float outTime,
        Action? onComplete = null
    ) => _uiField.BlinkCoverDisplay(startColor, endColor, duration, loopTime, stayTime, outTime, onComplete);

    /// <summary>
    /// Takes the same times as CoverDisplay but runs on _background, a separate cover with its own
    /// onComplete.
    /// </summary>
    public void BackCoverDisplay(Color color, float startTime, float stayTime, float outTime, Action? onComplete = null) =>
        _background.CoverDisplay(color, startTime, stayTime, outTime, onComplete);

    public void OverlayScreenFromTo(Color fromColor, Color targetColor, float duration, Action? onComplete = null) =>
        _overlayScreen.FromTo(fromColor, targetColor, duration, onComplete);

    /// <summary>
    /// The hint is part of the overlay screen, the same module that OverlayScreenFromTo colours.
    /// </summary>
    public void ShowTapToNext() => _overlayScreen.SetActiveTapToNext(true);

    public void HideTapToNext() => _overlayScreen.SetActiveTapToNext(false);

    // ---- the win

    public void ShowWin() => _win.Show();

    public void HideWin()
    {
        // Both win screens are hidden, so the caller needn't know which kind of battle has ended.
        // The hunt's is skipped where it isn't live.
        _win.Hide();
        _huntWin.Live?.Hide();
    }

    public void SetActiveWin(bool isActive) => _win.SetActive(isActive);

    public void AddWinTouchAreaEvent() => _win.AddTouchAreaEvent();

    public void PassTapToWin()
    {
        _win.PassTap();
        _huntWin.Live?.PassTap();
    }

    /// <summary>
    /// Asks the ordinary win screen only; in a hunt the answer comes from IsWaitingHuntQuestResult.
    /// </summary>
    public bool IsWaitingQuestResult() => _win.IsWaitingQuestResult;

    /// <summary>
    /// Sorted here with the highest damage first, into a new array, so the caller's stays as it
    /// was: 300, 900, 500 become 900, 500, 300, and equal totals keep their order. Null and an
    /// empty array both arrive as null, so the win screen has one case of "nobody" to deal with.
    /// </summary>
    public void ShowMvpTicker(BattleUserTotalDamage[]? totalDamages) =>
        _win.ShowMvpDetail(totalDamages is [_, ..] ? [.. totalDamages.OrderByDescending(static user => user.TotalDamage)] : null);

    public void ShowHuntWin(int rank) => _huntWin.Show(rank);

    public void SetActiveHuntWin(bool isActive) => _huntWin.SetActive(isActive);

    public void AddHuntWinTouchAreaEvent() => _huntWin.AddTouchAreaEvent();

    public bool IsWaitingHuntQuestResult() => _huntWin.IsWaitingQuestResult;

    /// <summary>
    /// Unlike the damages above, the scores are passed on in the order in which they come, so the
    /// caller decides the ranking.
    /// </summary>
    public void ShowHuntMvpTicker(BattleUserScoreInfo[]? scoreInfos) => _huntWin.ShowMvpDetail(scoreInfos);

    // ---- chat

    public virtual void RequestSendStamp(string stampId) => _chat.RequestSendStamp(stampId);

    public virtual void OpenChat(bool isClosable)
    {
        // The chat is shown before it is opened, and isClosable matters only to the second step.
        _chat.Show();
        _chat.Open(isClosable);
    }

    public void ShowResultStamp(ImageLoaderInfo info, string userName) => _result.ShowStamp(info, userName);

    public void ShowResultPhrase(string userId, string message)
    {
        // Two separate questions and no else: the phrase goes to whichever win screen is running,
        // and is dropped when neither is.
        if (_win.IsRunning)
            _win.ShowResultPhrase(userId, message);
        if (_huntWin.IsRunning)
            _huntWin.ShowResultPhrase(userId, message);
    }
}

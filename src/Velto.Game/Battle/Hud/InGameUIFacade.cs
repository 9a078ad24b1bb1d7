namespace Velto;

/// <summary>The door to the battle's HUD.</summary>
public class InGameUIFacade : InGameModuleFacadeBase
{
    public SceneObject RootRectTr => Object;

    public Vector2 CanvasSize => Object.Size;

    public virtual void WaveInit() { }

    public virtual void WaveStart() { }

    public virtual void WaveBattle() { }

    public virtual void WaveBattleOnFirstTutorial() { }

    public virtual void Join() { }

    public virtual void WaveResult() { }

    public virtual void QuestResult() { }

    public virtual void KillDefenseButtonAnimation() { }

    public virtual void KillMainButtonAnimation() { }

    public virtual void ShowBossUserStatus() { }

    public virtual void HideBossUserStatus() { }

    public virtual void ShowSideUserStatus() { }

    public virtual void HideSideUserStatus() { }

    public virtual void UpdateLevelSync() { }

    public void FirstWaveStart() { }

    public void FirstWaveStartOnTutorial() { }

    public void ExBossWaveStart() { }

    public void WaveGameOver() { }

    public void ShowHeader() { }

    public void HideHeader() { }

    public void ShowOption() { }

    public void HideOption() { }

    public void UpdateFieldStatus() { }

    public void CompleteSpecialSkill() { }

    public void ShowFieldHuntStart() { }

    public void ChainOnKpShortage() { }

    public void FlashDisplay() { }

    public void SkillFlash() { }

    public void ExBossSpReservedEnd() { }

    public void UpdateReward() { }

    public void ShowWin() { }

    public void HideWin() { }

    public void AddWinTouchAreaEvent() { }

    public void AddHuntWinTouchAreaEvent() { }

    public void ShowTapToNext() { }

    public void HideTapToNext() { }

    public void OnMyDefenseSuccess() { }

    public void ShowFooterXBoostText() { }

    public virtual void OnChangeMyTarget(bool isInstant) { }

    public virtual void SetActiveOverviewStatus(bool enabled) { }

    public void SetActiveHuntOverviewStatus(bool enabled) { }

    public virtual void ShowSpecialSkill(
        string mainCharaAssetId,
        int mainCharaLimitbreak,
        Attribute mainCharaAttr,
        string mainCharaId,
        string[]? crossWaitCharaIds,
        string skillName
    ) { }

    public virtual void ShowEnemySpecialSkill(string mainCharaAssetId) { }

    public void SetDisplayImageEnabled(bool enabled) { }

    public void ShowSkillResultEffect(SkillResultData data) { }

    public void ShowSpecialSkillEffect(SkillResultData data, ISkillResult result) { }

    public void ShowSpecialSkillResult(SkillResultData data) { }

    public virtual void ShowBuffDebuffEffectTexts(IList<SkillEffectBuffDebufData>? dataList) { }

    public void Dead(InGameCharacter targetChara) { }

    public void ShowQuick(InGameCharacter targetChara) { }

    public void ShowReward(Vector3 worldPos) { }

    public void ShowFieldWave(int current, int total, EnemyGrade grade) { }

    public void WaveCountChanged(int current, int total, EnemyGrade grade) { }

    public virtual void OnSpRegenerate(bool isGrowing) { }

    public virtual void UpdateChainSkillGear(int gear) { }

    public virtual void ShowMyUserStatusChangeHp(string charaId, int hp) { }

    public virtual void ShowSideUserStatusChangeHp(string charaId, int hp) { }

    public virtual void Damaged(CameraShakeState state) { }

    public virtual void PlayAutoChainSkillUIEffect(int gear) { }

    public virtual void PlayAutoDefenseUIEffect(DefenseState state) { }

    public void ShowSkillText(string name, Attribute attr) { }

    public void ShowEnemyChargeSkillText(string skillName) { }

    public void CoverDisplay(Color color, float startTime, float stayTime, float outTime, Action? onComplete = null)
    {
        onComplete?.Invoke();
    }

    public void BlinkDisplay(
        Color startColor,
        Color endColor,
        float duration,
        int loopTime,
        float stayTime,
        float outTime,
        Action? onComplete = null
    )
    {
        onComplete?.Invoke();
    }

    public void BackCoverDisplay(Color color, float startTime, float stayTime, float outTime, Action? onComplete = null)
    {
        onComplete?.Invoke();
    }

    public void OverlayScreenFromTo(Color fromColor, Color targetColor, float duration, Action? onComplete = null)
    {
        onComplete?.Invoke();
    }

    public void Break(InGameCharacter chara) { }

    public void ShowRegenerationEffect(InGameCharacter targetChara, int healHp) { }

    public void ExBossSpReservedStart(float duration) { }

    public void HideFieldStatus(string battleUserId) { }

    public void SetUserTarget(string userId, string? targetUserId) { }

    public virtual void OnAttackedMyUser(string executer) { }

    public void SetActiveWin(bool enabled) { }

    public void SetActiveHuntWin(bool enabled) { }

    public bool IsWaitingQuestResult()
    {
        return default;
    }

    public bool IsWaitingHuntQuestResult()
    {
        return default;
    }

    public void ShowMvpTicker(BattleUserTotalDamage[]? totalDamages) { }

    public void ShowHuntWin(int rank) { }

    public void ShowHuntMvpTicker(BattleUserScoreInfo[]? scoreInfos) { }

    public void ShowResultStamp(ImageLoaderInfo info, string userName) { }

    public void ShowResultPhrase(string userId, string message) { }

    public void ShowInfoMiniPopup(string text) { }

    public virtual void RequestSendStamp(string stampId) { }

    public virtual void OpenChat(bool isClosable) { }

    public void OnDefeatCompleteChangeTarget(string deadCharaId) { }
}

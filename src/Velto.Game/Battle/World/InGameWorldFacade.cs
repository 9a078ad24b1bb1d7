namespace Velto;

/// <summary>The door to the battle's world.</summary>
public class InGameWorldFacade : InGameModuleFacadeBase
{
    public InGameParty PlayerParty { get; } = new();

    public InGameParty EnemyParty { get; } = new();

    public InGameParty GetOtherParty(bool isPlayer) => isPlayer ? EnemyParty : PlayerParty;

    public InGameUser? GetMyUser()
    {
        return default;
    }

    public InGameCharacter? GetMyActiveCharacter()
    {
        return default;
    }

    public InGameUser? GetPlayerUser(string? battleUserId)
    {
        return default;
    }

    public InGameUser? GetEnemyUser(string? battleUserId)
    {
        return default;
    }

    public InGameUser? GetUser(string? battleUserId)
    {
        return default;
    }

    public int GetPlayerCount()
    {
        return default;
    }

    public int GetEnemyCount()
    {
        return default;
    }

    public int GetAliveEnemyCount()
    {
        return default;
    }

    public bool IsEnemyLastOne()
    {
        return default;
    }

    public InGameUser? GetRandomUser(bool isPlayer)
    {
        return default;
    }

    public InGameUser? GetFirstOrDefaultPlayerUser()
    {
        return default;
    }

    public InGameUser? GetFirstOrDefaultEnemyUser()
    {
        return default;
    }

    public InGameCharacter? GetInGameCharacter(string? battleCharaId)
    {
        return default;
    }

    public bool IsWaveClear()
    {
        return default;
    }

    public virtual bool IsMyCharaSPAttackExecuting()
    {
        return default;
    }

    public void PowerUpBoss(string battleCharaId, int lv) { }

    public void UpdateEnemyPositionType(Vector3 myUserPos) { }

    public void SetAutoMode(bool isAuto) { }

    public void WaveResult(WaveResultPattern pattern) { }

    public void QuestResult(BattleUserTotalDamage[]? totalDamages) { }

    public void QuestResult(BattleUserScoreInfo[]? userScoreInfos) { }

    public bool TryChangeCameraState(CameraState state, CameraChangeStateInfo? info = null)
    {
        return default;
    }

    public void SetLastAttackedEnemy(InGameCharacter receiver) { }

    public Camera? GetActiveCamera()
    {
        return default;
    }

    public Vector3 GetActiveCameraPosition()
    {
        return default;
    }

    public bool TryShake(CameraShakeState state)
    {
        return default;
    }

    public bool TryShake(ShakeInfo info)
    {
        return default;
    }

    public void TryCameraAction(CameraAction actionType) { }

    public void ChangeStageColor(Color color) { }

    public void ShowReward(Vector3 pos, IReward[]? rewards) { }

    public void TryTargetLine(InGameUser executor, bool isContainSelfTargeted) { }

    public void PauseTargetLines(string charaId) { }

    public void ResumeTargetLines(string charaId) { }

    public void ReloadPosition() { }

    public void WaveReady() { }

    public void WaveStart() { }

    public void BattleStart() { }

    public void WaveBattle() { }

    public void Join() { }

    public void UpdateModel() { }

    public void ResetModelBright() { }

    public void ResetCameraAction() { }

    public void PauseWorldCameraMove() { }

    public void RestartWorldCameraMove() { }

    public void ResetStageColor() { }

    public void ResetDropReward() { }
}

namespace Velto;

/// <summary>The door to the battle's world: its camera, its stage, what lies on it and the two parties.</summary>
public class InGameWorldFacade : InGameModuleFacadeBase
{
    [Scene(Optional = true)]
    WorldCamera? _worldCamera;

    [Scene]
    InGameStage _stage;

    [Scene]
    DropReward _dropReward;

    [Scene]
    InGameParty _playerParty;

    [Scene]
    TargetLineController _targetLineController;

    [Scene]
    InGameParty _enemyParty;

    [Scene]
    InGameFighters _fighters;

    public InGameParty PlayerParty => _playerParty;
    public InGameParty EnemyParty => _enemyParty;

    // ---- parties, users and characters

    public InGameParty GetOtherParty(bool isPlayer) => isPlayer ? _enemyParty : _playerParty;

    public InGameUser? GetMyUser() => _playerParty.GetMyUser();

    public InGameCharacter? GetMyActiveCharacter() => GetMyUser()?.ActiveCharacter;

    public InGameUser? GetPlayerUser(string? battleUserId) => _playerParty.GetUser(battleUserId);

    public InGameUser? GetEnemyUser(string? battleUserId) => _enemyParty.GetUser(battleUserId);

    public InGameUser? GetUser(string? battleUserId) => GetPlayerUser(battleUserId) ?? GetEnemyUser(battleUserId);

    public int GetPlayerCount() => _playerParty.GetUserCount();

    public int GetEnemyCount() => _enemyParty.GetUserCount();

    public int GetAliveEnemyCount()
    {
        var alive = 0;
        foreach (var user in _enemyParty.Users)
            alive += user.IsAllCharacterDead ? 0 : 1;
        return alive;
    }

    public bool IsEnemyLastOne() => GetAliveEnemyCount() == 1;

    public InGameUser? GetRandomUser(bool isPlayer) => (isPlayer ? _playerParty : _enemyParty).GetRandomUser();

    public InGameUser? GetFirstOrDefaultPlayerUser() => _playerParty.GetFirstOrDefaultUser();

    public InGameUser? GetFirstOrDefaultEnemyUser() => _enemyParty.GetFirstOrDefaultUser();

    public InGameCharacter? GetInGameCharacter(string? battleCharaId) =>
        _playerParty.GetCharacter(battleCharaId) ?? _enemyParty.GetCharacter(battleCharaId);

    public bool IsWaveClear() => _enemyParty.IsDead();

    public virtual bool IsMyCharaSPAttackExecuting() => GetMyActiveCharacter()?.ActionState == BattleActionState.SPECIAL_SKILL;

    public void PowerUpBoss(string battleCharaId, int lv) => _enemyParty.GetCharacter(battleCharaId)?.ExecutePowerUpBoss(lv);

    public void UpdateEnemyPositionType(Vector3 myUserPos)
    {
        foreach (var user in _enemyParty.Users)
            user.UpdateEnemyPositionType(myUserPos);
    }

    public void ReloadPosition()
    {
        _playerParty.ReloadPosition();
        _enemyParty.ReloadPosition();
    }

    // ---- phases

    public void WaveReady()
    {
        _playerParty.WaveReady();
        _enemyParty.WaveReady();
    }

    public void WaveStart()
    {
        _playerParty.PlayerPartyWaveStart();
        _enemyParty.EnemyPartyWaveStart(null);
        UpdateModel();
    }

    public void BattleStart()
    {
        _playerParty.BattleStart();
        _enemyParty.BattleStart();
    }

    public void WaveBattle() => UpdateModel();

    public void WaveResult(WaveResultPattern pattern)
    {
        var info = new CameraChangeStateInfo
        {
            waveResultPattern = pattern,
            voicedUser = _playerParty.WaveResult(pattern),
            isEnforce = true,
        };
        TryChangeCameraState(CameraState.WAVE_RESULT, info);
    }

    public void QuestResult(BattleUserTotalDamage[]? totalDamages)
    {
        TryChangeCameraState(CameraState.QUEST_RESULT);
        _playerParty.QuestResult(totalDamages?.OrderByDescending(static user => user.TotalDamage).ToArray());
    }

    public void QuestResult(BattleUserScoreInfo[]? userScoreInfos)
    {
        TryChangeCameraState(CameraState.QUEST_RESULT);
        _playerParty.QuestResult(userScoreInfos?.OrderByDescending(static user => user.BattleScore).ToArray());
    }

    public void Join()
    {
        _enemyParty.WaveReady();
        _playerParty.Join();
        UpdateModel();
    }

    public void UpdateModel()
    {
        _playerParty.UpdateModel();
        _enemyParty.UpdateModel();
        _stage.UpdateModel();
    }

    public void ResetModelBright()
    {
        _playerParty.ResetModelBright();
        _enemyParty.ResetModelBright();
        _stage.ResetBlight();
    }

    // ---- camera

    public WorldCamera? GetWorldCamera() => _worldCamera.Live;

    public void SetAutoMode(bool isAuto) => GetWorldCamera()?.SetAutoMode(isAuto);

    public bool TryChangeCameraState(CameraState state, CameraChangeStateInfo? info = null) =>
        GetWorldCamera()?.TryChangeCameraState(state, info) == true;

    public void SetLastAttackedEnemy(InGameCharacter receiver) => GetWorldCamera()?.SetLastAttackedEnemy(receiver);

    public void SetCovered(bool isCovered) => GetWorldCamera()?.IsCovered = isCovered;

    public Camera? GetActiveCamera() => GetWorldCamera()?.ActiveCamera;

    public Vector3 GetActiveCameraPosition() => GetActiveCamera()?.Object.WorldPosition ?? Vector3.Zero;

    public bool TryShake(CameraShakeState state) => GetWorldCamera()?.TryShake(state) == true;

    public bool TryShake(ShakeInfo info) => GetWorldCamera()?.TryShake(info) == true;

    public void TryCameraAction(CameraAction actionType) => GetWorldCamera()?.TryCameraAction(actionType);

    public void ResetCameraAction() => GetWorldCamera()?.ResetCameraAction();

    public void PauseWorldCameraMove() => GetWorldCamera()?.PauseWorldCameraContentMove();

    public void RestartWorldCameraMove() => GetWorldCamera()?.RestartWorldCameraContentMove();

    // ---- stage, rewards and target lines

    public void ChangeStageColor(Color color) => _stage.ChangeStageColor(color);

    public void ResetStageColor() => _stage.ResetStageColor();

    public void ShowReward(Vector3 pos, IReward[]? rewards) => _dropReward.ShowReward(pos, rewards);

    public void ResetDropReward() => _dropReward.Reset();

    public void TryTargetLine(InGameUser? executor, bool isContainSelfTargeted) =>
        _targetLineController.TryTargetLine(executor, isContainSelfTargeted);

    public void PauseTargetLines(string charaId) => _targetLineController.PauseTargetLines(charaId);

    public void ResumeTargetLines(string charaId) => _targetLineController.ResumeTargetLines(charaId);
}

namespace Velto;

/// <summary>One of the labyrinth's two boss panels. It doesn't move by itself: the pair does.</summary>
public class InGameLabyrinthBossUserStatus : InGameBossUserStatus
{
    InGameLabyrinthCharacter? _chara;

    public InGameLabyrinthCharacter? Chara =>
        _chara = _chara.Live ?? InGameView.World.GetUser(_userId)?.ActiveCharacter as InGameLabyrinthCharacter;
    public string? ActiveCharaId => Chara?.BattleCharaId;
    public bool IsTargeted => Chara?.IsTargetedEnemy ?? false;
    public bool IsHidden => !_statusModuleRoot.Active;
    public SceneObject RootCanvasGroup => _rootCanvasGroup;
    public SceneObject RootRectTr => _moveTarget;

    SceneObject _statusModuleRoot => _bossStatus.Object;

    protected override void OnWake() => _charaStatuses.Add(_bossStatus);

    public override void Identify(string identifier) => Object.GetOrAdd<BattleLabyrinthUserStatusView>().Identifier = identifier;

    public override void SetUserId(string battleUserId)
    {
        base.SetUserId(battleUserId);
        _chara = null;
    }

    public void SetInFront(bool isInFront)
    {
        _bossStatus.SetActiveName(isInFront);
        Object.Index = isInFront ? int.MaxValue : 0;
    }

    public override void Show() { }

    public override void Hide() { }

    public override void OnChangeEnemyGrade(string battleCharaId, EnemyGrade enemyGrade) { }

    /// <summary>The whole party is the player's, so all that a boss aims at others is a warning.</summary>
    public override void OnChangeReserveEnemySkillInfo(string battleCharaId, ReserveEnemySkillInfo? info)
    {
        var isThreat = info?.EnemySkill?.SkillEffects?.Any(static effect => effect.Target != EffectTarget.SELF) ?? false;
        GetStatus(battleCharaId)?.ChangeReserveEnemyInfo(info, isThreat);
    }

    public override void OnChangeIsTargetedEnemy(string charaId, bool isTargetedEnemy)
    {
        if (isTargetedEnemy && InGameView.World.EnemyParty.Users.Count(IsBoss) > 1)
            (InGameView.UI as InGameLabyrinthUIFacade)?.SwitchTargetBoss(charaId);
    }

    public override void OnIsHiddenChanged(bool isHidden) => _statusModuleRoot.Active = !isHidden;

    /// <summary>The arena stays dark until both are nearly beaten.</summary>
    protected override float RatioOfStrongest(float ratio) =>
        InGameView.World.EnemyParty.Users.Where(IsBoss).Select(static user => user.ActiveCharacter!.BossHpRatio).Append(ratio).Max();

    static bool IsBoss(InGameUser user) => user.ActiveCharacter?.CreateInfo.IsEnemyBoss() ?? false;
}

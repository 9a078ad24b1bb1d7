namespace Velto;

/// <summary>Draws on the ground whom an enemy is about to strike.</summary>
public class TargetLineController : InGameViewModuleBase
{
    readonly Dictionary<string, HashSet<TargetLineObject>> _targetLinesDic = [];

    /// <summary>Only for blows at the own player, or at one who fights beside him.</summary>
    public void TryTargetLine(InGameUser? executor, bool isContainSelfTargeted)
    {
        if (
            executor.Live
            is not { IsAllCharacterDead: false, TargetUser: { IsAllCharacterDead: false } target, ActiveCharacter: { } striker }
        )
            return;
        if (!target.IsMyUser && target.TargetUserId != InGameView.World.GetMyUser()?.TargetUserId)
            return;
        var line = InGamePoolObjectManager.Instance.GetPoolObject<TargetLineObject>(Object);
        line.Show(executor!, isContainSelfTargeted);
        // It may have been another's before it went back to the pool.
        foreach (var others in _targetLinesDic.Values)
            others.Remove(line);
        if (!_targetLinesDic.TryGetValue(striker.BattleCharaId, out var lines))
            _targetLinesDic[striker.BattleCharaId] = lines = [];
        lines.Add(line);
    }

    public void PauseTargetLines(string charaId)
    {
        foreach (var line in _targetLinesDic.GetValueOrDefault(charaId) ?? [])
            line.Pause();
    }

    public void ResumeTargetLines(string charaId)
    {
        foreach (var line in _targetLinesDic.GetValueOrDefault(charaId) ?? [])
            line.Resume();
    }
}

namespace Velto;

/// <inheritdoc cref="PoisonCommandData"/>
public sealed class PoisonCommand : BaseCommand<IPoisonCommandData>
{
    BattleCharacter? _target,
        _dead;
    int? _damage;

    public BattleCharacter? GetExecuteBattelCharacter() =>
        _target ??= BattleWork.GetBattleCharacter(ExtendCommandData.TargetBattleCharacterId);

    /// <summary>Also after a death, which takes the poison along.</summary>
    public int GetPoisonDamage() => _damage ?? GetExecuteBattelCharacter()?.GetPoisonDamage() ?? 0;

    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        _damage = GetPoisonDamage();
        if (GetExecuteBattelCharacter() is { } target && target.ApplyPoisonDamage())
        {
            _dead = target;
            BattleHuntWork.Instance?.LoseBattleScore(target);
        }
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete)
    {
        BattleWork.SendChangeCharacterForDead(_dead);
        onComplete(null);
    }
}

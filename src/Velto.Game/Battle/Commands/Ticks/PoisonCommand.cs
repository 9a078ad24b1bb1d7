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
        if (GetExecuteBattelCharacter()?.ApplyPoisonDamage() == true)
            _dead = _target;
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete)
    {
        BattleWork.SendChangeCharacterForDead(_dead);
        onComplete(null);
    }
}

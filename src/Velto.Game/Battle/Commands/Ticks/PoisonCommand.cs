namespace Velto;

/// <inheritdoc cref="PoisonCommandData"/>
public sealed class PoisonCommand : BaseCommand<IPoisonCommandData>
{
    BattleCharacter? _target,
        _dead;

    public BattleCharacter? GetExecuteBattelCharacter() =>
        _target ??= BattleWork.GetBattleCharacter(ExtendCommandData.TargetBattleCharacterId);

    public int GetPoisonDamage() => GetExecuteBattelCharacter()?.GetPoisonDamage() ?? 0;

    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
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

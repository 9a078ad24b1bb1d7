/*
 * Applies one helping of poison damage to a character and, if he dies of it, reports the death.
 * The execute step notes the damage, applies it and remembers the dead; the complete step passes
 * him on so that a change of character can follow. The fields carry this state between the steps,
 * so one command instance serves one execution.
 */
namespace Velto;

/// <summary>Poison takes some health.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class PoisonCommandData : IPoisonCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.POISON;

    public string Id { get; set; }
    public string SenderUserId { get; set; }
    public string TargetBattleCharacterId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[PoisonCommandData: Id={Id}, SenderUserId={SenderUserId}, TargetBattleCharacterId={TargetBattleCharacterId}]";
}

/// <inheritdoc cref="PoisonCommandData"/>
public interface IPoisonCommandData : ICommandData
{
    string TargetBattleCharacterId { get; }
}

public sealed class PoisonCommandFactory(IBattleWork battleWork) : BaseCommandFactory<IPoisonCommandData, PoisonCommand>(battleWork)
{
    public PoisonCommandData CreateCommandData(string targetBattleCharacterId) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            TargetBattleCharacterId = targetBattleCharacterId,
        };
}

/// <inheritdoc cref="PoisonCommandData"/>
public sealed class PoisonCommand : BaseCommand<IPoisonCommandData>
{
    /// <summary>
    /// Stays null unless the poison was deadly.
    /// </summary>
    BattleCharacter? _target,
        _dead;
    int? _damage;

    /// <summary>
    /// Keeps the character once found. A failed lookup is not kept, so the next call tries again.
    /// </summary>
    public BattleCharacter? GetExecuteBattelCharacter() =>
        _target ??= BattleWork.GetBattleCharacter(ExtendCommandData.TargetBattleCharacterId);

    /// <summary>Also after a death, which takes the poison along.</summary>
    public int GetPoisonDamage() => _damage ?? GetExecuteBattelCharacter()?.GetPoisonDamage() ?? 0;

    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        // Must be noted before the damage is applied. If it is 30 now, later calls still give 30;
        // for an unknown target 0 is kept.
        _damage = GetPoisonDamage();
        if (GetExecuteBattelCharacter() is { } target && target.ApplyPoisonDamage())
        {
            _dead = target;
            // Reached only when ApplyPoisonDamage returns true, and skipped when there is no hunt.
            BattleHuntWork.Instance?.LoseBattleScore(target);
        }
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete)
    {
        // Gets null when nobody died.
        BattleWork.SendChangeCharacterForDead(_dead);
        onComplete(null);
    }
}

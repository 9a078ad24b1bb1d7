/*
 * Carries what time does to a fighter, such as poison, regeneration, expiring breaks and buffs or
 * the gathering of SP, from the rules to his view. The handlers execute the command before they
 * touch the view, because values such as Hp are read from the character afterwards. Find pairs
 * character and view by id; if either is missing, the update is skipped. Gathering needs the view
 * alone and logs an error without it.
 */
namespace Velto.InGame;

// What time does to fighters.
public abstract partial class BaseCommandHandler
{
    public virtual async Routine OnExpireBreak(ExpireBreakCommand command)
    {
        await ExecuteCommand(command);
        // Shown between the two steps, so the view is current before completion sends what
        // follows.
        ExecuteExpireBreak(command);
        await CompleteCommand(command);
    }

    public void ExecuteExpireBreak(ExpireBreakCommand command)
    {
        // The flag is copied, not cleared: a character who is still broken after the command stays
        // broken in the view.
        if (Find(command.ExtendCommandData.ExecuteCharacterId) is var (character, shown) && shown.IsBreak != character.IsBreak)
            shown.IsBreak = character.IsBreak;
    }

    public virtual async Routine OnExpireBuff(ExpireBuffCommand command)
    {
        await ExecuteAndCompleteCommand(command);
        ExecuteExpireBuff(command);
    }

    public void ExecuteExpireBuff(ExpireBuffCommand command)
    {
        if (Find(command.ExtendCommandData.BattleCharacterId) is var (character, shown))
            BattleViewModelHelper.SyncBuffs(character, shown);
    }

    public virtual async Routine OnPoison(PoisonCommand command)
    {
        await ExecuteAndCompleteCommand(command);
        ExecutePoison(command);
    }

    public void ExecutePoison(PoisonCommand command)
    {
        if (Find(command.ExtendCommandData.TargetBattleCharacterId) is not var (character, shown))
            return;
        shown.PoisonDamage = command.GetPoisonDamage();
        // Hp is the character's current value, not the old one less the damage, so other changes
        // made meanwhile are included.
        shown.HP = character.Hp;
        // With Hp 1 he stands, with 0 he falls. The flag is only ever raised here, and not a
        // second time for one already dead.
        if (shown.HP < 1 && !shown.IsDead)
            shown.IsDead = true;
    }

    public virtual async Routine OnRegeneration(RegenerationCommand command)
    {
        await ExecuteAndCompleteCommand(command);
        ExecuteRegeneration(command);
    }

    public void ExecuteRegeneration(RegenerationCommand command)
    {
        if (Find(command.ExtendCommandData.TargetBattleCharacterId) is not var (character, shown))
            return;
        shown.RegenerationValue = command.GetRegenerationValue();
        shown.HP = character.Hp;
    }

    (BattleCharacter Character, BattleCharacterViewModel Shown)? Find(string id) =>
        BattleWork.GetBattleCharacter(id) is { } character && VMHelper.FindBattleCharaVM(id) is { } shown ? (character, shown) : null;

    // ---- gathering SP

    public virtual async Routine OnSpRegenerationStart(SpRegenerationStartCommand command)
    {
        await ExecuteAndCompleteCommand(command);
        ExecuteSpRegeneStart(command);
    }

    public virtual async Routine OnSpRegeneration(SpRegenerationCommand command)
    {
        await ExecuteAndCompleteCommand(command);
        ExecuteSpRegeneEnd(command);
    }

    public void ExecuteSpRegeneStart(SpRegenerationStartCommand command) =>
        ShowGathering(command.ExtendCommandData.ExecuteCharacterId, true);

    public void ExecuteSpRegeneEnd(SpRegenerationCommand command) => ShowGathering(command.ExtendCommandData.ExecuteCharacterId, false);

    void ShowGathering(string characterId, bool isGathering)
    {
        if (VMHelper.FindBattleCharaVM(characterId) is { } shown)
            shown.IsSpRegeneState = isGathering;
        else
            Log.Error(LogUtils.BattleMain("BattleCharacterViewModel is null : CharaID = " + characterId));
    }
}

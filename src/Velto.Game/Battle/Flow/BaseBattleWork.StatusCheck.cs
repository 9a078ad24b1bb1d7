namespace Velto;

// What ends by itself must end for all at once: one member sees it and sends a command. Each looks after his own character,
// the host after the enemies and those who have left too.
public abstract partial class BaseBattleWork
{
    async Routine UpdateBattleStatusCheck()
    {
        while (true)
        {
            CheckCrossSpecialSkillCommand();
            CheckAndSendExpireBuffCommand();
            CheckAndSendExpireBreakCommand();
            CheckPoisonAndRegeneCommand();
            CheckExpireComboCommand();
            CheckAndSendSnapshot();
            await Wait.Frame;
        }
    }

    protected virtual void CheckCrossSpecialSkillCommand()
    {
        if (PlayerParty.CrossWaitCount == 0)
            return;
        foreach (var character in PlayerParty.CrossWaitCharacters)
            // The room lets nobody speak for another player, not even the one for whom he waits.
            if ((character.BattleUser.IsMyUser || IsHost && character.BattleUser.IsNpc) && PlayerParty.CheckCrossWaitCancel(character))
            {
                CrossWait(character, character != PlayerParty.CrossWaitParentBattleCharacter, true);
                return;
            }
        if (PlayerParty.CrossWaitParentBattleUserId == MyUserId && PlayerParty.CheckExecuteCrossSpecialSkill(IsHost, IsSoloMode))
            SpecialSkill(SpecialSkillState.EXECUTE);
    }

    protected virtual void CheckAndSendExpireBuffCommand()
    {
        CheckAndSendExprireBuffCommand(GetMyActiveBattleCharacter());
        if (!IsHost)
            return;
        foreach (var enemy in CurrentEnemyParty.GetActiveBattleCharacters())
            CheckAndSendExprireBuffCommand(enemy);
        foreach (var character in PlayerParty.GetActiveBattleCharacters())
            if (character.BattleUser.IsNpc)
                CheckAndSendExprireBuffCommand(character);
    }

    public void CheckAndSendExprireBuffCommand(BattleCharacter battleChara)
    {
        if (!battleChara.IsDead() && battleChara.Buff.GetExpireBuffs() is { Count: > 0 } expired)
            SendExpired(battleChara, expired);
    }

    // Apart from the question, which is asked in every frame and must take no memory.
    void SendExpired(BattleCharacter battleChara, List<IBuffStatus> expired)
    {
        if (!BattleData.SendExpireBuffHistory.TryGetValue(battleChara.Id, out var sent))
            BattleData.SendExpireBuffHistory[battleChara.Id] = sent = [];
        var fresh = expired.FindAll(buff => !sent.Contains(buff.Id!));
        if (fresh.Count == 0)
            return;
        sent.AddRange(fresh.Select(static buff => buff.Id!));
        // Between two waves such a report has no effect, and is sent once more in the next one.
        SendExpireBuff(battleChara, fresh, null, () => sent.RemoveAll(id => fresh.Exists(buff => buff.Id == id)));
    }

    void CheckAndSendExpireBreakCommand()
    {
        if (!IsHost)
            return;
        foreach (var enemy in CurrentEnemyParty.GetActiveBattleCharacters())
            CheckAndSendExpireBreakCommand(enemy);
    }

    public void CheckAndSendExpireBreakCommand(BattleCharacter enemyChara)
    {
        if (!enemyChara.IsEnemy())
            return;
        if (!enemyChara.IsBreak)
            BattleData.SendExpireBreakHistory.Remove(enemyChara.Id);
        else if (enemyChara.CheckBreakEnd() && BattleData.SendExpireBreakHistory.Add(enemyChara.Id))
            SendExpireBreak(enemyChara);
    }

    protected virtual void CheckPoisonAndRegeneCommand()
    {
        CheckTicks(GetMyActiveBattleCharacter());
        if (!IsHost)
            return;
        foreach (var enemy in CurrentEnemyParty.GetActiveBattleCharacters())
            CheckTicks(enemy);
        foreach (var character in PlayerParty.GetActiveBattleCharacters())
            if (character.BattleUser.IsNpc)
                CheckTicks(character);
    }

    protected void CheckTicks(BattleCharacter character)
    {
        CheckAndSendRegeneCommand(character);
        CheckAndSendPoisonCommand(character);
    }

    public void CheckAndSendRegeneCommand(BattleCharacter battleChara)
    {
        if (battleChara.IsAlive() && battleChara.CheckRegenerationBuffEffect())
            SendRegeneCommand(battleChara);
    }

    public void CheckAndSendPoisonCommand(BattleCharacter battleChara)
    {
        if (battleChara.IsAlive() && battleChara.CheckPoisonEffect())
            SendPoisonCommand(battleChara);
    }

    void CheckExpireComboCommand()
    {
        if (IsHost && PlayerParty.CheckExpireCombo())
            SendExpireCombo();
    }
}

namespace Velto;

// In the back the time of buffs stands still. StopTime is 0 for what never stood still, the end for what runs again,
// and else the moment since when it stands still.
public partial class BattleBuff
{
    public void BuffTimeStop(long stopTime)
    {
        foreach (var status in ActiveBuffs)
            SetStopTime(status, stopTime);
    }

    public BuffStatus SetStopTime(BuffStatus buff, long stopTime)
    {
        if (buff.EndTime == 0)
            return buff;
        buff.StopTime = stopTime;
        ClearBuffChache();
        return buff;
    }

    public void BuffTimeStart(long startTime)
    {
        foreach (var status in ActiveBuffs)
            UpdateStartTime(status, startTime);
    }

    /// <summary>What came while the fighter stood in the back begins only now.</summary>
    public BuffStatus UpdateStartTime(BuffStatus buff, long startTime)
    {
        var since = buff.StopTime == 0 ? buff.StartTime : buff.StopTime;
        if (buff.EndTime == 0 || buff.EndTime == since)
            return buff;
        buff.StopTime = buff.EndTime += startTime - since;
        ClearBuffChache();
        return buff;
    }

    /// <summary>Lengthens what weakens the fighter now.</summary>
    public void DebuffIncrease(int increaseTime)
    {
        if (_debuffs.Count == 0)
            return;
        DebuffIncreaseCount++;
        var now = BattleDateTime.GetNow();
        foreach (var debuff in _debuffs)
            if (debuff.EndTime != 0 && debuff.EndTime > now)
                debuff.LengthenBuffTime(increaseTime);
        ClearBuffChache();
    }

    public void DebuffTimeLengthen(int lengthenTime)
    {
        foreach (var debuff in _debuffs)
            debuff.LengthenBuffTime(lengthenTime);
    }
}

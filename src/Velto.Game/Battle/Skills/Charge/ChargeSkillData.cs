/*
 * Tracks the cooldown of one charge skill as a start and an end time in units of 100 nanoseconds.
 * InitCooldownGauge, SetGaugeMax or ApplySnapshot has to set the skill up first, as the gauge does
 * not count as full before that. After that UseSkill starts a wait, ShortenCooldownTime and
 * LengthenCooldownTime move its end, and ChangeBack and ChangeFront rescale what is left of it
 * when the fighter changes places.
 */
namespace Velto;

/// <summary>A charge skill of a fighter and the time until he can use it again. In the back it comes more slowly.</summary>
public class ChargeSkillData(ISkillData? iData)
{
    long _cooldownStopTime; // only travels with stored battles
    /// <summary>
    /// While this is false, IsCooldownGaugeMax answers false whatever the times say.
    /// </summary>
    bool _initFlag;
    /// <summary>
    /// Charging speed in the back as a fraction of that in front; at 0.5 the remaining wait doubles
    /// there.
    /// </summary>
    double _ctBackRate = 1;

    public int Index { get; set; }
    public ISkillData SkillData { get; } = iData ?? new SkillData();
    public long CooldownStart { get; set; }
    public long CooldownEnd { get; set; }

    static int Up(double value) => (int)Math.Ceiling(value);

    /// <summary>A battle begins with a quarter of the wait left.</summary>
    public ChargeSkillData InitCooldownGauge(bool isFront, double ctBackRate, int bonusSec)
    {
        _initFlag = true;
        // The start is put into the past. With a cooldown of 40 seconds, a rate of 0.75 and a
        // bonus of 2, it lies 32 seconds back, which leaves 8 seconds to wait.
        CooldownStart = BattleDateTime.AddSeconds(-Up(SkillData.CooldownTime * VeltoConfig.INGAME_COOLDOWN_INIT_RATE) - bonusSec);
        CooldownEnd = BattleDateTime.AddSeconds(CooldownStart, SkillData.CooldownTime);
        // Must be set before ChangeBack, which divides by it.
        _ctBackRate = ctBackRate;
        if (!isFront)
            ChangeBack(BattleDateTime.GetNow());
        return this;
    }

    public void ChangeBack(long backTime)
    {
        // Without an end, or with one already reached, there is no remaining wait to stretch.
        if (CooldownEnd == 0 || backTime >= CooldownEnd)
            return;
        CooldownEnd = backTime + (long)Math.Ceiling((CooldownEnd - backTime) / _ctBackRate);
        CooldownStart = backTime;
    }

    public void ChangeFront(long frontTime)
    {
        CooldownStart = frontTime;
        // Reverses the stretching of ChangeBack: at a rate of 0.5, 20 seconds left become 10. An
        // end that has already passed gives a negative rest, so the skill stays ready.
        var end = frontTime + (long)Math.Ceiling(_ctBackRate * (CooldownEnd - frontTime));
        CooldownEnd = end < 0 ? frontTime : end;
    }

    public void UseSkill()
    {
        // A skill without cooldown keeps its times, so using it does not empty the gauge.
        if (SkillData.CooldownTime == 0)
            return;
        CooldownStart = BattleDateTime.GetNow();
        CooldownEnd = BattleDateTime.AddSeconds(SkillData.CooldownTime);
    }

    public void ShortenCooldownTime(int shortenTime)
    {
        var end = BattleDateTime.AddSeconds(CooldownEnd, -shortenTime);
        // If the shortened wait would already be over, both times become now; equal times are one
        // of the signs by which IsCooldownGaugeMax knows a full gauge.
        if (BattleDateTime.GetNow() < end)
            CooldownEnd = end;
        else
            CooldownStart = CooldownEnd = BattleDateTime.GetNow();
    }

    public void LengthenCooldownTime(int lengthenTime)
    {
        // A full gauge is lengthened from now, because its old end may lie far in the past and the
        // added seconds would then have no effect.
        CooldownEnd = BattleDateTime.AddSeconds(IsCooldownGaugeMax() ? BattleDateTime.GetNow() : CooldownEnd, lengthenTime);
        CooldownStart = BattleDateTime.AddSeconds(CooldownEnd, -SkillData.CooldownTime);
    }

    public void SetGaugeMax()
    {
        CooldownStart = CooldownEnd = BattleDateTime.GetNow();
        _initFlag = true;
    }

    public bool IsCooldownGaugeMax() =>
        _initFlag && (BattleDateTime.GetNow() >= CooldownEnd || CooldownStart == 0 || CooldownStart == CooldownEnd);

    /// <summary>Milliseconds until it is full.</summary>
    public int GetCooldownTime() => IsCooldownGaugeMax() ? 0 : Up((CooldownEnd - BattleDateTime.GetNow()) / 10_000.0);

    public BattleSnapshotChargeSkill GetBattleSnapshotChargeSkill() =>
        new()
        {
            Index = Index,
            SkillId = SkillData.SkillId,
            CooldownEnd = CooldownEnd,
            CooldownStart = CooldownStart,
            CooldownStopTime = _cooldownStopTime,
            InitFlag = _initFlag,
        };

    public void ApplySnapshot(BattleSnapshotChargeSkill snapshot, bool isFront, double ctBackRate, int bonusSec)
    {
        _initFlag = snapshot.InitFlag;
        // A snapshot taken before the skill was set up holds no usable times, so the cooldown
        // begins as in a new battle and the other stored values are ignored.
        if (!_initFlag)
        {
            InitCooldownGauge(isFront, ctBackRate, bonusSec);
            return;
        }
        Index = snapshot.Index;
        CooldownEnd = snapshot.CooldownEnd;
        CooldownStart = snapshot.CooldownStart;
        _cooldownStopTime = snapshot.CooldownStopTime;
        // The snapshot does not carry the rate, so it comes from the caller. The position and the
        // bonus are not applied again, since the stored times are taken over as they stand.
        _ctBackRate = ctBackRate;
    }
}

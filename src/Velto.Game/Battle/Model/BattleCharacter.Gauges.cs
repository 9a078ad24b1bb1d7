namespace Velto;

public partial class BattleCharacter
{
    int _kp,
        _sp,
        _currentSkillGear = VeltoConfig.SKILL_GEAR_FIRST,
        _breakPoint;
    bool _isBreak,
        _isCountingKp;
    long _kpCheckTime,
        _spCheckTime,
        _gearEndTime,
        _breakEndTime,
        _backStartTime,
        _lastCheckPoisonDamageTime,
        _lastCheckRegenerationTime;

    // ---- HP

    public int Hp { get; set; }

    /// <returns>Whether it is dead now.</returns>
    public bool IncrementHp(int addHp, string? attackUserId)
    {
        OnDamaged?.Invoke(-addHp, attackUserId);
        if (addHp <= 0 && IsDead())
            return false;
        if (
            Hp + addHp < 1
            && Has(SkillEffectType.ENDURE)
            && Buff.GetBuffStatus(SkillCategory.BUFF, this, SkillEffectType.ENDURE) is [{ } endure, ..]
        )
        {
            if (endure.Once)
                Buff.DeleteOncePassiveBuff(SkillEffectType.ENDURE);
            addHp = (int)endure.ValueX - Hp;
        }
        Hp = (int)Math.Clamp((long)Hp + addHp, 0, Param.Hp);
        return IsDead();
    }

    public void Revive(int conversionHp)
    {
        if (!IsDead())
            return;
        Hp = conversionHp;
        BattleUser.BattleParty.ReAddBuffStatus(this);
    }

    /// <summary>A death that is settled already, as when the others have seen it: nothing endures it.</summary>
    public void Death()
    {
        OnDamaged?.Invoke(Hp, null);
        if (IsAlive())
            Hp = 0;
        OnCharacterDead(false);
    }

    public void ExecuteContinue()
    {
        Hp = Param.Hp;
        _kp = VeltoConfig.INGAME_MAX_KP;
        _sp = VeltoConfig.INGAME_MAX_SP;
        Buff.MinusAllBuffStatus();
    }

    // ---- KP, which comes back by itself and is counted when somebody asks

    public virtual int Kp
    {
        get
        {
            if (IsDead() || BattleUser.IsPlayer() && !BattleUser.IsWaveActive)
                _kpCheckTime = BattleDateTime.GetNow();
            else if (_kp != VeltoConfig.INGAME_MAX_KP && !_isCountingKp)
            {
                // Its speed may have a condition that asks for its KP in turn.
                _isCountingKp = true;
                var gain = RecoverKpDelegate(this, ref _kpCheckTime);
                _isCountingKp = false;
                if (gain > 0)
                    _kp = Math.Min(_kp + gain, VeltoConfig.INGAME_MAX_KP);
            }
            return _kp;
        }
    }

    public void IncrementKp(int addKp) => SetKp(_kp + addKp);

    public void SetKp(int kp)
    {
        _kp = Math.Clamp(kp, 0, VeltoConfig.INGAME_MAX_KP);
        _kpCheckTime = BattleDateTime.GetNow();
    }

    /// <summary>What the chain skill of a gear costs; each discount rounds up.</summary>
    public int GetUseKp(int gear, bool isQuick) => GetUseKp(ChainSkill[gear].SkillData, isQuick);

    /// <inheritdoc cref="GetUseKp(int, bool)"/>
    public int GetUseKp(ISkillData skill, bool isQuick)
    {
        var kp = skill.Kp;
        if (skill.Category == SpecialtySkill)
            kp = CutKpOfSpecialty(kp);
        if (isQuick)
            kp = (int)
                Math.Ceiling((1 - Sum(skill.Category, SkillEffectType.QUICK_KP_IMPROVE)) * (kp * (1 - VeltoConfig.INGAME_QUICK_KP_RATE)));
        return (int)Math.Ceiling((1 - Sum(skill.Category, SkillEffectType.KP_CUT)) * kp);
    }

    /// <summary>Also what the party's pages promise.</summary>
    public static int CutKpOfSpecialty(int kp) => (int)Math.Ceiling(kp * (1 - VeltoConfig.SPECIALITY_SKILL_KP_CUT_RATE));

    double Sum(SkillCategory category, SkillEffectType effect)
    {
        var sum = 0.0;
        foreach (var status in Buff.GetBuffStatus(category, null, effect) ?? [])
            sum += status.ValueX;
        return sum;
    }

    bool CanAct => !IsDead() && !IsCanNotAct();

    public bool CanExecuteChainSkill(bool isQuick) => CanAct && Kp >= GetUseKp(CurrentSkillGear, isQuick);

    public bool CanDefense() => CanAct && Kp >= VeltoConfig.INGAME_DEFENSE_USE_KP;

    // ---- SP, which grows while the fighter gathers it

    /// <summary>Gathered and not yet his: the command that ends the gathering makes it so.</summary>
    public int TmpSpRegeneration { get; set; }

    public virtual int Sp
    {
        get
        {
            TmpSpRegeneration = CalcSpRegeneration(TmpSpRegeneration);
            return Math.Clamp(_sp + TmpSpRegeneration, 0, VeltoConfig.INGAME_MAX_SP);
        }
    }

    public float SpParsentage => Sp / (float)VeltoConfig.INGAME_MAX_SP;

    public int CalcSpRegeneration(int tmpSpRegeneration)
    {
        if (ActionState != BattleActionState.SP_REGENERATION || _spCheckTime == 0)
            return tmpSpRegeneration;
        // What is left of a point counts on, so that it makes no difference how often somebody looks.
        const long TICKS_PER_POINT = TimeSpan.TicksPerSecond / VeltoConfig.INGAME_SP_REGENERATION_RATE;
        var add = (int)Math.Max(0, (BattleDateTime.GetNow() - _spCheckTime) / TICKS_PER_POINT);
        _spCheckTime += add * TICKS_PER_POINT;
        return tmpSpRegeneration + add;
    }

    public void IncrementSp(int addSp) => _sp = Math.Clamp(_sp + addSp, 0, VeltoConfig.INGAME_MAX_SP);

    public bool SpRegenerationStart()
    {
        if (ActionState == BattleActionState.SP_REGENERATION || Sp == VeltoConfig.INGAME_MAX_SP)
            return false;
        ActionState = BattleActionState.SP_REGENERATION;
        _spCheckTime = BattleDateTime.GetNow();
        return true;
    }

    public void SpRegenerationEnd()
    {
        if (TmpSpRegeneration != 0)
            IncrementSp(TmpSpRegeneration);
        TmpSpRegeneration = 0;
        if (ActionState == BattleActionState.SP_REGENERATION)
            ActionState = BattleActionState.IDLE;
        _spCheckTime = 0;
    }

    public bool CanExecuteSpecialSkill() => CanAct && !IsSpecialSeal && SpecialAttack is not null && Sp >= VeltoConfig.INGAME_MAX_SP;

    public bool CanCrossWait() => CanExecuteSpecialSkill();

    public void OnCrossWait() => LastCrossWaitAddedTime = BattleDateTime.GetNow();

    // ---- breaks

    public bool IsBreak => BreakThreshold >= 1 && _isBreak;

    /// <summary>Enough hits make an enemy helpless for a while, in which no further ones count.</summary>
    public bool IncrementBreak(int addBreakPoint)
    {
        if (BreakThreshold < 1)
            return false;
        if (_breakEndTime != 0 && _breakEndTime >= BattleDateTime.GetNow() || IsBreakIncrease)
            return _isBreak;
        _breakPoint += addBreakPoint;
        if (_breakPoint < BreakThreshold)
            return _isBreak;
        _breakPoint = 0;
        _breakEndTime = BattleDateTime.AddSeconds(VeltoConfig.INGAME_BREAK_TIME);
        _isBreak = true;
        OnBreaked?.Invoke();
        return true;
    }

    public bool CheckBreakEnd() => _isBreak && !IsBreakIncrease && _breakEndTime < BattleDateTime.GetNow();

    public void ExpilreBreak() => _isBreak = false;

    // ---- the gear of the chain: who goes on at once gets to the next one

    public int CurrentSkillGear
    {
        get
        {
            if (_gearEndTime == 0)
                return VeltoConfig.SKILL_GEAR_FIRST;
            if (_gearEndTime < BattleDateTime.GetNow())
                _currentSkillGear = VeltoConfig.SKILL_GEAR_FIRST;
            return _currentSkillGear;
        }
    }

    public int UpChainSkillGear()
    {
        _currentSkillGear = _currentSkillGear == VeltoConfig.SKILL_GEAR_FOURTH ? VeltoConfig.SKILL_GEAR_FIRST : _currentSkillGear + 1;
        _gearEndTime = BattleDateTime.AddMilliSeconds(VeltoConfig.SKILL_GEAR_END_MILLISECOND);
        return _currentSkillGear;
    }

    public void ResetChainSkillGear() => _currentSkillGear = VeltoConfig.SKILL_GEAR_FIRST;

    public void UpdateCurrentSkillGear(int currentGear) => _currentSkillGear = currentGear;

    public ISkillData? CurrentChainSkill => ChainSkill.GetSafeValue(_currentSkillGear)?.SkillData;

    // ---- charge skills

    public bool CanExecuteChargeSkill(int chargeSkillIndex) =>
        CanAct && ChargeSkill.GetSafeValue(chargeSkillIndex)?.IsCooldownGaugeMax() == true;

    public void ShortnChargeSkill(string skillId, int time)
    {
        foreach (var skill in ChargeSkill ?? [])
            ShortenCooldownTime(skill, skillId, time);
    }

    public void LengthenChargeSkill(string skillId, int time)
    {
        CooldownIncreaseCount++;
        foreach (var skill in ChargeSkill ?? [])
            LengthenCooldownTime(skill, skillId, time);
    }

    public ChargeSkillData ShortenCooldownTime(ChargeSkillData skill, string skillId, int shortenTime)
    {
        if (skill.SkillData.SkillId == skillId)
            skill.ShortenCooldownTime(shortenTime);
        return skill;
    }

    public ChargeSkillData LengthenCooldownTime(ChargeSkillData skill, string skillId, int lengthenTime)
    {
        if (skill.SkillData.SkillId == skillId)
            skill.LengthenCooldownTime(lengthenTime);
        return skill;
    }

    // ---- poison and regeneration, which tick while the fighter stands in front

    public void UpdateLastCheckPoisonTime() => _lastCheckPoisonDamageTime = BattleDateTime.GetNow();

    public void UpdateLastCheckRegenerationTime() => _lastCheckRegenerationTime = BattleDateTime.GetNow();

    public bool CheckPoisonEffect() => Tick(ref _lastCheckPoisonDamageTime, VeltoConfig.INGAME_POISON_DAMAGE_INTERVAL, IsPoison);

    public bool CheckRegenerationBuffEffect() =>
        Tick(ref _lastCheckRegenerationTime, VeltoConfig.INGAME_REGENERATION_INTERVAL, IsRegeneration);

    static bool Tick(ref long last, int interval, bool has)
    {
        if (!has)
            last = 0;
        if (last == 0 || BattleDateTime.GetNow() < BattleDateTime.AddMilliSeconds(last, interval))
            return false;
        last = BattleDateTime.GetNow();
        return true;
    }

    public int GetPoisonDamage() => Buff.GetActiveJammingsDic()?.GetValueOrDefault(SkillEffectType.POISON)?.IntValueX ?? 0;

    /// <returns>Whether it died of it.</returns>
    public bool ApplyPoisonDamage()
    {
        var damage = GetPoisonDamage();
        if (damage < 1 || !IncrementHp(-damage, null))
            return false;
        OnCharacterDead(false);
        return true;
    }

    public int GetRegenerationValue()
    {
        var sum = 0;
        foreach (var status in Buff.GetActiveSkillBuffStatus() ?? [])
            if (status.Effect == SkillEffectType.REGENERATION)
                sum += (int)status.ValueX;
        return sum;
    }

    public int ApplyRegenerationResult()
    {
        var value = GetRegenerationValue();
        if (value > 0)
            IncrementHp(value, null);
        return value;
    }

    // ---- between the rows

    /// <summary>Goes to the back or comes to the front. Buffs stand still in the back, charge skills come back more slowly there.</summary>
    public void SwapActiveCharacter(long startTime)
    {
        _ = Kp; // settled at the pace of the row that it leaves
        IsFront = !IsFront;
        if (!IsFront)
        {
            ActionState = BattleActionState.IDLE;
            _backStartTime = startTime;
            Buff.BuffTimeStop(startTime);
            foreach (var skill in ChargeSkill ?? [])
                skill.ChangeBack(startTime);
            return;
        }
        Buff.BuffTimeStart(startTime);
        foreach (var skill in ChargeSkill ?? [])
            skill.ChangeFront(startTime);
        if (IsPoison)
            _lastCheckPoisonDamageTime = AfterBack(_lastCheckPoisonDamageTime);
        if (IsRegeneration)
            _lastCheckRegenerationTime = AfterBack(_lastCheckRegenerationTime);
        _backStartTime = 0;

        long AfterBack(long last) => _backStartTime == 0 ? startTime : last + startTime - _backStartTime;
    }
}

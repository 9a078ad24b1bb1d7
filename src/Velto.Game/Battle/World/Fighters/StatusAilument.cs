namespace Velto;

/// <summary>Which ailments a fighter has, and the effects that show them while it stands on the field.</summary>
public class StatusAilument : Component
{
    static InGameEffectManager Effects => InGameEffectManager.Instance;

    sealed class Ailment(Func<InGameCharacter, EffectBase?> play)
    {
        EffectBase? _effect;

        public bool IsOn { get; set; }

        public void Show(InGameCharacter chara)
        {
            if (_effect.Live is not null)
                return;
            _effect = play(chara);
            _effect?.complete = () => _effect = null;
        }

        // Forgotten at once: the pool will hand it to somebody else, who must not be cured in its place.
        public void Hide()
        {
            _effect?.complete = null;
            _effect?.Stop();
            _effect = null;
        }
    }

    readonly Ailment _paralysisEffect = new(static chara => Effects.PlayParalysisEffect(chara)),
        _blindEffect = new(static chara => Effects.PlayBlindEffect(chara)),
        _confusionEffect = new(static chara => Effects.PlayConfusionEffect(chara)),
        _curseEffect = new(static chara => Effects.PlayCurseEffect(chara)),
        _poisonEffect = new(static chara => Effects.PlayPoisonEffect(chara)),
        _spSealEffect = new(static chara => Effects.PlaySpecialSealEffect(chara)),
        _chargeSealEffect = new(static chara => Effects.PlayChargeSealEffect(chara)),
        _frozenEffect = new(static chara => Effects.PlayFrozenEffect(chara)),
        _burnEffect = new(static chara => Effects.PlayBurnEffect(chara)),
        _charmEffect = new(static chara => Effects.PlayCharmEffect(chara));
    InGameCharacter _chara = null!;

    // csharpier-ignore
    Ailment[] All => field ??=
    [
        _paralysisEffect, _blindEffect, _confusionEffect, _curseEffect, _poisonEffect,
        _spSealEffect, _chargeSealEffect, _frozenEffect, _burnEffect, _charmEffect,
    ];

    // csharpier-ignore-start
    public bool IsParalysis   { get => _paralysisEffect.IsOn;  set => _paralysisEffect.IsOn = value; }
    public bool IsPoison      { get => _poisonEffect.IsOn;     set => _poisonEffect.IsOn = value; }
    public bool IsCurse       { get => _curseEffect.IsOn;      set => _curseEffect.IsOn = value; }
    public bool IsBlind       { get => _blindEffect.IsOn;      set => _blindEffect.IsOn = value; }
    public bool IsConfusion   { get => _confusionEffect.IsOn;  set => _confusionEffect.IsOn = value; }
    public bool IsSpecialSeal { get => _spSealEffect.IsOn;     set => _spSealEffect.IsOn = value; }
    public bool IsChargeSeal  { get => _chargeSealEffect.IsOn; set => _chargeSealEffect.IsOn = value; }
    public bool IsFrozen      { get => _frozenEffect.IsOn;     set => _frozenEffect.IsOn = value; }
    public bool IsBurn        { get => _burnEffect.IsOn;       set => _burnEffect.IsOn = value; }
    public bool IsCharm       { get => _charmEffect.IsOn;      set => _charmEffect.IsOn = value; }
    // csharpier-ignore-end

    public bool IsFaint { get; set; }

    public void Setup(InGameCharacter chara) => _chara = chara;

    public bool IsAnimationPause() => IsParalysis || IsFaint || IsFrozen;

    public bool IsCantOperation() => IsAnimationPause();

    public void ExecuteParalysisEffect(bool isOn) => Execute(_paralysisEffect, isOn);

    public void ExecutePoisonEffect(bool isOn) => Execute(_poisonEffect, isOn);

    public void ExecuteCurseEffect(bool isOn) => Execute(_curseEffect, isOn);

    public void ExecuteConfusionEffect(bool isOn) => Execute(_confusionEffect, isOn);

    public void ExecuteBlindEffect(bool isOn) => Execute(_blindEffect, isOn);

    public void ExecuteSpecialSealEffect(bool isOn) => Execute(_spSealEffect, isOn);

    public void ExecuteChargeSealEffect(bool isOn) => Execute(_chargeSealEffect, isOn);

    public void ExecuteFrozenEffect(bool isOn) => Execute(_frozenEffect, isOn);

    public void ExecuteBurnEffect(bool isOn) => Execute(_burnEffect, isOn);

    public void ExecuteCharmEffect(bool isOn) => Execute(_charmEffect, isOn);

    /// <summary>Its stars are seen once; that it lasts shows in the fighter's slow blink.</summary>
    public void ExecuteFaintEffect(bool isOn)
    {
        IsFaint = isOn;
        if (isOn && _chara.IsOnField)
            Effects.PlayFaintEffect(_chara);
    }

    public void ResumeEffect()
    {
        foreach (var ailment in All)
            if (ailment.IsOn)
                ailment.Show(_chara);
    }

    public void SuspendEffect() => StopAllStatusAilmentEffect();

    /// <summary>The ailments themselves stay.</summary>
    public void StopAllStatusAilmentEffect()
    {
        foreach (var ailment in All)
            ailment.Hide();
    }

    void Execute(Ailment ailment, bool isOn)
    {
        ailment.IsOn = isOn;
        if (!isOn)
            ailment.Hide();
        else if (_chara.IsOnField)
            ailment.Show(_chara);
    }
}

namespace Velto;

/// <summary>Tints a fighter: it flashes when hit, pulses while it guards or burns, reddens before it attacks the player, and greys when it dies.</summary>
public class InGameCharacterColor : Component
{
    static InGameAnimationTempoInfo Tempo => InGameView.Data.Tempo;

    static readonly Color DAMAGED = Color.Bytes(255, 100, 100),
        DEFENSE = Color.Bytes(141, 255, 255),
        BURN = Color.Bytes(156, 76, 47),
        ATTACKS_ME = Color.Bytes(255, 0, 0),
        DEAD_ENEMY = Color.Bytes(120, 120, 120);
    const float DEFENSE_PULSE = 0.2f,
        BURN_PULSE = 0.5f,
        DEAD_FADE = 0.3f,
        BLINK_BRIGHT = 0.8f,
        DYING_BLINK = 1,
        FAINT_BLINK = 2;

    Tween? _colorTweener;
    Tween? _brightBlinkTween;
    float _modelBright;
    int _attackEnemyColorId = -1;
    int _damagedChangeColorId = -1;
    int _defenseChangeColorId = -1;
    bool _isDead;

    public InGameCharacter? Chara { get; set; }
    public bool IsChangable => Chara.Live?.Content is not null && !_isDead;

    /// <summary>The brightness at which it rests; 0 is as drawn.</summary>
    public float ModelBright
    {
        get => _modelBright;
        set
        {
            _modelBright = value;
            UpdateBright();
        }
    }

    BaseCharaController? Body => Chara.Live is { IsCharacterInit: true } chara ? chara.Content : null;

    // ---- brightness

    public void UpdateBright() => Body?.ModelBright = _modelBright;

    public void OnCharaModelLoadComplete() => UpdateBright();

    public void StartBrightBlink() => Blink(DYING_BLINK, back: false);

    public void StartFaintBlink() => Blink(FAINT_BLINK, back: true);

    public void StopBrightBlink() => _brightBlinkTween?.Stop();

    void Blink(float seconds, bool back)
    {
        StopBrightBlink();
        if (Body is not { } body)
            return;
        body.ModelBright = BLINK_BRIGHT;
        _brightBlinkTween = Tween
            .Property(body, static b => b.ModelBright, static (b, v) => b.ModelBright = v, 0, seconds, Ease.InSine, float.Lerp)
            .Repeat(back: back);
    }

    // ---- colours

    public void ChangeColor(Color color, float duration)
    {
        if (!IsChangable)
            return;
        KillTween();
        if (duration <= 0)
            Body?.ModelColor = color;
        else
            _colorTweener = TintTo(color, duration, Ease.Linear);
    }

    public void ResetColor() => ChangeColor(Color.White, 0);

    public void ChangeAttackToMeColor() => ChangeColor(ATTACKS_ME, 0);

    public void ChangeDamagedColor() => Body?.ModelColor = DAMAGED;

    public void ChangeDefenseColor() => Pulse(DEFENSE, DEFENSE_PULSE);

    public void ChangeBurnColor() => Pulse(BURN, BURN_PULSE);

    public void KillTween() => _colorTweener?.Stop();

    /// <summary>Returns to the colour of its present state.</summary>
    public void Idle()
    {
        if (Body is null)
            return;
        if (Chara!.IsDefenseState)
            ChangeDefenseColor();
        else if (Chara.IsBurn)
            ChangeBurnColor();
        else
            ResetColor();
    }

    void Pulse(Color color, float seconds)
    {
        if (!IsChangable)
            return;
        ResetColor();
        _colorTweener = TintTo(color, seconds, Ease.OutSine)?.Repeat(back: true);
    }

    Tween? TintTo(Color color, float seconds, Ease ease) =>
        Body is { } body
            ? Tween.Property(body, static b => b.ModelColor, static (b, v) => b.ModelColor = v, color, seconds, ease, Color.Mix)
            : null;

    // ---- what happens to the fighter

    public void OnExecuteBattleStart()
    {
        _attackEnemyColorId = -1;
        Idle();
    }

    public void CheckAttackEnemyColor()
    {
        if (!IsChangable || Chara!.IsPlayerCharacter || Chara.BelongUser.TargetUserId != InGameView.World.GetMyUser().Live?.Id)
            return;
        ChangeAttackToMeColor();
        DelayedCall.Cancel(_attackEnemyColorId);
        DelayedCall.Cancel(_damagedChangeColorId);
        InGameView.UI.OnAttackedMyUser(Chara.BattleCharaId);
        _attackEnemyColorId = IdleAfter(Tempo.enemyAttackToMeColorDuration, () => _attackEnemyColorId = -1);
    }

    public void OnExecuteDamaged(bool isSkillResultDefense)
    {
        // The warning that it is about to attack matters more.
        if (!IsChangable || _attackEnemyColorId >= 0)
            return;
        if (isSkillResultDefense)
        {
            CancelHitColors();
            _defenseChangeColorId = IdleAfter(Tempo.defenseSuccessColorDuration, () => _defenseChangeColorId = -1);
        }
        else
        {
            ChangeDamagedColor();
            _damagedChangeColorId = IdleAfter(Tempo.damagedColorDuration, () => _damagedChangeColorId = -1);
        }
    }

    public void OnExecutDefense() => ChangeDefenseColor();

    public void OnExecuteDefenseCancel() => Idle();

    public void OnStartBurn() => ChangeBurnColor();

    public void OnEndBurn() => Idle();

    public void OnDead(bool isEnemy)
    {
        if (!IsChangable)
            return;
        CancelHitColors();
        if (isEnemy)
            ChangeColor(DEAD_ENEMY, DEAD_FADE);
        else
            ResetColor();
        _isDead = true;
    }

    public void OnRevive()
    {
        if (!_isDead)
            return;
        _isDead = false;
        Idle();
    }

    public void WaveResult() => ResetColor();

    public void QuestResult() => ResetColor();

    int IdleAfter(float seconds, Action forget) => DelayedCall.Execute(seconds, forget + Idle, this);

    void CancelHitColors()
    {
        DelayedCall.Cancel(_damagedChangeColorId);
        DelayedCall.Cancel(_defenseChangeColorId);
    }
}

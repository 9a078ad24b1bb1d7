using static Velto.GachaDefine;

namespace Velto;

/// <summary>One stone tablet: it stands for one reward, and may hide for a while how rare that is.</summary>
public class GachaSekiban : Component
{
    const float MOVE_SECONDS = 0.3f;
    const int TWIRLS_PER_CHANGE = 5;
    const float SECONDS_PER_CHANGE = 0.5f;
    static readonly Color SR_AURA = Color.White,
        SSR_AURA = new(1, 1, 0.25f);

    public SceneObject? lookAtTarget;

    [Scene]
    SceneObject _sekibanRootObject,
        _pedestalRootObject;

    GachaSekibanState _state;
    Rarity _currentRarity,
        _shownRarity = Rarity.NONE;
    Tween? _currentWorkingTween,
        _twirl;
    SekibanData _data = new();
    EffectBase? _sekibanMoveEffect,
        _sekibanAuraEffect;

    public int Index { get; set; }
    public int Total { get; set; } = 10;
    public float Radius { get; set; } = 3.7f;
    public int CurrentChangeRarityNum { get; private set; }
    public SceneObject SekibanRootObject => _sekibanRootObject;
    public SceneObject PedestalRootObject => _pedestalRootObject;

    public void Setup(int index, int total, SekibanData data)
    {
        Index = index;
        Total = total;
        _data = data;
        Object.Rotation = Quaternion.Identity;
        _currentRarity = data.rarityChangeData.initialRarity;
    }

    protected override void OnLateFrame()
    {
        if (_state == GachaSekibanState.CIRCLE)
            Object.Position = GetCirclePosition();
        else if (_state == GachaSekibanState.MOVING_CIRCLE_POSITION)
            LookAtTarget();
        if (_shownRarity == _currentRarity)
            return;
        _shownRarity = _currentRarity;
        ShowCurrentRarity();
    }

    void LookAtTarget()
    {
        // A single one stands in the middle itself and has nowhere to look.
        if (lookAtTarget.Live is { } target && Vector3.DistanceSquared(target.WorldPosition, Object.WorldPosition) > 0.01f)
            Object.LookAt(target.WorldPosition);
    }

    // ---- place

    public void ChangeState(GachaSekibanState state) => _state = state;

    public void MoveCirclePositionRoutine(Action? onCompleteCallback) =>
        _currentWorkingTween = Object.MoveTo(GetCirclePosition(), MOVE_SECONDS, Ease.OutSine).OnDone(() => onCompleteCallback?.Invoke());

    public void ForceCompleteWorkingTween() => _currentWorkingTween?.Finish();

    public Vector3 GetCirclePosition()
    {
        var radius = Total == 1 ? 0 : Radius;
        var (sin, cos) = MathF.SinCos(MathF.Tau / Total * (Index + 1));
        return new(cos * radius, 0, sin * radius);
    }

    public void TwirlSekibanAnimation(int twirlNum, float duration)
    {
        _twirl?.Stop();
        var from = Object.Rotation;
        _twirl = Tween.Value(0, twirlNum * 360, duration, angle => Object.Rotation = from * Turn.Degrees(0, angle, 0)).OnDone(LookAtTarget);
    }

    // ---- pedestal

    public void ShowPedestal() => _pedestalRootObject.Live?.Active = true;

    public void HidePedestal() => _pedestalRootObject.Live?.Active = false;

    /// <summary>It stays behind when the tablet leaves.</summary>
    public void CutOffPedestalFromSekiban()
    {
        if (Object.Parent?.Parent is { } ground)
            _pedestalRootObject.MoveUnder(ground);
    }

    // ---- rarity

    public void ChangeRarity()
    {
        var step = ++CurrentChangeRarityNum;
        var change = _data.rarityChangeData;
        if (!change.isChangeableRarity || _currentRarity == change.targetRarity)
            return;
        if (!change.changeRarityPatternDictionary.TryGetValue(step, out var next) || next == _currentRarity)
            return;
        GachaEffectManager.Instance.PlayEffect("ef_ga_colorchenge", _sekibanRootObject, default);
        TwirlSekibanAnimation(TWIRLS_PER_CHANGE * step, SECONDS_PER_CHANGE * step);
        _currentRarity = next;
    }

    void ShowCurrentRarity()
    {
        foreach (var (rarity, look) in _data.ownSekibanObjects)
        {
            look.Active = rarity == _currentRarity;
            if (look.Active)
                break;
        }
        if (_currentRarity is not (Rarity.SR or Rarity.SSR))
            return;
        _sekibanAuraEffect =
            _sekibanAuraEffect.Live ?? GachaEffectManager.Instance.PlayEffect("ef_ga_stoneaura", _sekibanRootObject, default);
        _sekibanAuraEffect?.SetColor(_currentRarity == Rarity.SSR ? SSR_AURA : SR_AURA);
    }

    // ---- effects

    public void ShowSekibanMoveEffect() =>
        _sekibanMoveEffect =
            _sekibanMoveEffect.Live ?? GachaEffectManager.Instance.PlayEffect("ef_ga_stonemove", _sekibanRootObject, default);

    public void HideSekibanMoveEffect()
    {
        _sekibanMoveEffect.Live?.Object.Destroy();
        _sekibanMoveEffect = null;
    }

    public void PlayLightUpEffect() => GachaEffectManager.Instance.PlayEffect("ef_ga_stonelight", Object);
}

namespace Velto;

/// <summary>Two lines at the left edge: what the present strategy raises and lowers.</summary>
public class InGameStrategyStatusChangeUI : Component
{
    const float HIDE_POS_X = -450,
        SLIDE_DURATION = 0.2f,
        STEP_DURATION = 0.1f,
        MARKER_ALPHA = 0.6f;
    static readonly Color[] STATUS_UP_GRADIENT = [Color.Bytes(255, 238, 68), Color.Bytes(255, 85, 68)],
        STATUS_DOWN_GRADIENT = [Color.Bytes(68, 136, 221), Color.Bytes(153, 221, 255)];
    static readonly Dictionary<BattleAiType, Color> AI_TYPE_COLOR_DIC = Enum.GetValues<BattleAiType>()
        .ToDictionary(static type => type, static type => (StrategyLook.Of(type)?.Color ?? Color.White) with { A = MARKER_ALPHA });

    [Scene]
    SceneObject _rootRectTr,
        _labelsCanvasGroup,
        _effectParent;

    [Scene(2)]
    InGameStrategyStatusLabelText[] _labels;

    [Scene]
    Image _marker;

    BattleAiType _currentType = BattleAiType.NONE;
    Tween? _changeAitypeSequence;
    float _effectSize = 100;

    public void Show() => SlideTo(0, Ease.OutSine);

    public void Hide() => SlideTo(HIDE_POS_X, Ease.InSine);

    public void OnStrategyChanged(BattleAiTypeInfo? aiTypeInfo)
    {
        if (aiTypeInfo is null || aiTypeInfo.aiType == _currentType)
            return;
        var isFirst = _currentType == BattleAiType.NONE;
        _currentType = aiTypeInfo.aiType;
        var color = AI_TYPE_COLOR_DIC.GetValueOrDefault(_currentType);
        if (isFirst)
        {
            UpdateLabels(aiTypeInfo);
            _marker.Color = color;
            return;
        }
        _changeAitypeSequence?.SkipToEnd();
        _changeAitypeSequence = new Sequence()
            .For(this)
            .Then(PlayChangeEffect)
            .Then(_labelsCanvasGroup.FadeTo(0, STEP_DURATION))
            .Pause(STEP_DURATION)
            .Then(() => UpdateLabels(aiTypeInfo))
            .Then(_labelsCanvasGroup.FadeTo(1, STEP_DURATION))
            .With(_marker.ColorTo(color, STEP_DURATION));
    }

    public void UpdateLabels(BattleAiTypeInfo aiTypeInfo)
    {
        switch (aiTypeInfo.aiType)
        {
            case BattleAiType.SPEED:
                ShowRaised("INGAME_LABYRINTH_STRATEGY_SPEED_UP", aiTypeInfo.kpRate);
                _labels[1].UpdateText(null, null);
                break;
            case BattleAiType.ATTACK:
                ShowRaised("INGAME_LABYRINTH_STRATEGY_ATTACK_UP", aiTypeInfo.attackRate);
                ShowLowered("INGAME_LABYRINTH_STRATEGY_DEFENSE_DOWN", aiTypeInfo.defenseRate);
                break;
            case BattleAiType.DEFENSE:
                ShowRaised("INGAME_LABYRINTH_STRATEGY_DEFENSE_UP", aiTypeInfo.defenseRate);
                ShowLowered("INGAME_LABYRINTH_STRATEGY_ATTACK_DOWN", aiTypeInfo.attackRate);
                break;
        }
    }

    void ShowRaised(string key, double rate) => _labels[0].UpdateText(I18nHelper.Get(key, (int)(rate * 100)), STATUS_UP_GRADIENT);

    void ShowLowered(string key, double rate) => _labels[1].UpdateText(I18nHelper.Get(key, (int)(rate * -100)), STATUS_DOWN_GRADIENT);

    void PlayChangeEffect() => _effectParent.PlayHudEffect(EffectDefine.EF_UI_CHAIN_02, _effectSize);

    void SlideTo(float x, Ease ease)
    {
        _changeAitypeSequence?.Finish();
        Tween.Stop(_rootRectTr);
        _rootRectTr.MoveXTo(x, SLIDE_DURATION, ease);
    }
}

namespace Velto;

/// <summary>The row of charge skills of one attribute. It takes their colour as it fills, and pulses when it is full.</summary>
public class LabyrinthChargeConnectSlot : Component
{
    const float HIDE_X = -400,
        SLIDE_DURATION = 0.3f,
        COVER_DURATION = 0.15f,
        DIM = 0.15f,
        HALF = 0.5f;

    [Scene(4)]
    ChargeConnectExecutedSkillIcon[] _icons;

    [Scene]
    SceneObject _rootRectTr;

    [Scene]
    Image _effectCoverImage;

    float _effectScaleFactor = 100;
    Action? _onSlotFilled;
    bool _isShow;
    readonly HashSet<ChargeConnectSlotLine> _slotLines = [];
    Tween? _effectCoverSequence;

    public static InGameLabyrinthUIFacade? LabyrinthUI => InGameView.UI as InGameLabyrinthUIFacade;

    int SetCount => _icons.Count(static icon => icon.IsSet);
    bool IsFull => SetCount >= VeltoConfig.INGAME_LABYRINTH_CHARGE_CONNECT_UNIQUE_COUNT;

    public void Init(Action? onSlotFilled) => _onSlotFilled = onSlotFilled;

    public void Show()
    {
        Tween.Finish(_rootRectTr);
        _rootRectTr.MoveXTo(0, SLIDE_DURATION, Ease.InQuad).OnDone(() => _isShow = true);
    }

    public void Hide()
    {
        foreach (var line in _slotLines)
            line.Kill();
        Tween.Finish(_rootRectTr);
        _isShow = false;
        _rootRectTr.MoveXTo(HIDE_X, SLIDE_DURATION, Ease.InSine);
    }

    public void OnExecuteChargeSkill(ChargeConnectSlotData skillData)
    {
        var attribute = skillData.SkillData.Attribute;
        if (Array.TrueForAll(_icons, icon => !icon.IsSet || icon.SkillAttribute == attribute))
            AppendSlot(skillData);
        else
            ClearSlot(skillData);
        CoverEffect(attribute);
    }

    public void AppendSlot(ChargeConnectSlotData skillData)
    {
        var free = Array.Find(_icons, static icon => !icon.IsSet);
        ShowLine(free, skillData);
        free?.UpdateIcon(skillData);
    }

    /// <summary>Begins the row anew with this skill.</summary>
    public void ClearSlot(ChargeConnectSlotData skillData)
    {
        ShowLine(_icons[0], skillData);
        UpdateSlot([skillData]);
    }

    public void UpdateSlot(IReadOnlyList<ChargeConnectSlotData?>? skills)
    {
        foreach (var (i, icon) in _icons.Index())
            icon.UpdateIcon(skills?.ElementAtOrDefault(i));
        CoverEffect(Array.Find(_icons, static icon => icon.IsSet)?.SkillAttribute ?? Attribute.NONE);
    }

    public void ShowLine(ChargeConnectExecutedSkillIcon? goal, ChargeConnectSlotData? skillData)
    {
        if (goal is null || skillData is null)
            return;
        Tween.Finish(_rootRectTr); // the line hangs on the row, and would slide in with it
        var button = LabyrinthUI?.GetChargeSkillRectTr(skillData.CharaIndex, skillData.SkillIndex);
        var line = InGamePoolObjectManager.Instance.GetPoolObject<ChargeConnectSlotLine>(_rootRectTr);
        line.Show(button, goal.RootRectTr, _rootRectTr, skillData.SkillData.Attribute);
        _slotLines.Add(line);
    }

    public void CoverEffect(Attribute attr)
    {
        _effectCoverSequence?.Stop();
        var color = ResolveAttributeEffectCoverColor(attr);
        if (!IsFull)
        {
            _effectCoverSequence = _effectCoverImage.ColorTo(Color.Mix(Color.Black, color, SetCount >= 2 ? DIM : 0), COVER_DURATION);
            return;
        }
        _effectCoverImage.Color = color;
        var dimming = _effectCoverImage.ColorTo(Color.Mix(Color.Black, color, HALF), COVER_DURATION);
        _effectCoverSequence = new Sequence().For(this).Then(dimming).Then(Tick).Repeat(back: true);
        _onSlotFilled?.Invoke();
    }

    public void OnChargeConnectReserved(bool isSpecial)
    {
        if (IsFull)
            PlaySlotEffect(isSpecial);
    }

    public void PlaySlotEffect(bool isSpecial) =>
        _rootRectTr.PlayHudEffect(isSpecial ? EffectDefine.EF_CONNECT_SLOT_L : EffectDefine.EF_CONNECT_SLOT_S, _effectScaleFactor);

    public static Color ResolveAttributeEffectCoverColor(Attribute attr) =>
        attr switch
        {
            Attribute.DARK => Color.Bytes(146, 0, 255),
            Attribute.EARTH => Color.Bytes(255, 142, 0),
            Attribute.FIRE => Color.Bytes(255, 0, 0),
            Attribute.LIGHT => Color.Bytes(255, 248, 0),
            Attribute.WATER => Color.Bytes(0, 192, 255),
            Attribute.WIND => Color.Bytes(0, 255, 44),
            Attribute.SELF => Color.White, // of no attribute: only these can make the best of all
            _ => Color.Black,
        };

    void Tick()
    {
        if (_isShow)
            HudSounds.Play(SEAudioDefine.INGAME_LABYRINTH_CONNECT_SLOT);
    }
}

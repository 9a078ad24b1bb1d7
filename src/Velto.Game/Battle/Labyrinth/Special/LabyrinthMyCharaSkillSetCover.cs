namespace Velto;

/// <summary>Lies over the charge skills of one who waits or strikes, and over all of them in auto play.</summary>
public class LabyrinthMyCharaSkillSetCover : Component
{
    static readonly Color LABYRINTH_CROSS_WAIT_RESERVED_COVER_1 = Color.Bytes(73, 46, 24),
        LABYRINTH_CROSS_WAIT_RESERVED_COVER_2 = Color.Bytes(197, 154, 64),
        LABYRINTH_AUTO_COVER = Color.Bytes(0, 119, 119, 128);

    [Scene]
    Image _cover;

    readonly Ease _fadeEase = Ease.OutCubic,
        _settingEase = Ease.OutCubic;
    readonly float _fadeDuration = 0.05f,
        _flashInterval = 0.02f,
        _setColerDuration = 0.2f;
    readonly Look _uiAdditive = Look.Glow;
    readonly Color LABYRINTH_CROSS_WAIT_SET_COVER = Color.Bytes(119, 0, 102),
        LABYRINTH_CROSS_WAIT_INIT_SET_COVER = Color.Bytes(255, 255, 255, 0),
        LABYRINTH_SP_EXECUTE_SKILL_SET_COVER = Color.Bytes(0, 0, 0, 153);
    bool isShowCrossWait,
        isShowSpExecute;
    Tween? _sequence;

    protected override void OnWake() => Hide();

    public void Show(bool isSpExecuting)
    {
        _cover.Enabled = true;
        if (isSpExecuting)
            ShowSpExecute();
        else
            ShowCrossWait();
    }

    public void ShowSpExecute()
    {
        if (isShowSpExecute)
            return;
        isShowSpExecute = true;
        isShowCrossWait = false;
        Begin(Look.Plain, LABYRINTH_SP_EXECUTE_SKILL_SET_COVER);
    }

    public void ShowCrossWait()
    {
        if (isShowCrossWait)
            return;
        isShowSpExecute = false;
        isShowCrossWait = true;
        Begin(_uiAdditive, LABYRINTH_CROSS_WAIT_INIT_SET_COVER);
        _sequence = new Sequence()
            .For(this)
            .Then(_cover.FadeTo(1, _fadeDuration, _fadeEase))
            .Pause(_flashInterval)
            .Then(_cover.ColorTo(LABYRINTH_CROSS_WAIT_SET_COVER, _setColerDuration, _settingEase));
    }

    public void ShowReserve()
    {
        _cover.Enabled = true;
        Begin(_uiAdditive, LABYRINTH_CROSS_WAIT_RESERVED_COVER_1);
        _sequence = _cover.ColorTo(LABYRINTH_CROSS_WAIT_RESERVED_COVER_2, 0.15f).Repeat(back: true);
    }

    public void SetAutoMode(bool isAutoMode)
    {
        if (!isAutoMode)
        {
            Hide();
            return;
        }
        isShowCrossWait = isShowSpExecute = false;
        _cover.Enabled = true;
        Begin(Look.Plain, LABYRINTH_AUTO_COVER);
    }

    public void Hide()
    {
        _sequence?.Stop();
        isShowCrossWait = isShowSpExecute = false;
        _cover.Enabled = false;
    }

    void Begin(Look look, Color color)
    {
        _sequence?.Stop();
        _cover.Look = look;
        _cover.Color = color;
    }
}

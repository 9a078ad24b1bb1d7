namespace Velto;

/// <summary>Runs on the loading screen, and jumps when flicked upwards; who jumps four times in a row falls.</summary>
public class LoadingCharacter : Component
{
    public enum CharaActionType
    {
        RUN,
        JUMP,
        FALL_DOWN,
    }

    const int MostJumps = 4;

    [Scene]
    SceneObject _run,
        _jump,
        _falldonw;

    [Scene]
    Image _jumper,
        _fallen;

    [Scene]
    VeltoFlick _flickTarget;
    Vector2 _defaultPosition;
    int _flickCount;
    bool _flickEnable;
    Routine? _play;

    public CharaActionType CharaAction
    {
        get;
        set
        {
            field = value;
            _run.Active = value == CharaActionType.RUN;
            _jump.Active = value == CharaActionType.JUMP;
            _falldonw.Active = value == CharaActionType.FALL_DOWN;
        }
    }

    protected override void OnWake()
    {
        _flickTarget.onFlick += OnFlick;
        _defaultPosition = Object.Offset;
        _jumper.Sprite = LoadingRunner.Jumping;
        _fallen.Sprite = LoadingRunner.Fallen;
    }

    protected override void OnEnabled() => Reset();

    public void Reset()
    {
        _play?.Stop();
        Tween.Stop(Object);
        CharaAction = CharaActionType.RUN;
        Object.Offset = _defaultPosition;
        Object.Scale = Vector3.One;
        _flickCount = 0;
        _flickEnable = true;
    }

    public void OnFlick(VeltoFlick.FlickDirection direction)
    {
        if (direction != VeltoFlick.FlickDirection.Up)
            return;
        _flickCount++;
        if (!_flickEnable)
            return;
        _flickEnable = false;
        _play = Run(Play());
    }

    async Routine Play()
    {
        for (var jumps = 0; jumps < MostJumps; jumps++)
        {
            if (_flickCount <= jumps)
            {
                Reset();
                return;
            }
            await JumpOnce();
        }
        await FallDown();
        Reset();
    }

    async Routine JumpOnce()
    {
        CharaAction = CharaActionType.JUMP;
        await Object.MoveTo(_defaultPosition + new Vector2(0, 80), 0.2f, Ease.OutQuad);
        await Object.MoveTo(_defaultPosition, 0.2f, Ease.InQuad);
        CharaAction = CharaActionType.RUN;
    }

    async Routine FallDown()
    {
        CharaAction = CharaActionType.FALL_DOWN;
        Object.ScaleTo(0.9f, 0.75f, Ease.Linear);
        await Object.MoveTo(_defaultPosition + new Vector2(-120, 80), 0.75f, Ease.Linear);
        CharaAction = CharaActionType.RUN;
        Object.ScaleTo(1, 0.5f, Ease.Linear);
        await Object.MoveTo(_defaultPosition, 0.5f, Ease.Linear);
    }
}

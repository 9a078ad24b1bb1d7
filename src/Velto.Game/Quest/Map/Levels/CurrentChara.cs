namespace Velto;

/// <summary>The party's leader, small, beside the town where he was last; he runs to a town that has just opened.</summary>
public class CurrentChara : Component
{
    const float WALK_SECONDS = 1.5f,
        FACING_VIEWER = 180;

    public static readonly CommonAnimType[] LOAD_COMMON_ANIM_LIST =
    [
        CommonAnimType.RUN2_LOOP,
        CommonAnimType.SIT_READY,
        CommonAnimType.ARMSCROSSED_READY,
        CommonAnimType.BOSSY_READY,
        CommonAnimType.FIGHT_READY,
        CommonAnimType.GLAD,
    ];

    public Vector3 _positionAjust = new(-155, -120, -100);

    CityIcon? _toCity,
        _fromCity;
    SceneObject? _character;
    OutGameCharaController? _charaController;
    float _progress;
    Enum _animation = WeaponAnimType.IDLE_LOOP;

    /// <summary>Setting it in a layout shows that one of <see cref="LOAD_COMMON_ANIM_LIST"/>.</summary>
    public int _motion
    {
        get;
        set
        {
            field = value;
            UpdateSync();
            PlayCharacterAnimation(LOAD_COMMON_ANIM_LIST[value]);
        }
    }

    protected override void OnEnabled() => Resume();

    public async Routine Load(IUserCharacterData? data)
    {
        if (_charaController != null || data is null)
            return;
        var info = CoreCharaCreateInfo.CreateHumanoidInfo(data, data.LimitBreak, LOAD_COMMON_ANIM_LIST);
        await CharacterFactory.Instance.CreateHumanoidChara<OutGameCharaController>(
            info,
            Object,
            (made, error) => Take(error is null ? made : null)
        );
    }

    void Take(OutGameCharaController? made)
    {
        if (made is null)
            return;
        _charaController = made;
        _character = made.Object;
        _character.Parent = Object;
        _character.Layer = Object.Layer;
        _character.Active = false;
        _character.Position = default;
        _character.Rotation = Turn.Degrees(10, 0, 0);
    }

    public void Show()
    {
        _character?.Active = true;
        Resume();
    }

    public void hide() => _character?.Active = false;

    // A model forgets what it was doing while it is switched off.
    void Resume()
    {
        if (_character.Live is not { ActiveInTree: true })
            return;
        _charaController!.Setup();
        PlayCharacterAnimation(_animation);
    }

    public void SyncCity(CityIcon? toCity, CityIcon? fromCity)
    {
        _toCity = toCity;
        _fromCity = fromCity;
        _progress = 0;
        Standby();
    }

    public void UpdateSync()
    {
        if (_charaController == null || _toCity == null)
            return;
        var to = _toCity.Object.Position;
        var from = _progress < 1 ? _fromCity?.Object.Position ?? to : to;
        var isRunning = from != to && _progress > 0.01f;
        var heading = isRunning ? 90 - float.RadiansToDegrees(MathF.Atan2(to.Y - from.Y, to.X - from.X)) : FACING_VIEWER;
        Object.Position = Vector3.Lerp(from, to, _progress) + _positionAjust;
        Object.Rotation = Turn.Degrees(0, heading, 0);
    }

    public async Routine WalkStart()
    {
        if (_charaController == null || _fromCity == null)
            return;
        Run();
        _progress = 0;
        await Tween.Value(0, 1, WALK_SECONDS, progress => _progress = progress, Ease.Linear);
        _progress = 1;
        Standby();
    }

    public void Standby() =>
        PlayCharacterAnimation(
            Chance.Next() switch
            {
                < 0.01f => CommonAnimType.SIT_READY,
                < 0.05f => CommonAnimType.ARMSCROSSED_READY,
                < 0.1f => CommonAnimType.BOSSY_READY,
                < 0.15f => CommonAnimType.FIGHT_READY,
                < 0.3f => CommonAnimType.GLAD,
                _ => WeaponAnimType.IDLE_LOOP,
            }
        );

    public void Run() => PlayCharacterAnimation(CommonAnimType.RUN2_LOOP);

    public void PlayCharacterAnimation(Enum type)
    {
        _animation = type;
        _charaController?.CharaAnim.ChangeIdleState();
        _charaController?.CharaAnim.PlayCharaAnimation(type, 0);
    }
}

namespace Velto;

/// <summary>The place of one character on a board. Without its model it stays empty, and all that it is told is harmless.</summary>
public class Presenter : Component
{
    const float Facing = 170,
        Scale = 500;
    const float Tilt = 14; // from straight ahead a ring on the ground would be a line

    [Scene]
    SceneObject _anchor;

    public OutGameCharaController? Character
    {
        get => field.Live;
        private set;
    }
    public float Angle
    {
        set => _anchor.Rotation = Turn.Degrees(0, value, 0);
    }
    public float Speed
    {
        set => Character?.Speed = value;
    }
    public float Height { get; private set; }
    public SceneObject Anchor => _anchor;

    protected override void OnWake() => Object.Alpha = 0;

    public async Routine Load(CoreCharaCreateInfo info)
    {
        // The tall are drawn a little smaller, so that all find room below a board.
        var metres = CharacterDefine.GetHeight(info.skeletonType);
        var scale = Scale / ((1 - CharacterDefine.HEIGHT_IRVANTHE + metres) * 0.3f + 0.7f);
        _anchor.Scale = new(scale);
        Angle = Facing;
        Height = metres * scale;
        if (CharacterFactory.Instance.Live is not { } factory)
            return;
        await factory.CreateHumanoidChara<OutGameCharaController>(
            info,
            _anchor,
            (made, error) =>
            {
                if (error is not null)
                    Log.Error($"homeView character load error. code: {error.Code}, message: {error.Message}");
                (Character = made)?.Hide();
            }
        );
    }

    public void Show()
    {
        Object.Alpha = 1;
        Character?.Show();
        Character?.BlinkEye();
    }

    public void CreateAppearEffect() =>
        EffectViewManager.Instance.PlayEffect(
            new(_anchor)
            {
                id = EffectDefine.EF_CHARACHANGE_00,
                scaleFactor = 0.4f,
                rotation = Turn.Degrees(Tilt, 0, 0),
            }
        );

    public void Act(CommonAnimType motion, CharacterDefine.Face face) => Act(motion.ToString().ToLowerInvariant(), face);

    public void Act(string? motion, CharacterDefine.Face face)
    {
        if (!string.IsNullOrEmpty(motion))
            Character?.PlayCharaAnimation(motion, 0.1f);
        Character?.ChangeFace(face);
    }

    protected override void OnDisabled() => Character?.StopTalk();
}

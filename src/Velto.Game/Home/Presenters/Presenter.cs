namespace Velto;

/// <summary>The place of one character on a board. Without its model it stays empty, and all that it is told is harmless.</summary>
public class Presenter : Component
{
    public const float Facing = 170;

    [Scene] SceneObject _anchor;

    public OutGameCharaController? Character { get => field.Live; private set; }
    public float Angle { set => _anchor.Rotation = Turn.Degrees(0, value, 0); }
    public float Speed { set => Character?.Speed = value; }
    public SceneObject Anchor => _anchor;

    protected override void OnWake() => Object.Alpha = 0;

    /// <param name="scale">Pixels for a metre.</param>
    public async Routine Load(CoreCharaCreateInfo info, float scale)
    {
        (_anchor.Scale, Angle) = (new(scale), Facing);
        await CharacterFactory.Instance.CreateHumanoidChara<OutGameCharaController>(info, _anchor, (made, error) =>
        {
            if (error is not null) Log.Error($"homeView character load error. code: {error.Code}, message: {error.Message}");
            (Character = made)?.Hide();
        });
    }

    public void Show()
    {
        Object.Alpha = 1;
        Character?.Show();
        Character?.BlinkEye();
    }

    public void CreateAppearEffect() => EffectViewManager.Instance.PlayEffect(new(_anchor) { id = EffectDefine.EF_CHARACHANGE_00, scaleFactor = 0.4f });

    public void Act(CommonAnimType motion, CharacterDefine.Face face) => Act(motion.ToString().ToLowerInvariant(), face);

    public void Act(string? motion, CharacterDefine.Face face)
    {
        if (!string.IsNullOrEmpty(motion)) Character?.PlayCharaAnimation(motion, 0.1f);
        Character?.ChangeFace(face);
    }

    protected override void OnDisabled() => Character?.StopTalk();
}

namespace Velto;

/// <summary>A character in the lobby of a hunt: it runs onto its stand, and off when the hunt begins.</summary>
public class InGameHuntLoadingCharaController : BaseCharaController
{
    public static readonly float BASE_SCALE = 300;
    const float RUN_SECONDS = 0.5f,
        EDGE = 1200,
        OFF_STAGE = 2000,
        DEPTH = -400,
        TILT = 20;
    static readonly Vector3 TO_THE_VIEWER = new(0, 180, 0),
        TO_THE_LEFT = new(0, -90, 0);

    public SceneObject CachedTr => Object;

    public void Setup(SceneObject parent)
    {
        Object.Parent = parent;
        Object.Layer = parent.Layer;
        Object.Scale = new(BASE_SCALE);
        Move(new(OFF_STAGE, 0, DEPTH), duration: 0, null);
        LookAt(TO_THE_VIEWER);
        BlinkEye();
        Show();
    }

    public void Move(Vector3 pos, float duration, Action? onComplete)
    {
        if (duration <= 0)
            Object.Position = pos;
        else
            Object.MoveTo(pos, duration).OnDone(() => onComplete?.Invoke());
    }

    public void LookAt(Vector3 angle) => Object.Rotation = Turn.Degrees(angle);

    public void RunInto(Action? onComplete)
    {
        CharaAnim.PlayCharaAnimation(CommonAnimType.RUN_LOOP, 0);
        LookAt(TO_THE_LEFT);
        Move(new(EDGE, 0, DEPTH), duration: 0, null);
        Move(new(0, 0, DEPTH), RUN_SECONDS, Arrive);

        void Arrive()
        {
            PlayAnimation(WeaponAnimType.IDLE_LOOP);
            LookAt(TO_THE_VIEWER);
            onComplete?.Invoke();
        }
    }

    public void RunOut(Action? onComplete)
    {
        CharaAnim.PlayCharaAnimation(CommonAnimType.RUN_LOOP, 0);
        LookAt(TO_THE_LEFT);
        Move(new(-EDGE, 0, DEPTH), RUN_SECONDS, onComplete);
    }

    public void Jump()
    {
        Move(new(0, 0, DEPTH), duration: 0, null);
        CharaAnim.PlayCharaAnimation(CommonAnimType.JUMP, 0);
        PlayCharaChangeEffect();
    }

    public void PlayAnimation(WeaponAnimType animType) => CharaAnim.PlayCharaAnimation(animType, 0);

    public void PlayCharaChangeEffect() =>
        EffectViewManager.Instance.PlayEffect(
            new(Object)
            {
                id = EffectDefine.EF_CHARACHANGE_00,
                position = Object.GetOrAdd<EffectPosition>().Get(EffectPosition.EffectPosTypeWithChara.FOOT),
                scaleFactor = GetEffectScale(SkeletonType),
                rotation = Turn.Degrees(TILT, 0, 0), // seen from above, as the stands are: from the side it would be a box
                withTemplateSE = true,
            }
        );

    public float GetHeight() => Collider.Height * BASE_SCALE;

    public static float GetEffectScale(string? skeletonType) =>
        skeletonType switch
        {
            "irvanthe" => 0.8f,
            "zoo" => 1.3f,
            "giant" => 1.4f,
            _ => 1,
        };
}

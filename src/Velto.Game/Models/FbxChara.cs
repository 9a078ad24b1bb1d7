namespace Velto;

/// <summary>The modelled part of a character: its animator, its room, its weapons and its colours.</summary>
public class FbxChara : Component
{
    SceneObject? _sklWaist;

    public Animator Animator => Object.GetOrAdd<Animator>();
    public Capsule Collider => Object.GetOrAdd<Capsule>();
    public HumanoidCharaWeapons Weapons => Object.GetOrAdd<HumanoidCharaWeapons>();
    public CharacterColorChanger ColorChanger => Object.GetOrAdd<CharacterColorChanger>();
    public AnimationEventNotify AnimationEventNotify => Object.GetOrAdd<AnimationEventNotify>();
    public SkeletonProperty? SklProp { get; private set; }
    public float Scale => Object.Scale.X;
    public SceneObject? SklWaist => _sklWaist = _sklWaist.Live ?? Object.SearchRecursively(CharacterDefine.SKL_WAIST, isActive: true);

    public void ApplySkeletonProperty(SkeletonProperty? sklProp)
    {
        SklProp = sklProp;
        var collider = Collider;
        if (sklProp is null)
        {
            Log.Error($"SkeletonProperty is null. {Object.Name}");
            return;
        }
        collider.Centre = sklProp.center;
        collider.Height = sklProp.height;
        collider.Radius = sklProp.radius;
        ApplyOriginalScale(sklProp.originalScale);
    }

    public void ApplyOriginalScale(float scale) => Object.Scale = new(scale);
}

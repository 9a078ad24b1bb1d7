namespace Velto;

/// <summary>The places on a model where ailments show: darkness before the eyes, stars over the head, a curse around the body.</summary>
[Spare]
public class StatusBadPoint : Component
{
    readonly record struct Point(SceneObject? Bone, Vector3 Position, Vector3 Angles = default);

    // Found also below the waist, which menus switch off to hide weapons.
    public SceneObject? SklHead => Object.Find("Skl_Head");
    public SceneObject? SklNeck => Object.Find("Skl_Neck");
    public SceneObject? SklNeck1 => Object.Find("Skl_Neck1");
    public SceneObject? SklNeck2 => Object.Find("Skl_Neck2");
    public SceneObject? SklWaist => Object.Find(CharacterDefine.SKL_WAIST);

    public SceneObject? DarkNessTF { get; private set; }
    public SceneObject? OverHeadTF { get; private set; }
    public SceneObject? CurseTF { get; private set; }

    public void SetBoss001StatusButPoint() =>
        Set(
            new(SklHead, new(-0.37f, 0.345f, -0.128f)),
            new(SklHead, new(0.43f, 0.55f, -0.06f), new(354.83f, 2.48f, 326.93f)),
            new(SklNeck1, new(-0.41f, -0.06f, -0.02f), new(332, 356.7f, 93.27f))
        );

    public void SetEnem001StatusButPoint() =>
        Set(
            new(SklHead, new(-0.148f, 0.159f, 0.016f)),
            new(SklHead, new(0.383f, 0.208f, 0.093f), new(37.21f, 355.71f, 285.43f)),
            new(SklWaist, new(-0.272f, -0.154f, -0.036f), new(355.9f, 357.7f, 23.7f))
        );

    public void SetEnem002StatusButPoint() =>
        Set(
            new(SklHead, new(-0.302f, 0.199f, 0.055f)),
            new(SklHead, new(-0.089f, 0.544f, 0.066f), new(2.89f, 5.73f, 326)),
            new(SklNeck, new(-0.165f, -0.164f, -0.031f), new(2.15f, 11.8f, 19.76f))
        );

    public void SetEnem003StatusButPoint() =>
        Set(
            new(SklNeck, new(-0.027f, 0.197f, -0.056f)),
            new(SklNeck, new(-0.027f, 0.197f, -0.056f)),
            new(SklWaist, default, new(358.06f, 19.93f, 22.22f))
        );

    public void SetEnem004StatusButPoint() =>
        Set(
            new(SklNeck, new(-0.65f, 0.43f, 0.06f)),
            new(SklNeck, new(-0.374f, 0.619f, 0.05f), new(0, 2.98f, 310)),
            new(SklWaist, new(-0.084f, -0.317f, -0.05f), new(12.67f, 352.58f, 249.6f))
        );

    public void SetHumanStatusButPoint() =>
        Set(
            new(SklNeck, new(0.086f, 0.387f, -0.039f)),
            new(SklNeck, new(-0.341f, 0.452f, 0.027f), new(7.88f, 352.28f, 47.84f)),
            new(SklWaist, default, new(13.35f, 5.14f, 89.15f))
        );

    public void SetIrvantheStatusButPoint() =>
        Set(
            new(SklNeck, new(-0.01f, 0.319f, -0.033f)),
            new(SklNeck, new(-0.361f, 0.309f, 0.034f), new(9.027f, 354.4f, 37.59f)),
            new(SklWaist, new(-0.222f, 0.048f, -0.02f), new(310, 5.92f, 78.12f))
        );

    public void SetZooStatusButPoint() =>
        Set(
            new(SklNeck, new(0.267f, 0.404f, 0.019f)),
            new(SklNeck, new(-0.295f, 0.34f, -0.018f), new(7.85f, 346, 37.1f)),
            new(SklWaist, new(-0.141f, 0.062f, 0.011f), new(309.4f, 33.76f, 54.39f))
        );

    void Set(Point darkness, Point overHead, Point curse)
    {
        DarkNessTF = Anchor("darknessTF", darkness);
        OverHeadTF = Anchor("overheadTF", overHead);
        CurseTF = Anchor("curseTF", curse);
    }

    static SceneObject Anchor(string name, Point at) => new(name, at.Bone) { Position = at.Position, Rotation = Turn.Degrees(at.Angles) };
}

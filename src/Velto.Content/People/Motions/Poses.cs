namespace Velto.Content;

/// <summary>The poses that many motions share.</summary>
static class Poses
{
    /// <summary>A direction; its length doesn't matter.</summary>
    public static Vector3 V(float x, float y, float z) => new(x, y, z);

    // ---- at ease

    /// <summary>The weight on the right leg, the weapon's point up: it may be a staff or a bow.</summary>
    public static readonly Pose Idle = new Pose { Waist = V(0, -5, -3), Chest = V(-4, 5, 5), Head = V(3, 1, -4) }.At(-0.02f, 0, 0).Feet(0.11f, 0.04f, -0.07f, -0.02f)
        .LeftArm(V(4, -9, -1), V(3, -9, 3)).RightArm(V(-5, -9, -1), V(-4, -7, 5), V(-3, 6, 7));

    public static readonly Pose Hip = (Idle with { Waist = V(0, 6, -5), Chest = V(-6, -6, 8), Head = V(3, 2, -7) }).At(-0.032f, 0, 0)
        .LeftArm(V(7, -6, -3), V(-5, -7, 4)).RightArm(V(-5, -9, -1), V(-7, -4, 6), V(-2.4f, 9, 3));

    /// <summary>Beside a long weapon that stands on the ground.</summary>
    public static readonly Pose Staff = Hip.RightArm(V(-6, -8, 0), V(-8, -1, 6), V(-2.6f, 10, 1));

    /// <summary>The weapon lies on the shoulder.</summary>
    public static readonly Pose Shouldered = Hip.RightArm(V(-6, -7, 2), V(-4, 6, 7), V(-4, 6, -7));

    // ---- fighting: the left foot is in front, and the right one stays where it is

    public static readonly Pose Stance = new Pose { Right = Limbs.AtEase.Mirrored() with { FootTurn = -38 } }.Feet(0.13f, 0.14f, -0.15f, -0.15f).At(0, -0.055f, 0);
    public static readonly Pose Back = Stance.At(-0.04f, -0.085f, -0.08f), Lunge = Stance.Feet(0.13f, 0.46f, -0.15f, -0.15f, 30).At(0.02f, -0.15f, 0.23f).Blown(0, 6, -16);

    public static readonly Pose Guard = Stance.Body(8, -18).LeftArm(V(6, -7, 2), V(1, -2, 9)).RightArm(V(-6, -8, -1), V(-4, -2, 9), V(-5.5f, 6, 6));
    public static readonly Pose Crouch = Stance.At(0, -0.20f, -0.03f).Body(32, -14).LeftArm(V(5, -6, -5), V(4, -8, -1)).RightArm(V(-6, -6, -5), V(-6, -7, -1), V(-7, 1, 6));

    /// <summary>Weapon far back over the right shoulder.</summary>
    public static readonly Pose Ready = Back.Body(-8, -62, 6).LeftArm(V(1, -3, 9), V(-3, 1, 9)).RightArm(V(-7, 2, -6), V(-4, 9, -2), V(-1, 5, -8));

    /// <summary>A long step, the blow has gone through to the left.</summary>
    public static readonly Pose Strike = Lunge.Body(26, 48, -6).LeftArm(V(5, -3, -8), V(5, -4, -7)).RightArm(V(1, -4, 9), V(5, -4, 8), V(8, -3, 5));

    /// <summary>Weapon low on the left, the body wound up for the way back.</summary>
    public static readonly Pose LowLeft = Stance.At(0.04f, -0.15f, 0.04f).Body(24, 62).LeftArm(V(3, -4, -8), V(2, -6, -7)).RightArm(V(4, -5, 7), V(9, -3, 1), V(7, -2, -6));

    /// <summary>The blade has risen to the upper right.</summary>
    public static readonly Pose UpRight = Lunge.At(0, -0.08f, 0.2f).Body(-8, -34, 8).LeftArm(V(8, -5, -1), V(8, -5, 2)).RightArm(V(-7, 4, 5), V(-7, 6, 3), V(-7, 7, -1));

    public static readonly Pose Leap = Stance.At(0, 0, 0.12f).Body(-24, -16).Aloft(0.44f).LeftArm(V(8, 3, 4), V(5, 6, 6)).RightArm(V(-7, 7, 0), V(-4, 9, -3), V(-1, 2, -9));

    /// <summary>Landed deep in the knees, the weapon driven into the ground.</summary>
    public static readonly Pose Smash = Lunge.At(0, -0.29f, 0.2f).Body(44, 16).LeftArm(V(7, -1, -6), V(7, -2, -5)).RightArm(V(-1, -6, 8), V(1, -6, 8), V(1, -1, 9)).Blown(0, 14, -10);

    /// <summary>The weapon raised to the sky.</summary>
    public static readonly Pose Cast = Stance.At(0, -0.02f, 0).Body(-12, -8, -5).Facing(-18, -8, 0).LeftArm(V(8, -4, 2), V(8, -1, 5)).RightArm(V(-9, 4, 2), V(-8, 6, 2), V(-3, 10, 1.5f)).Blown(0, 22, -16);

    /// <summary>The weapon thrown forward at the enemy.</summary>
    public static readonly Pose Point = Lunge.At(0.02f, -0.11f, 0.2f).Body(14, 44).LeftArm(V(5, -3, -8), V(4, -4, -8)).RightArm(V(-1, 1, 10), V(0, 1, 10), V(0, 3, 9));

    public static readonly Pose Hurt = Back.At(-0.03f, -0.07f, -0.13f).Body(-22, 12, 8).Facing(-8, 10, 12).LeftArm(V(6, -3, 6), V(1, 4, 9)).RightArm(V(-8, -3, 3), V(-7, 0, 7), V(-8, 4, 4)).Blown(0, 4, 10);

    /// <summary>On one knee, head bowed.</summary>
    public static readonly Pose Down = Stance.Feet(0.13f, 0.14f, -0.10f, -0.40f, 70).At(0, -0.36f, -0.09f).Body(30, 0, 3).Facing(44, 4, 6).LeftArm(V(3, -8, 4), V(-2, -4, 9)).RightArm(V(-5, -8, 2), V(-3, -8, 5), V(-5, -3, 8));

    /// <summary>Behind the crossed weapon, small.</summary>
    public static readonly Pose Block = Back.At(-0.02f, -0.13f, -0.04f).Body(20, -10).Facing(8, 0, 0).LeftArm(V(4, -5, 7), V(-2, 5, 8)).RightArm(V(-4, -5, 7), V(1, 1, 9), V(9, 4, 1));

    // ---- joy

    public static readonly Pose Cheer = Hip.Body(-8, 6, -7).Facing(-6, 0, 8).LeftArm(V(7, -6, -3), V(-5, -7, 4)).RightArm(V(-8, 6, 2), V(-5, 9, 1), V(-2, 10, 0));

    /// <summary>In the air, the bow drawn to the side, so that the face stays free.</summary>
    public static readonly Pose Archer = Idle.Body(-4, 0, -8).Facing(0, -16, 6).Aloft(0.2f).RightArm(V(-10, 2, 2), V(-10, 3, 1), V(3, 10, 0)).LeftArm(V(9, -2, 3), V(-8, 2, 6)).Blown(40, 24, -16);
    public static readonly Pose Jump = Idle.Body(-10, 0).Facing(-14, 0, 0).Aloft(0.30f).LeftArm(V(8, 5, 2), V(6, 8, 1)).RightArm(V(-8, 5, 2), V(-6, 8, 1), V(-4, 9, 0));
    public static readonly Pose Dip = Idle.At(0, -0.17f, -0.05f).Body(30, 0).LeftArm(V(4, -7, -5), V(3, -9, -1)).RightArm(V(-5, -7, -5), V(-4, -9, -1), V(-5, 4, 8));

    /// <summary>A blow that lands at that time: wound up a little too far, through at once, and a little too far again.</summary>
    public static Key[] Blow(float hit, Pose windUp, Pose blow, float hold = 0.1f) =>
        [new(hit - 0.11f - hold, windUp), new(hit - 0.11f, Pose.Between(windUp, blow, -0.05f)), new(hit, blow, Pace.Faster, Hit: true), new(hit + 0.1f, Pose.Between(windUp, blow, 1.07f), Pace.Slower)];

    /// <summary>From a stance through the keys, a breath in the last of them, and back.</summary>
    public static Script Move(string name, float length, Pose stance, params Key[] keys) =>
        Script.Of(name, [new(0, stance), .. keys, new(Numbers.Mix(keys[^1].Time, length, 0.3f), keys[^1].Pose with { Spin = 0 }), new(length, stance)]);
}

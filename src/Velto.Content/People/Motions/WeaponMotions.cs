/*
 * Builds ten motions for a weapon kind out of key poses set in time. Of picks the kind's set,
 * which prepares its poses and passes six attacks to Set; Set adds idling and victory, and Of then
 * gives each script its reach. Plunge, Whirl and Shot return runs of keys placed round the time of
 * a hit, to be spread into longer lists. Times must rise along a whole list, because Script.Of
 * walks forward to the current pair of keys and divides by the time between them. SpecialMotions
 * borrows some of the poses and runs, so changes here reach it too.
 */
namespace Velto.Content;

using static Poses;

/// <summary>How people fight with each kind of weapon. All sets hold the same motions.</summary>
static class WeaponMotions
{
    /// <summary>
    /// A new kind needs an entry here and an arm in both Of and ReachOf; without the arms it falls
    /// through to the sword's motions and reach.
    /// </summary>
    public static readonly string[] Kinds = ["sword", "bow", "lance", "sling", "wand", "glove"];

    /// <summary>
    /// The names inside a set, such as "attack1", do not tell the kind, so a caller who mixes sets
    /// must remember which kind each came from.
    /// </summary>
    public static IEnumerable<Script> Of(string kind) => (kind switch { "bow" => Bow(), "lance" => Lance(), "sling" => Sling(), "wand" => Wand(), "glove" => Glove(), _ => Sword() })
        .Select(script => script with { Reach = ReachOf(kind) });

    /// <summary>
    /// X is the reach behind the fist and Y the reach before it. The glove gets zero for both,
    /// since nothing sticks out of the hand.
    /// </summary>
    public static Vector2 ReachOf(string kind) => kind switch { "bow" => new(-0.5f, 0.5f), "lance" => new(-0.68f, 1), "sling" => new(-0.3f, 0.45f), "wand" => new(-0.58f, 0.8f), "glove" => default, _ => new(-0.2f, 0.95f) };

    /// <summary>
    /// The poses at the joins are equal: win_ready ends in won, win_loop starts there because
    /// Breathing adds nothing at time 0, and win_end leads from won back to the stance. The weight
    /// of 1.06 at second 1 asks for slightly more than won, which then settles by 1.2.
    /// </summary>
    static IEnumerable<Script> Set(Pose stance, float breath, Pose won, params Script[] moves) =>
    [
        Script.Breathing("idle_loop", stance, breath, 1.5f), .. moves,
        Script.Of("win_ready", new(0, stance), new(0.22f, Crouch), new(0.5f, Jump, Pace.Slower), new(0.72f, Dip, Pace.Faster), new(1, Pose.Between(Dip, won, 1.06f)), new(1.2f, won)),
        Script.Breathing("win_loop", won, 2, 1.4f), Script.Of("win_end", new(0, won), new(0.5f, stance)),
    ];

    /// <summary>Down, up into the air, and down again with a blow that lands at that time.</summary>
    public static Key[] Plunge(float hit, Pose high, Pose landed) =>
        [new(hit - 0.62f, Crouch), new(hit - 0.26f, high, Pace.Slower), new(hit - 0.14f, Pose.Between(high, landed, -0.04f)), new(hit, landed, Pace.Faster, Hit: true), new(hit + 0.12f, Pose.Between(high, landed, 1.06f), Pace.Slower)];

    /// <summary>Once round in the air with the weapon held out.</summary>
    public static Key[] Whirl(float hit) =>
        [new(hit - 0.42f, Ready), new(hit - 0.32f, Whirling, Pace.Faster), new(hit - 0.06f, Whirling with { Spin = 360 }), new(hit, Strike, Pace.Slower, Hit: true), new(hit + 0.1f, Pose.Between(Ready, Strike, 1.07f), Pace.Slower)];

    /// <summary>
    /// Whirl uses this pose for two keys that differ only in Spin, so between them just the turn
    /// moves. For a hit at 0.75 they lie at 0.43 and 0.69.
    /// </summary>
    static readonly Pose Whirling = Stance.Body(6, -10).Aloft(0.14f).LeftArm(V(9, -2, 0), V(9, -1, 2)).RightArm(V(-9, -1, 1), V(-9, 0, 3), V(-9, 0, 4));

    /// <summary>
    /// Plunge begins 0.62 before its hit and ends 0.12 after it. In spAttack1 the plunge for 2
    /// therefore starts at 1.38, which leaves room after the blow at 1.1; a hit moved closer would
    /// put the keys out of order.
    /// </summary>
    static IEnumerable<Script> Sword() => Set(Guard, 2.2f, Shouldered,
        Move("attack1", 1, Guard, Blow(0.45f, Ready, Strike)), Move("attack2", 1.5f, Guard, Blow(0.66f, LowLeft, UpRight, 0.2f)), Move("attack3", 2, Guard, Plunge(0.9f, Leap, Smash)), Move("skill", 1.6f, Guard, Whirl(0.75f)),
        Move("spAttack1", 3.4f, Guard, [new(0.45f, Cast, Pace.Slower), .. Blow(1.1f, Ready, Strike), .. Plunge(2, Leap, Smash)]), Move("spAttack2", 3, Guard, [new(0.4f, Crouch), .. Blow(1.9f, Cast, Point, 1)]));

    // The right hand holds the bow, so the right shoulder goes to the front.
    public static readonly Pose Nocked = Stance.Body(4, 30).RightArm(V(-2, -4, 9), V(1, -1, 10), V(-1, 10, 2)).LeftArm(V(2, -5, 8), V(-7, 1, 7));
    /// <summary>
    /// The kneeling and high shots and the sling's pulled pose are derived from this one, so a
    /// change here moves them as well.
    /// </summary>
    public static readonly Pose Drawn = Back.Body(-4, 72).RightArm(V(-1, 1, 10), V(-1, 1, 10), V(-1.5f, 10, -1)).LeftArm(V(5, 1, -8), V(-2, 1, 10));

    /// <summary>
    /// Shot(0.47f, Drawn, 0.3f) nocks at 0.17, is fully drawn at 0.38, holds until the hit at 0.47
    /// and recoils by 0.55. The last 0.3 of the given seconds is thus the hold, whatever their
    /// length.
    /// </summary>
    static IEnumerable<Script> Bow()
    {
        var stance = Stance.Body(6, 10).LeftArm(V(6, -7, -1), V(0, -4, 9)).RightArm(V(-5, -8, 2), V(-3, -4, 9), V(-3, 8, 5));
        // The left foot stays where Drawn has it. Shot copies the X and Z of both feet into the
        // nocking pose, so neither slides over the ground while the bow is drawn.
        var kneeling = Drawn with { Hips = Down.Hips, Right = Drawn.Right with { Foot = Down.Right.Foot, Heel = 70, FootTurn = -10 } };
        var high = Drawn.Body(-26, 66).Facing(-34, 0, 0).RightArm(V(-2, 7, 7), V(-2, 7, 7), V(-2, 7, -7)).LeftArm(V(5, -4, -7), V(-2, 6, 8));
        // With two shots in one motion, the first one's recoil must end before the second nocks:
        // in spAttack1 that is 1.18 against 1.4.
        return Set(stance, 2.4f, Cheer, Move("attack1", 1, stance, Shot(0.47f, Drawn, 0.3f)), Move("attack2", 1.5f, stance, Shot(0.7f, kneeling, 0.45f)),
            Move("attack3", 2, stance, [new(0.25f, Crouch), .. Shot(0.9f, Drawn.Aloft(0.4f), 0.42f), new(1.25f, Crouch, Pace.Faster)]), Move("skill", 1.6f, stance, Shot(0.75f, high, 0.5f)),
            Move("spAttack1", 3.2f, stance, [new(0.35f, Cast, Pace.Slower), .. Shot(1.1f, Drawn, 0.4f), .. Shot(2, kneeling, 0.6f)]), Move("spAttack2", 3, stance, [new(0.5f, Cast, Pace.Slower), .. Shot(1.9f, high, 0.9f)]));
    }

    /// <summary>Drawn for that long; the hand that lets go flies back, and the body with it.</summary>
    static Key[] Shot(float hit, Pose drawn, float seconds) =>
    [
        new(hit - seconds, Nocked with { Hips = drawn.Hips * 0.7f, Left = Nocked.Left with { Foot = drawn.Left.Foot * new Vector3(1, 0.7f, 1) }, Right = Nocked.Right with { Foot = drawn.Right.Foot * new Vector3(1, 0.7f, 1), Heel = drawn.Right.Heel } }),
        new(hit - seconds * 0.3f, drawn, Pace.Slower), new(hit, drawn, Hit: true),
        new(hit + 0.08f, (drawn with { Chest = drawn.Chest + V(-6, 6, 0), Hips = drawn.Hips + V(0, 0, -0.03f) }).LeftArm(V(5, 0, -8), V(4, 3, -8)).Blown(0, 6, -22), Pace.Slower),
    ];

    /// <summary>
    /// Stance of the whole lance set and of one special motion, so both return to the same hold.
    /// </summary>
    public static readonly Pose Levelled = Stance.Body(8, -40).RightArm(V(-6, -8, 0), V(1, -3, 9), V(1.5f, 3, 9)).BothHands(0.16f);
    public static readonly Pose Cocked = Back.Body(-2, -72).RightArm(V(-4, -4, -8), V(-5, -4, 6), V(1, 1, 10)).LeftArm(V(1, -2, 9), V(0, 0, 10));
    /// <summary>
    /// The second number given to Body goes from -72 in Cocked to 50 here, so the trunk swings
    /// round with the thrust instead of leaving it to the arm.
    /// </summary>
    public static readonly Pose Thrust = Lunge.Body(24, 50).RightArm(V(-1, -1, 10), V(0, 0, 10), V(0.5f, 0.6f, 10)).LeftArm(V(4, -1, -9), V(4, 0, -9));

    static IEnumerable<Script> Lance()
    {
        // Leap with the arms set anew for a long shaft; both plunges of this set share it.
        var high = Leap.Body(10, -40).RightArm(V(-8, 4, -4), V(-4, 8, 3), V(1, -5, 8)).LeftArm(V(4, -2, 8), V(2, -4, 9));
        return Set(Levelled, 2.4f, Staff, Move("attack1", 1, Levelled, Blow(0.45f, Cocked, Thrust)), Move("attack2", 1.5f, Levelled, Whirl(0.7f)), Move("attack3", 2, Levelled, Plunge(0.9f, high, Smash)),
            Move("skill", 1.6f, Levelled, Blow(0.75f, LowLeft, UpRight, 0.25f)), Move("spAttack1", 3.4f, Levelled, [new(0.4f, Cast, Pace.Slower), .. Blow(1.1f, Cocked, Thrust, 0.2f), .. Plunge(2, high, Smash)]),
            Move("spAttack2", 3, Levelled, [new(0.35f, Crouch), .. Whirl(1.1f), .. Blow(1.9f, Cast, Thrust, 0.3f)]));
    }

    /// <summary>
    /// Borrows Shot from the bow, and thereby the nocking hands of Nocked, but draws to its own
    /// pulled pose.
    /// </summary>
    static IEnumerable<Script> Sling()
    {
        var stance = Stance.Body(10, 6).LeftArm(V(6, -7, 0), V(-2, -1, 9)).RightArm(V(-6, -7, 1), V(-2, 0, 9), V(-2, 9, 4));
        var pulled = Drawn.Body(-14, 50, -8).RightArm(V(-1, 0, 10), V(0, 1, 10), V(0, 10, 0)).LeftArm(V(7, 0, -7), V(-4, 2, 9));
        var low = pulled.At(0.05f, -0.24f, 0);
        return Set(stance, 1.8f, Cheer, Move("attack1", 1, stance, Shot(0.47f, pulled, 0.3f)), Move("attack2", 1.5f, stance, Shot(0.7f, low, 0.45f)),
            Move("attack3", 2, stance, [new(0.25f, Crouch), .. Shot(0.9f, pulled.Aloft(0.5f, 0.3f, 0.25f), 0.42f), new(1.25f, Crouch, Pace.Faster)]), Move("skill", 1.6f, stance, Blow(0.75f, Ready, Point, 0.25f)),
            Move("spAttack1", 3.2f, stance, [new(0.35f, Cast, Pace.Slower), .. Shot(1.1f, low, 0.4f), .. Whirl(2)]), Move("spAttack2", 3, stance, [new(0.5f, Cast, Pace.Slower), .. Shot(1.9f, pulled, 0.9f)]));
    }

    public static readonly Pose Conjuring = Stance.Body(2, -12).LeftArm(V(5, -7, 3), V(1, 2, 9)).RightArm(V(-7, -7, 0), V(-6, -1, 8), V(-4, 9, 3));
    public static readonly Pose Gathered = Back.Body(14, 0).Facing(26, 0, 0).RightArm(V(-3, -6, 7), V(2, 0, 10), V(0, 8, 6)).BothHands().Blown(0, 16, -6);

    /// <summary>
    /// Here attack3 is a Plunge from floating to planted, so the same five key times serve a caster
    /// who sinks down instead of leaping.
    /// </summary>
    static IEnumerable<Script> Wand()
    {
        var floating = Cast.Aloft(0.3f, 0.14f, 0.02f);
        var planted = Stance.At(0, -0.17f, 0.04f).Body(18, 10).LeftArm(V(8, -2, -3), V(9, 0, -1)).RightArm(V(-4, -4, 8), V(-1, -1, 10), V(-3, 9, 4)).Blown(0, 26, -14);
        return Set(Conjuring, 2.8f, Staff, Move("attack1", 1, Conjuring, Blow(0.45f, Ready, Point)), Move("attack2", 1.5f, Conjuring, Blow(0.68f, LowLeft, UpRight, 0.2f)), Move("attack3", 2, Conjuring, Plunge(0.9f, floating, planted)),
            Move("skill", 1.6f, Conjuring, Blow(0.75f, Gathered, Cast, 0.3f)), Move("spAttack1", 3.2f, Conjuring, [new(0.4f, Gathered), new(0.7f, Gathered), .. Blow(2, floating, Point, 0.7f)]),
            Move("spAttack2", 3, Conjuring, [new(0.4f, Gathered), .. Blow(1.9f, Cast, planted, 0.8f)]));
    }

    public static readonly Pose Boxing = Stance.At(0, -0.08f, 0).Body(12, -24).LeftArm(V(4, -6, 7), V(-1, 6, 8)).RightArm(V(-6, -8, 1), V(1, 6, 8));

    /// <summary>
    /// In spAttack1 the cross at 1 and the jab at 1.32 are plain keys without Hit, so Script.Of
    /// makes no mark for them.
    /// </summary>
    static IEnumerable<Script> Glove()
    {
        var cocked = Back.Body(6, -60).LeftArm(V(1, -3, 9), V(-1, 3, 9)).RightArm(V(-5, -4, -8), V(-3, 1, 9));
        var cross = Lunge.Body(20, 52).LeftArm(V(5, -6, -6), V(0, 3, 9)).RightArm(V(0, 0, 10), V(0.5f, 0.5f, 10));
        var jab = Stance.At(0.03f, -0.09f, 0.08f).Body(14, -52).LeftArm(V(0, 0, 10), V(0, 1, 10)).RightArm(V(-5, -7, -4), V(0, 5, 8));
        var low = Crouch.Body(34, -44).LeftArm(V(3, -5, 8), V(-3, 4, 8)).RightArm(V(-5, -6, -6), V(-2, -5, 8));
        // Raised off the ground by Aloft, which is why the motions that end in it put a Crouch
        // after the blow to catch the landing.
        var upper = Stance.At(0, 0, 0.14f).Body(-12, 46, -8).Aloft(0.24f).LeftArm(V(5, -7, -5), V(2, -3, 8)).RightArm(V(-4, 6, 7), V(-2, 9, 3));
        return Set(Boxing, 1.2f, Hip.RightArm(V(-9, 1, 2), V(-1, 10, 1)), Move("attack1", 1, Boxing, Blow(0.45f, cocked, cross)), Move("attack2", 1.5f, Boxing, [.. Blow(0.42f, Boxing, jab), .. Blow(0.8f, cocked, cross, 0.06f)]),
            Move("attack3", 2, Boxing, [.. Blow(0.85f, low, upper, 0.3f), new(1.25f, Crouch, Pace.Faster)]), Move("skill", 1.6f, Boxing, Plunge(0.85f, Leap, Smash)),
            Move("spAttack1", 3.4f, Boxing, [new(0.4f, Gathered), new(0.85f, cocked), new(1, cross, Pace.Faster), new(1.2f, Boxing), new(1.32f, jab, Pace.Faster), .. Blow(2, low, upper, 0.2f), new(2.4f, Crouch, Pace.Faster)]),
            Move("spAttack2", 3, Boxing, [new(0.4f, Gathered), .. Blow(1.9f, cocked, cross, 0.8f)]));
    }
}

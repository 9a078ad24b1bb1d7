/*
 * Builds the keyed scripts for feelings, gaits, falls and gestures that need no weapon. Felt turns
 * a few lean angles and arm directions into a full pose on top of a base pose, and the Held table
 * lists such poses with an optional counter-pose. All is the way out: it passes on Single as it
 * stands and sends each row of Held, plus two gaits, through Triple, which adds a way in and a way
 * out around the loop. The static fields feed each other from top to bottom: arms first, then
 * poses, then Held.
 */
namespace Velto.Content;

using static Poses;

/// <summary>What everybody can do whatever they hold: in battle, in menus and in stories.</summary>
static class CommonMotions
{
    /// <summary>An arm as seen from the chest, written as the left one.</summary>
    readonly record struct Arm(Vector3 Upper, Vector3 Fore);

    /// <summary>
    /// Directions, not positions: Felt normalizes both vectors, so only the ratio of the numbers
    /// counts and neither may be zero. X points outward from the left side, Y up, Z ahead; a
    /// forearm with negative X, as in Folded, crosses the body. Initializers run in the order of
    /// the text, so these must stay above the poses and the table that use them, or those would be
    /// built from zero vectors, which have no direction.
    /// </summary>
    static readonly Arm Hang = new(V(4, -9, -1), V(3, -9, 3)), Limp = new(V(3, -9, 4), V(1, -9, 4)), Akimbo = new(V(7, -6, -3), V(-5, -7, 4)), Folded = new(V(3, -8, 5), V(-9, 1, 4)), Belly = new(V(4, -8, 3), V(-6, -3, 7)),
        Heart = new(V(3, -8, 5), V(-7, 5, 4)), Chin = new(V(2, -6, 8), V(-5, 8, 3)), Fist = new(V(5, -7, 4), V(-1, 8, 6)), Offer = new(V(2, -6, 8), V(-1, 1, 10)), Open = new(V(5, -8, 2), V(7, 1, 7)),
        Ahead = new(V(2, 0, 10), V(1, 1, 10)), Wide = new(V(10, 0, 1), V(9, 2, 2)), Up = new(V(7, 7, 2), V(4, 9, 1)), Brow = new(V(7, 2, 7), V(-3, 9, 3)), Behind = new(V(4, -8, -5), V(-5, -7, -3)),
        Hug = new(V(4, -2, 9), V(-7, 0, 7)), Tense = new(V(5, -8, -3), V(5, -8, 0)), Lap = new(V(3, -9, 3), V(-1, -5, 8)), Nape = new(V(9, 4, 2), V(-1, 9, -3));

    /// <summary>A feeling: the trunk leans, turns and tilts, the head does so on top of it, and the hips go the other way to keep the balance.</summary>
    static Pose Felt(Vector3 trunk, Vector3 head, Arm left, Arm? right = null, Pose? over = null)
    {
        // The base supplies what is not replaced below, such as the feet of Apart or Seat. Its arm
        // directions and its head are overwritten, so an arm set on the base has no effect here.
        var body = over ?? Idle;
        // With one arm given, both sides do the same. This also decides Firm below: Felt with Hang
        // alone gives the right side 1 just as an explicit right Hang does, because the records
        // are compared by value.
        var other = right ?? left;
        // Arms are written as left ones, so X changes sign for the right: the upper arm of Akimbo,
        // (7, -6, -3), becomes (-7, -6, -3).
        var mirror = V(-1, 1, 1);
        // The hips are counted from the base and not from the result of Body, so the shift below
        // is the only one that this step adds. A bow with trunk.X = 32 moves them by 32 * 0.0006 =
        // 0.019 down and 32 * 0.002 = 0.064 back. Leaning back by -20 moves them 0.04 forward but
        // still 0.012 down, because the drop takes the absolute value.
        return body.Body(trunk.X, trunk.Y, trunk.Z) with
        {
            Head = head, Hips = body.Hips + V(trunk.Z * 0.003f, -MathF.Abs(trunk.X) * 0.0006f, -trunk.X * 0.002f),
            Left = body.Left with { Arm = Vector3.Normalize(left.Upper), ForeArm = Vector3.Normalize(left.Fore), Firm = 0 },
            Right = body.Right with { Arm = Vector3.Normalize(other.Upper * mirror), ForeArm = Vector3.Normalize(other.Fore * mirror), Firm = other == Hang ? 1 : 0 },
        };
    }

    /// <summary>
    /// Supine and Prone hand Felt a zero trunk and set Waist afterwards, so the large 84 never
    /// enters the hip shift. Cross is built on Apart and the others on the arms above, so the order
    /// counts within this list too, and Held below reads the results.
    /// </summary>
    static readonly Pose Apart = Idle.Feet(0.17f, 0.02f, -0.15f, -0.02f).At(0, 0, 0), Seat = Idle.Feet(0.08f, 0.2f, -0.08f, 0.17f).At(0, -0.31f, -0.1f), Floor = Idle.Feet(0.14f, 0.36f, -0.14f, 0.26f, -30).At(0, -0.63f, -0.18f),
        Supine = (Felt(default, V(4, 24, 0), Wide, Tense, Idle.Feet(0.14f, 0.28f, -0.12f, 0.36f, -60)) with { Waist = V(-84, 0, 0) }).At(0, -0.62f, -0.22f),
        Prone = (Felt(default, V(-24, 50, 0), Up, Tense, Idle.Feet(0, 0, -0.1f, -0.62f, 100) with { Left = Idle.Left with { Foot = new(0.12f, 0.12f, -0.56f), Heel = 120 } }) with { Waist = V(84, 0, 0) }).At(0, -0.63f, 0.12f),
        Running = Idle.At(0, 0, 0.03f).Body(20, 0).LeftArm(V(4, -9, -1), V(0, -1, 10)).RightArm(V(-5, -8, -2), V(-3, -3, 9), V(-4, 7, 5)).Blown(0, 14, -40),
        Walking = Idle.At(0, 0, 0).Body(3, 0).LeftArm(V(4, -9, 0), V(2, -9, 4)).RightArm(V(-4, -9, 0), V(-4, -6, 6), V(-3, 7, 6)).Blown(0, 2, -10),
        Wounded = Felt(V(20, 0, 6), V(8, 0, 6), Belly, Limp), Storm = Felt(V(26, -10, 0), V(0, 10, 0), Brow, Tense).Blown(0, 16, -50), Cross = Felt(V(16, 0, 0), V(-10, 0, 0), Tense, over: Apart);

    // Name, the pose that is held, and where it swings to and fro in how many seconds: each becomes three motions (ready, loop, end).
    static readonly (string Name, Pose Held, Pose? Swing, float Seconds)[] Held =
    [
        Still("armscrossed", Felt(V(-6, 6, 3), V(4, -6, -6), Folded, new(V(3, -8, 6), V(-9, 3, 4)))), Still("attend", Felt(V(4, 0, 0), V(4, 0, 6), Belly)), Still("bossy", Felt(V(-12, 0, 0), V(2, 0, -4), Akimbo, over: Apart)),
        Still("bow", Felt(V(32, 0, 0), V(-12, 0, 0), Belly, Behind)), Still("disappoint", Felt(V(18, 0, 3), V(6, 6, 4), Limp)), Still("falldown", Prone), Still("fight", WeaponMotions.Boxing),
        ("idle_hurt", Wounded, Felt(V(26, 0, 6), V(2, 0, 6), Belly, Limp), 1.4f), ("laugh", Felt(V(-8, 0, 4), V(-10, 0, 6), Chin, Belly), Felt(V(0, 0, 4), V(-2, 0, 6), Chin, Belly), 0.4f),
        Still("lookdown", Felt(V(8, 0, 0), V(17, 0, 0), Hang)), Still("lookup", Felt(V(-12, 0, 0), V(-28, 4, 2), Hang)), Still("pout", Felt(V(-4, 22, 4), V(-8, 34, 6), Tense)), Still("question", Felt(V(0, 0, 6), V(0, 6, 16), Chin, Folded)),
        ("sad", Felt(V(14, 0, 0), V(24, 0, 0), Chin), Felt(V(17, 0, 0), V(21, 4, 0), Chin), 0.7f), ("shy", Felt(V(6, -16, 4), V(14, 4, 8), Behind), Felt(V(6, 12, 2), V(14, -12, 8), Behind), 2),
        Still("sit", Felt(V(4, 0, 0), V(0, 0, 4), Lap, over: Seat)), Still("sit2", Felt(V(-14, 0, 0), V(14, 0, 4), Tense, over: Floor)), Still("sit3", Felt(V(26, 0, 0), V(-16, 0, 8), Chin, Lap, Seat)),
        ("stagger", Felt(V(14, 8, 14), V(10, 0, 12), Limp, Open, Apart), Felt(V(10, -8, -14), V(12, 0, -12), Open, Limp, Apart), 1.8f), ("talk", Felt(V(0, -6, 2), V(2, 4, 2), Offer, Hang), Felt(V(-3, 4, 0), V(-3, -2, -4), Open, Hang), 1.6f),
        ("withstand", Felt(V(24, -8, 0), V(2, 8, 0), Fist, over: Back).Blown(0, 10, -40), Felt(V(26, -6, 1), V(2, 8, 0), Fist, over: Back).Blown(8, 16, -30), 0.3f), ("worry", Felt(V(6, 12, 0), V(6, 14, 4), Heart), Felt(V(6, -12, 0), V(6, -14, -4), Heart), 2.4f),
        ("cold", Felt(V(14, 2, 0), V(8, 0, 2), Folded), Felt(V(14, -2, 0), V(8, 2, 0), Folded), 0.2f), Still("give", Felt(V(10, -12, 0), V(-6, 10, 6), Offer, Hang)), ("spruce_up", Felt(V(6, 8, 0), V(22, 10, 0), Heart, Hang), Felt(V(8, 8, 0), V(24, 10, 0), Belly, Hang), 0.6f),
        Still("slip", Felt(V(-30, 0, 6), V(24, 0, 8), Nape, Tense, Floor)), Still("pass_out", Supine), ("sing", Felt(V(-8, 0, 6), V(-10, 0, 6), Open, Heart), Felt(V(-10, 8, -6), V(-12, 0, -6), Wide, Heart), 2.4f),
        Still("hold_up", Felt(V(-10, 0, 0), V(-20, 0, 0), Up, over: Apart)), ("excited", Felt(V(10, 0, 0), V(-12, 0, 4), Fist).At(0, -0.06f, 0), Felt(V(-2, 0, 0), V(-4, 0, -4), Fist), 0.4f), Still("guard2", Felt(V(18, -20, 0), V(6, 14, 0), Brow, Fist, Back)),
        Still("point_at", Felt(V(4, -22, 0), V(-2, 20, 0), new(V(5, 1, 9), V(4, 1, 9)), Akimbo)), ("loud_lough", Felt(V(-20, 0, 0), V(-18, 0, 4), Akimbo, over: Apart), Felt(V(-13, 0, 0), V(-12, 0, 4), Akimbo, over: Apart), 0.4f),
        Still("cling", Felt(V(12, 12, 8), V(4, 20, 10), Hug)), Still("hold_shoulder", Felt(V(4, -10, 0), V(4, 10, 4), Ahead, Hang)), Still("cling2", Felt(V(16, -12, -8), V(8, -20, -10), Hug, over: Down)), Still("release", Felt(V(-14, 0, 0), V(-16, 0, 0), Up, Open).Blown(0, 20, -10)),
        Still("spread_arms", Felt(V(-10, 0, 0), V(-4, 0, 0), Wide, over: Apart)), ("float_body", Felt(V(-18, 0, 0), V(-16, 0, 0), Open).Aloft(0.3f, 0.1f, 0).Blown(0, 30, -8), Felt(V(-14, 0, 0), V(-18, 0, 0), Wide).Aloft(0.38f, 0.06f, 0.03f).Blown(6, 24, -8), 3),
        Still("droop", Felt(V(42, 0, 0), V(24, 0, 0), new(V(3, -7, 7), V(1, -7, 7)))), Still("droop2", Down), Still("salute", Felt(V(-6, 0, 0), V(2, 0, 0), Behind, Brow)), ("scratch", Felt(V(4, 0, -4), V(10, -4, -8), Nape, Hang), Felt(V(4, 0, -4), V(12, -4, -8), Nape with { Fore = V(0, 9, -6) }, Hang), 0.4f),
        Still("swagger", Felt(V(-14, 14, -4), V(-2, -14, -6), Heart, Akimbo, Apart)), Still("squat", Felt(V(28, 0, 0), V(-16, 0, 0), Offer, over: Idle.At(0, -0.42f, -0.06f))), Still("hands_over", Felt(V(20, 0, 0), V(-4, 0, 0), Offer)),
        ("spiel", Felt(V(-6, 14, 0), V(-4, -4, 2), Wide, Heart, Apart), Felt(V(8, -14, 0), V(-8, 6, -2), Fist, Open, Apart), 2), Still("pray", Felt(V(6, 0, 0), V(22, 0, 0), Heart)),
        ("throw", Ready, Point, 1.2f), Still("catch", Felt(V(-8, 0, 0), V(-16, 0, 0), new(V(4, 3, 9), V(0, 6, 8)), over: Apart)), Still("jumpslash", Smash), ("training", Ready, Strike, 1), ("training_bel", Felt(V(8, 0, 0), V(4, 0, 0), Fist, Hang, Apart), Felt(V(8, 0, 0), V(4, 0, 0), Hang, Fist, Apart), 1.4f),
        ("headache", Felt(V(16, 8, 4), V(16, 8, 6), Brow), Felt(V(16, -8, -4), V(16, -8, -6), Brow), 1.6f), Still("look_in", Felt(V(38, 0, 8), V(-26, 0, 10), Behind)), Still("suicide", Felt(V(14, 0, 0), V(24, 0, 0), Heart, over: Down)),
        Still("combination_k1", Strike), Still("combination_d1", Block), Still("combination_k2", UpRight), Still("combination_d2", Hurt), Still("combination_k3", Point), Still("combination_d3", Crouch),
        Still("open", Felt(V(14, 0, 0), V(-10, 0, 0), new(V(6, -2, 8), V(6, 2, 8)), over: Stance)), Still("embrace", Felt(V(8, 0, 4), V(8, 16, 8), Hug)),
    ];

    /// <summary>
    /// The null swing makes All choose a breathing loop with its own fixed period of 2.4, so the 0
    /// seconds are never read.
    /// </summary>
    static (string, Pose, Pose?, float) Still(string name, Pose held) => (name, held, null, 0);

    /// <summary>From standing through the poses, each that long after the last, and back.</summary>
    static Script Beats(string name, float beat, params Pose[] poses) => Script.Of(name, [new(0, Idle), .. poses.Select((pose, i) => new Key((i + 1) * beat + 0.08f, pose)), new(poses.Length * beat + 0.5f, Idle)]);

    /// <summary>
    /// The forearm and the tilt of the head swing together: 4 gives a forearm X of 8 and a tilt of
    /// 8, -2 gives 2 and 2. Alternating the sign between beats makes the wave.
    /// </summary>
    static Pose Waving(float aside) => Felt(V(-4, 0, 6), V(-2, 0, 4 + aside), Up with { Fore = V(4 + aside, 9, 1) }, Hang);
    /// <summary>
    /// The trunk follows with 0.3 of the lean and 0.4 of the turn, so Looking(-2, 46) turns the
    /// trunk by 18.4 beneath a head turned by 46.
    /// </summary>
    static Pose Looking(float lean, float turn) => Felt(V(lean * 0.3f, turn * 0.4f, 0), V(lean, turn, 0), Hang);

    /// <summary>
    /// These go out as they are, without a ready or an end, even where the name ends in _loop. For
    /// those made by Beats, the first pose comes 0.08 later than one beat and the way back takes
    /// 0.42 whatever the beat: nod, with three poses at 0.2, has keys at 0, 0.28, 0.48, 0.68 and
    /// 1.1.
    /// </summary>
    static IEnumerable<Script> Single =>
    [
        Script.Gait("run_loop", Running, 0.6f, 0.64f, 0.34f, 0.26f, 1.2f), Script.Gait("run2_loop", Running with { Waist = V(4, 0, 0), Head = V(-8, 0, 0) }, 2 / 3f, 0.42f, 0.36f, 0.2f, 0.8f),
        Script.Gait("walk_loop", Walking, 1, 0.54f, 0.6f, 0.06f, 0.45f), Script.Gait("walk2_loop", Walking.Facing(-5, 0, 3), 1.2f, 0.40f, 0.6f, 0.08f, 0.6f),
        Script.Breathing("idle2_loop", Hip), Script.Breathing("guard_loop", Block, 1.6f), Script.Breathing("break_loop", Down, 1.4f, 2.5f),
        Script.Of("damage", new(0, Guard), new(0.07f, Hurt, Pace.Slower), new(0.2f, Pose.Between(Guard, Hurt, 1.1f)), new(0.42f, Block), new(0.6f, Guard)),
        Fall("dead", Down), Fall("dead2", Supine),
        Script.Of("jump", new(0, Idle), new(0.2f, Dip), new(0.45f, Jump, Pace.Slower), new(0.68f, Dip, Pace.Faster), new(1, Idle)), Move("flash", 1.5f, Guard, Blow(0.8f, Cast, Point, 0.4f)),
        Script.Of("glad", new(0, Idle), new(0.2f, Dip), new(0.45f, Jump, Pace.Slower), new(0.68f, Dip, Pace.Faster), new(0.9f, Cheer, Pace.Slower), new(1.25f, Cheer), new(1.6f, Idle)),
        Beats("angry", 0.24f, Felt(V(-8, 0, 0), V(4, 0, 0), Fist, over: Apart), Cross, Cross.Facing(0, 8, 0), Cross), Beats("denial", 0.22f, Looking(4, 24), Looking(4, -24), Looking(4, 18), Looking(2, -10)),
        Beats("nod", 0.2f, Looking(22, 0), Looking(-5, 0), Looking(16, 0)), Beats("hey", 0.2f, Waving(4), Waving(-2), Waving(4), Waving(-2), Waving(3)),
        Beats("eat", 0.26f, Felt(V(4, 0, 0), V(14, 0, 0), Offer, Hang), Felt(V(8, 0, 0), V(6, 0, 0), Chin, Hang), Felt(V(0, 0, 0), V(-6, 0, 4), Fist, Hang), Felt(V(8, 0, 0), V(6, 0, 0), Chin, Hang), Felt(V(-6, 0, 0), V(-8, 0, 6), Belly, Hang)),
        Script.Of("surprised", new(0, Idle), new(0.14f, Felt(V(-18, 0, 0), V(4, 0, 0), Up).Aloft(0.1f, 0.1f, 0), Pace.Slower), new(0.3f, Felt(V(-12, 0, 0), V(10, 0, 0), Fist, over: Back), Pace.Faster), new(0.8f, Felt(V(-8, 0, 0), V(8, 0, 0), Fist, over: Back)), new(1.2f, Idle)),
        Beats("look_around", 0.6f, Looking(-2, 46), Looking(-6, 42), Looking(-2, -46), Looking(-6, -42)),
        Script.Of("stomp", new(0, Idle), new(0.3f, Felt(V(-8, 0, 4), V(12, 0, 0), Fist) with { Left = Idle.Left with { Foot = new(0.14f, 0.24f, 0.1f) } }), new(0.4f, Cross.At(0.03f, -0.07f, 0), Pace.Faster), new(0.7f, Cross), new(1.1f, Idle)),
        Script.Of("brake", new(0, Running), new(0.16f, Felt(V(-22, 20, 0), V(16, -16, 0), Wide, over: Back).Blown(0, 10, 30), Pace.Slower), new(0.5f, Felt(V(26, 0, 0), V(-18, 0, 0), Tense, over: Stance)), new(1, Idle)),
    ];

    /// <summary>
    /// After the blow the body is down at 0.75, its hips bounce up by 0.035 at 0.86 and settle at
    /// 1. The last key is the lying pose, not Idle, so the figure stays down when the script ends.
    /// </summary>
    static Script Fall(string name, Pose lying) =>
        Script.Of(name, new(0, Guard), new(0.1f, Hurt, Pace.Slower), new(0.35f, Pose.Between(Guard, Hurt, 1.2f)), new(0.75f, lying, Pace.Faster), new(0.86f, lying with { Hips = lying.Hips + V(0, 0.035f, 0) }, Pace.Slower), new(1, lying, Pace.Faster));

    /// <summary>Into a loop and out of it again; the further the hips have to go, the longer it takes.</summary>
    static Script[] Triple(string name, Script loop)
    {
        // Taken from the loop itself and not from the table, so that the last key of the ready and
        // the first of the end match the loop's start and nothing jumps at the joints.
        var held = loop.At(0);
        // Rounded to tenths and never below 0.5. Hips 0.63 away from Idle give 0.5 + 0.378 =
        // 0.878, so 0.9.
        var seconds = MathF.Round((0.5f + (held.Hips - Idle.Hips).Length() * 0.6f) * 10) / 10;
        // Lead-in by bare name, without the _loop. The default leans 6% away from the goal to
        // gather swing. The list must not be empty, since its first time is read below, and its
        // keys belong before seconds * 0.72, which is 0.36 for the shortest total.
        Key[] before = name switch
        {
            "jumpslash" => [new(0.15f, Crouch), new(0.42f, Leap, Pace.Slower)], "slip" => [new(0.25f, Felt(V(-50, 0, 0), V(20, 0, 0), Up).Aloft(0.1f, 0.5f, 0.3f), Pace.Slower)], "falldown" => [new(0.3f, Felt(V(40, 0, 0), V(-30, 0, 0), Wide))],
            "combination_k1" or "combination_k3" => [new(0.25f, Ready)], "combination_k2" => [new(0.22f, LowLeft)], _ => [new(0.1f, Pose.Between(Idle, held, -0.06f))],
        };
        // Getting up from the floor passes through Dip at 55% of the time; from higher poses the
        // way goes straight to Idle.
        Key[] rise = held.Hips.Y < -0.5f ? [new(seconds * 0.55f, Dip)] : [];
        // At 72% of the time the pose goes 7% beyond the goal and then settles, but only 1% when
        // the hips are low: 7% of a 0.63 drop would sink them another 0.044. Lead-ins later than
        // 0.1, which are the special ones above, arrive with Faster, the default with Soft. Only
        // the outer two scripts are named here, so the caller must name the loop to match.
        return [Script.Of($"{name}_ready", [new(0, Idle), .. before, new(seconds * 0.72f, Pose.Between(Idle, held, held.Hips.Y < -0.25f ? 1.01f : 1.07f), before[0].Time > 0.1f ? Pace.Faster : Pace.Soft), new(seconds, held)]),
            loop, Script.Of($"{name}_end", [new(0, held), .. rise, new(seconds, Idle)])];
    }

    /// <summary>
    /// A swinging row starts and ends on the same pose so that its loop closes, with the swing
    /// halfway: idle_hurt lasts 1.4 and swings at 0.7. Each read builds every script anew, so keep
    /// the result instead of asking repeatedly.
    /// </summary>
    public static IEnumerable<Script> All =>
    [
        .. Single, .. Triple("walk_hurt", Script.Gait("walk_hurt_loop", Wounded, 1.6f, 0.28f, 0.68f, 0.035f, 0.1f)), .. Triple("walk_storm", Script.Gait("walk_storm_loop", Storm, 1.6f, 0.34f, 0.68f, 0.06f, 0.05f)),
        .. Held.SelectMany(static one => Triple(one.Name, one.Swing is { } swing
            ? Script.Of($"{one.Name}_loop", new(0, one.Held), new(one.Seconds / 2, swing), new(one.Seconds, one.Held)) : Script.Breathing($"{one.Name}_loop", one.Held, 2.4f))),
    ];
}

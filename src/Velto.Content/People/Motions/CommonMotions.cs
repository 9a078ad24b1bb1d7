namespace Velto.Content;

using static Poses;

/// <summary>What everybody can do without a weapon: in battle, in menus and in stories.</summary>
static class CommonMotions
{
    static Vector3 V(float x, float y, float z) => new(x, y, z);

    /// <summary>Arms and head for a feeling, over a plain stance. Arms: upper arm, forearm, from the chest; the right one mirrors the left when it says nothing.</summary>
    static Pose Felt(Vector3 head, Vector3 chest, Vector3 arm, Vector3 foreArm, Vector3? rightArm = null, Vector3? rightForeArm = null, Pose? over = null)
    {
        var body = over ?? Idle;
        var mirror = V(-1, 1, 1);
        return body with
        {
            Head = head, Chest = chest, Spine = chest * 0.5f,
            Left = body.Left with { Arm = arm, ForeArm = foreArm }, Right = body.Right with { Arm = rightArm ?? arm * mirror, ForeArm = rightForeArm ?? foreArm * mirror, Weapon = default },
        };
    }

    static readonly Vector3 Hang = V(0.40f, -0.91f, -0.06f), HangLow = V(0.16f, -0.95f, 0.24f), HangR = V(-0.40f, -0.91f, -0.06f), HangLowR = V(-0.16f, -0.95f, 0.24f);
    static readonly Pose Standing = Felt(V(2, 0, 2), V(-2, 2, 0), Hang, HangLow);
    static readonly Pose Seat = Standing with
    {
        Ground = 0, Left = Standing.Left with { Thigh = V(0.16f, -0.04f, 0.98f), Shin = V(0.04f, -1, 0.04f), Arm = V(0.34f, -0.80f, 0.40f), ForeArm = V(-0.10f, -0.50f, 0.84f) },
        Right = Standing.Right with { Thigh = V(-0.16f, -0.04f, 0.98f), Shin = V(-0.04f, -1, 0.04f), Arm = V(-0.34f, -0.80f, 0.40f), ForeArm = V(0.10f, -0.50f, 0.84f) },
    };
    static readonly Pose Fallen = Down with { Waist = V(-70, 0, 8), Hips = V(0, 0, -0.1f), Left = Down.Left with { Thigh = V(0.24f, -0.70f, 0.66f), Shin = V(0.10f, -0.60f, -0.80f) }, Right = Down.Right with { Thigh = V(-0.30f, -0.90f, 0.30f), Shin = V(-0.10f, -0.95f, -0.20f), FootLift = 0 } };

    // Name, the pose that is held, and where its loop swings to: each becomes three motions (ready, loop, end).
    static readonly (string Name, Pose Held, Pose? Swing)[] Held =
    [
        ("armscrossed", Felt(V(-2, 4, 3), V(-4, 0, 0), V(0.44f, -0.80f, 0.42f), V(-0.92f, 0.10f, 0.40f)), null),
        ("attend", Felt(V(6, 0, 6), V(4, 0, 0), V(0.36f, -0.86f, 0.36f), V(-0.50f, -0.10f, 0.86f)), null),
        ("bossy", Felt(V(-6, 4, -4), V(-8, 0, 0), V(0.80f, -0.58f, -0.20f), V(-0.70f, -0.54f, 0.46f)), null),
        ("bow", Felt(V(20, 0, 0), V(26, 0, 0), V(0.30f, -0.90f, 0.30f), V(-0.20f, -0.70f, 0.68f)), null),
        ("disappoint", Felt(V(26, 6, 4), V(14, 0, 0), V(0.26f, -0.95f, 0.16f), V(0.04f, -0.95f, 0.30f)), null),
        ("falldown", Fallen, null), ("fight", Felt(V(-2, 4, 0), V(4, 4, 0), V(0.44f, -0.56f, 0.68f), V(-0.30f, 0.66f, 0.66f), over: Guard), null),
        ("idle_hurt", Felt(V(14, 0, 6), V(12, 0, 4), V(0.30f, -0.80f, 0.50f), V(-0.90f, -0.10f, 0.40f), HangR, HangLowR), null),
        ("laugh", Felt(V(-12, 0, 4), V(-8, 0, 0), V(0.40f, -0.76f, 0.50f), V(-0.80f, 0, 0.60f)), Felt(V(2, 0, -2), V(6, 0, 0), V(0.40f, -0.76f, 0.50f), V(-0.80f, 0, 0.60f))),
        ("lookdown", Felt(V(28, 0, 0), V(6, 0, 0), Hang, HangLow), null), ("lookup", Felt(V(-26, 4, 2), V(-8, 0, 0), Hang, HangLow), null),
        ("pout", Felt(V(6, 24, 6), V(0, 8, 0), V(0.40f, -0.88f, -0.20f), V(0.10f, -0.94f, 0.10f)), null),
        ("question", Felt(V(2, 6, 14), V(-2, 0, 4), V(0.40f, -0.62f, 0.66f), V(-0.56f, 0.74f, 0.36f), HangR, HangLowR), null),
        ("sad", Felt(V(20, -6, 6), V(10, 0, 0), V(0.30f, -0.76f, 0.56f), V(-0.40f, 0.40f, 0.82f)), null), ("shy", Felt(V(12, -14, 8), V(4, -6, 0), V(0.30f, -0.84f, 0.44f), V(-0.66f, 0.20f, 0.72f)), null),
        ("sit", Seat, null), ("sit2", Seat with { Waist = V(14, 0, 0) }, null), ("sit3", Seat with { Waist = V(-12, 0, 0), Head = V(10, 0, 0) }, null),
        ("stagger", Felt(V(16, 0, 10), V(8, 0, 8), Hang, HangLow), Felt(V(12, 0, -10), V(8, 0, -8), Hang, HangLow)),
        ("talk", Felt(V(2, -2, 2), V(-2, 2, 0), V(0.44f, -0.74f, 0.50f), V(0.10f, 0.20f, 0.96f), HangR, HangLowR), Felt(V(4, 4, -2), V(-1, -2, 0), V(0.50f, -0.66f, 0.56f), V(0.30f, 0.46f, 0.82f), HangR, HangLowR)),
        ("walk_hurt", Felt(V(14, 0, 4), V(14, 0, 4), V(0.30f, -0.80f, 0.50f), V(-0.90f, -0.10f, 0.40f), over: Walk), null), ("withstand", Felt(V(6, 0, 0), V(14, 0, 0), V(0.40f, -0.30f, 0.86f), V(-0.50f, 0.70f, 0.50f), over: Guard), null),
        ("worry", Felt(V(8, 6, 6), V(2, 0, 0), V(0.30f, -0.74f, 0.60f), V(-0.40f, 0.66f, 0.62f)), null), ("walk_storm", Felt(V(10, 0, 0), V(22, 0, 0), V(0.40f, 0.20f, 0.90f), V(-0.60f, 0.50f, 0.60f), over: Walk) with { Wind = V(0, 1, -9) }, null),
        ("cold", Felt(V(10, 0, 4), V(10, 0, 0), V(0.36f, -0.80f, 0.48f), V(-0.88f, 0.30f, 0.36f)), Felt(V(10, 2, 4), V(10, 2, 0), V(0.36f, -0.80f, 0.48f), V(-0.88f, 0.30f, 0.36f))),
        ("give", Felt(V(2, 0, 4), V(4, 0, 0), V(0.30f, -0.60f, 0.74f), V(-0.06f, 0.10f, 0.99f)), null), ("spruce_up", Felt(V(-4, 6, 4), V(-6, 0, 0), V(0.44f, -0.60f, 0.66f), V(-0.70f, 0.66f, 0.26f)), null),
        ("slip", Fallen with { Ground = 0.02f }, null), ("pass_out", Fallen, null), ("sing", Felt(V(-10, 0, 4), V(-8, 0, 0), V(0.50f, -0.56f, 0.66f), V(-0.20f, 0.60f, 0.76f)), Felt(V(-8, 4, -4), V(-6, 0, 0), V(0.70f, -0.30f, 0.64f), V(0.30f, 0.60f, 0.74f))),
        ("hold_up", Felt(V(-16, 0, 0), V(-10, 0, 0), V(0.36f, 0.86f, 0.36f), V(-0.10f, 0.98f, 0.14f)), null), ("excited", Felt(V(-6, 0, 2), V(-6, 0, 0), V(0.40f, -0.56f, 0.72f), V(-0.10f, 0.84f, 0.52f)), Felt(V(0, 0, -2), V(2, 0, 0), V(0.40f, -0.40f, 0.82f), V(-0.10f, 0.90f, 0.42f))),
        ("guard2", Block, null), ("point_at", Felt(V(0, 4, 0), V(0, 10, 0), V(0.30f, 0.04f, 0.95f), V(0.06f, 0.08f, 0.99f), HangR, HangLowR), null),
        ("loud_lough", Felt(V(-22, 0, 4), V(-16, 0, 0), V(0.80f, -0.56f, -0.20f), V(-0.70f, -0.54f, 0.46f)), Felt(V(-12, 0, -2), V(-6, 0, 0), V(0.80f, -0.56f, -0.20f), V(-0.70f, -0.54f, 0.46f))),
        ("cling", Felt(V(8, 12, 10), V(8, 8, 6), V(0.30f, -0.20f, 0.92f), V(-0.60f, 0.10f, 0.78f)), null), ("hold_shoulder", Felt(V(4, 0, 4), V(2, 0, 0), V(0.40f, 0.10f, 0.90f), V(0.10f, 0.20f, 0.96f), HangR, HangLowR), null),
        ("cling2", Felt(V(14, -12, -10), V(10, -8, -6), V(0.30f, -0.20f, 0.92f), V(-0.60f, 0.10f, 0.78f)), null), ("release", Felt(V(-12, 0, 0), V(-8, 0, 0), V(0.80f, 0.40f, 0.40f), V(0.50f, 0.80f, 0.30f)), null),
        ("spread_arms", Felt(V(-10, 0, 0), V(-10, 0, 0), V(0.98f, 0.06f, 0.14f), V(0.96f, 0.10f, 0.22f)), null), ("float_body", Felt(V(-20, 0, 0), V(-16, 0, 0), V(0.80f, -0.30f, -0.30f), V(0.60f, -0.60f, 0.10f)) with { Ground = 0.35f, Wind = V(0, 7, 0) }, null),
        ("droop", Felt(V(30, 0, 0), V(22, 0, 0), V(0.20f, -0.96f, 0.20f), V(0.04f, -0.98f, 0.16f)), null), ("droop2", Down, null), ("salute", Felt(V(-2, 0, 0), V(-6, 0, 0), Hang, HangLow, V(-0.66f, 0.10f, 0.70f), V(0.62f, 0.74f, -0.10f)), null),
        ("scratch", Felt(V(8, -4, -8), V(0, 0, -2), Hang, HangLow, V(-0.60f, 0.50f, 0.40f), V(0.60f, 0.74f, -0.36f)), Felt(V(8, -2, -6), V(0, 0, -2), Hang, HangLow, V(-0.60f, 0.46f, 0.44f), V(0.52f, 0.80f, -0.36f))),
        ("swagger", Felt(V(-10, 8, -6), V(-12, 0, 0), V(0.60f, -0.76f, 0.10f), V(-0.56f, -0.60f, 0.56f)), null), ("squat", Crouch with { Waist = V(20, 0, 0) }, null), ("hands_over", Felt(V(8, 0, 0), V(8, 0, 0), V(0.26f, -0.70f, 0.68f), V(-0.20f, -0.10f, 0.97f)), null),
        ("spiel", Felt(V(-6, -6, 2), V(-6, 0, 0), V(0.70f, -0.30f, 0.60f), V(0.50f, 0.40f, 0.76f)), Felt(V(-4, 8, -2), V(-4, 4, 0), V(0.50f, -0.60f, 0.60f), V(0, 0.20f, 0.98f))), ("pray", Felt(V(18, 0, 0), V(6, 0, 0), V(0.30f, -0.74f, 0.60f), V(-0.44f, 0.60f, 0.66f)), null),
        ("throw", Felt(V(0, 10, 0), V(0, 20, 0), V(0.60f, -0.40f, 0.60f), V(0.20f, 0, 0.98f), V(-0.70f, 0.50f, -0.40f), V(-0.10f, 0.92f, -0.30f)), null), ("catch", Felt(V(-12, 0, 0), V(-4, 0, 0), V(0.34f, 0.30f, 0.88f), V(-0.06f, 0.60f, 0.80f)), null),
        ("jumpslash", Leap, null), ("training", Ready, Strike), ("training_bel", Felt(V(0, 0, 0), V(4, 0, 0), V(0.44f, -0.80f, 0.30f), V(0.10f, -0.70f, 0.70f)), Felt(V(-4, 0, 0), V(-4, 0, 0), V(0.44f, -0.70f, 0.50f), V(-0.10f, 0.84f, 0.50f))),
        ("headache", Felt(V(20, 0, 8), V(8, 0, 0), V(0.50f, 0.06f, 0.84f), V(-0.56f, 0.76f, -0.20f)), null), ("look_in", Felt(V(-6, 0, 6), V(24, 0, 0), V(0.40f, -0.80f, -0.30f), V(0.20f, -0.90f, -0.10f)), null), ("suicide", Felt(V(16, 0, 0), V(6, 0, 0), V(0.30f, -0.64f, 0.70f), V(-0.50f, 0.10f, 0.86f)), null),
        ("combination_k1", Ready, null), ("combination_d1", Block, null), ("combination_k2", UpRight, null), ("combination_d2", Hurt, null), ("combination_k3", Strike, null), ("combination_d3", Crouch, null),
        ("open", Felt(V(0, 0, 0), V(-2, 0, 0), V(0.50f, -0.50f, 0.70f), V(0.30f, 0.10f, 0.94f)), null), ("embrace", Felt(V(6, 10, 6), V(6, 0, 0), V(0.60f, -0.10f, 0.80f), V(-0.50f, 0, 0.86f)), null),
    ];

    static readonly Script[] Single =
    [
        new("run_loop", [new(0, Run), new(0.15f, RunPass), new(0.30f, Run.Mirrored()), new(0.45f, RunPass.Mirrored()), new(0.60f, Run)]),
        new("run2_loop", [new(0, Run with { Waist = V(6, 12, 0) }), new(0.17f, RunPass), new(0.34f, Run.Mirrored() with { Waist = V(6, -12, 0) }), new(0.51f, RunPass.Mirrored()), new(0.68f, Run with { Waist = V(6, 12, 0) })]),
        new("walk_loop", [new(0, Walk), new(0.27f, WalkPass), new(0.54f, Walk.Mirrored()), new(0.81f, WalkPass.Mirrored()), new(1.08f, Walk)]),
        new("walk2_loop", [new(0, Walk), new(0.32f, WalkPass with { Head = V(-6, 0, 4) }), new(0.64f, Walk.Mirrored()), new(0.96f, WalkPass.Mirrored() with { Head = V(-6, 0, -4) }), new(1.28f, Walk)]),
        Script.Breathing("idle2_loop", Hip), Script.Breathing("guard_loop", Block, 1.6f), Script.Breathing("break_loop", Down, 1.4f, 2),
        new("damage", [new(0, Guard), new(0.08f, Hurt, Pace.Slower), new(0.25f, Hurt), new(0.60f, Guard)]), new("dead", [new(0, Hurt), new(0.25f, Hurt), new(0.90f, Down, Pace.Faster), new(1.0f, Down)]), new("dead2", [new(0, Hurt), new(0.3f, Hurt), new(0.8f, Fallen, Pace.Faster), new(1.0f, Fallen)]),
        new("jump", [new(0, Idle), new(0.20f, Crouch), new(0.42f, Jump, Pace.Slower), new(0.62f, Crouch, Pace.Faster), new(0.90f, Idle)]), new("flash", [new(0, Guard), new(0.25f, Cast, Pace.Slower), new(0.7f, Cast), new(0.82f, Point, Pace.Faster), new(1.2f, Point), new(1.5f, Guard)], (0.82f, "hit"), (1.4f, "done")),
        new("glad", [new(0, Idle), new(0.25f, Cheer), new(0.5f, Jump, Pace.Slower), new(0.72f, Cheer, Pace.Faster), new(1.2f, Cheer), new(1.6f, Idle)]), new("angry", [new(0, Standing), new(0.2f, Felt(V(10, 0, 0), V(12, 0, 0), V(0.50f, -0.84f, 0.10f), V(0.10f, -0.60f, 0.70f))), new(1.1f, Felt(V(6, 4, 0), V(10, 4, 0), V(0.50f, -0.84f, 0.10f), V(0.10f, -0.50f, 0.80f))), new(1.5f, Standing)]),
        new("denial", [new(0, Standing), new(0.25f, Standing with { Head = V(0, 26, 0) }), new(0.55f, Standing with { Head = V(0, -26, 0) }), new(0.85f, Standing with { Head = V(0, 20, 0) }), new(1.2f, Standing)]), new("nod", [new(0, Standing), new(0.25f, Standing with { Head = V(24, 0, 0) }), new(0.5f, Standing with { Head = V(-4, 0, 0) }), new(0.75f, Standing with { Head = V(18, 0, 0) }), new(1.1f, Standing)]),
        new("eat", [new(0, Standing), new(0.4f, Felt(V(10, 0, 0), V(4, 0, 0), V(0.36f, -0.70f, 0.62f), V(-0.50f, 0.60f, 0.62f))), new(0.7f, Felt(V(16, 0, 0), V(4, 0, 0), V(0.36f, -0.60f, 0.70f), V(-0.56f, 0.74f, 0.36f))), new(1.0f, Felt(V(10, 0, 0), V(4, 0, 0), V(0.36f, -0.70f, 0.62f), V(-0.50f, 0.60f, 0.62f))), new(1.5f, Standing)]),
        new("hey", [new(0, Standing), new(0.25f, Felt(V(-4, 0, 6), V(-4, 0, 0), Hang, HangLow, V(-0.60f, 0.66f, 0.40f), V(-0.30f, 0.94f, 0.10f))), new(0.5f, Felt(V(-4, 0, 4), V(-4, 0, 0), Hang, HangLow, V(-0.60f, 0.66f, 0.40f), V(0.30f, 0.94f, 0.10f))), new(0.75f, Felt(V(-4, 0, 6), V(-4, 0, 0), Hang, HangLow, V(-0.60f, 0.66f, 0.40f), V(-0.30f, 0.94f, 0.10f))), new(1.2f, Standing)]),
        new("surprised", [new(0, Standing), new(0.12f, Felt(V(-12, 0, 0), V(-14, 0, 0), V(0.70f, -0.30f, 0.60f), V(0.30f, 0.80f, 0.50f)) with { Ground = 0.05f }, Pace.Slower), new(0.7f, Felt(V(-8, 0, 0), V(-10, 0, 0), V(0.60f, -0.40f, 0.60f), V(0.20f, 0.80f, 0.50f))), new(1.2f, Standing)]),
        new("look_around", [new(0, Standing), new(0.6f, Standing with { Head = V(-2, 44, 0), Chest = V(-2, 14, 0) }), new(1.2f, Standing with { Head = V(-2, 40, 0), Chest = V(-2, 12, 0) }), new(2.0f, Standing with { Head = V(-2, -44, 0), Chest = V(-2, -14, 0) }), new(2.6f, Standing with { Head = V(-2, -40, 0) }), new(3.2f, Standing)]),
        new("stomp", [new(0, Standing), new(0.25f, Standing with { Right = Standing.Right with { Thigh = V(-0.10f, -0.40f, 0.90f), Shin = V(-0.02f, -0.96f, -0.20f) } }), new(0.35f, Felt(V(10, 0, 0), V(10, 0, 0), V(0.50f, -0.84f, 0.10f), V(0.10f, -0.60f, 0.70f)), Pace.Faster), new(1.0f, Standing)]),
        new("brake", [new(0, Run), new(0.15f, Hurt), new(0.6f, Crouch), new(1.0f, Idle)]),
    ];

    public static IEnumerable<Script> All => Single.Concat(Held.SelectMany(static held => (Script[])
    [
        new($"{held.Name}_ready", [new(0, Idle), new(0.45f, held.Held)]),
        held.Swing is { } swing ? new($"{held.Name}_loop", [new(0, held.Held), new(0.45f, swing), new(0.9f, held.Held)]) : Script.Breathing($"{held.Name}_loop", held.Held),
        new($"{held.Name}_end", [new(0, held.Held), new(0.45f, Idle)]),
    ]));
}

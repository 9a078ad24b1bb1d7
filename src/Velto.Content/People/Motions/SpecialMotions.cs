namespace Velto.Content;

using static Poses;
using static WeaponMotions;

/// <summary>What only the rarest can do, each in their own way. The last blow of all of them lands at the same time.</summary>
static class SpecialMotions
{
    const float LENGTH = 3.6f, HIT = 2;

    static readonly Pose Salute = Idle.Body(0, 0).RightArm(V(-3, -6, 7), V(4, 3, 8), V(0, 10, 1)).LeftArm(V(4, -8, -4), V(-5, -6, -3));
    static readonly Pose Heaved = Back.At(0, -0.12f, -0.1f).Body(-26, -40, 8).RightArm(V(-7, 6, -3), V(-3, 8, -5), V(0, -2, -10)).LeftArm(V(2, 4, 9), V(-5, 6, 5));

    public static IEnumerable<Script> All =>
    [
        // She apologises, and then the tide rises with her.
        Special("aria", "sword", Guard, [new(0.3f, Salute), new(0.6f, Salute.Body(26, 0).Facing(30, 0, 0)), .. Whirl(1.25f), new(1.6f, LowLeft), new(1.86f, LowLeft.At(0.04f, -0.24f, 0.04f)),
            new(HIT, UpRight.Aloft(0.45f).Blown(0, 30, -10), Pace.Faster, Hit: true), new(2.3f, Cast.Aloft(0.6f), Pace.Slower), new(2.65f, Crouch, Pace.Faster)]),

        // The staff goes round like the hand of a clock and stops at nine.
        Special("vela", "wand", Conjuring, [new(0.35f, Gathered), .. ((float[])[0, 1, 2, 3]).Select(static i => new Key(0.75f + i * 0.28f, Clock(i), Pace.Slower)), .. Blow(HIT, Cast.Aloft(0.42f, 0.14f, 0.02f), Point.Aloft(0.34f), 0.06f), new(2.6f, Point.Aloft(0.3f))]),

        // One step, one raised hand, and the door falls shut.
        Special("garrik", "sword", Guard, [new(0.4f, Salute.BothHands()), new(0.7f, Salute.BothHands()), new(0.9f, Lunge.Body(4, -40).LeftArm(V(0, 1, 10), V(0, 5, 8)).RightArm(V(-6, -6, -4), V(-6, -6, 1), V(-6, -3, -6)), Pace.Faster),
            .. Blow(HIT, Heaved, Smash.BothHands(), 0.4f), new(2.7f, Smash.BothHands())]),

        // He asks three times.
        Special("stint", "lance", Levelled, [new(0.3f, Staff), new(0.55f, Staff.Body(28, 0).Facing(28, 0, 0).LeftArm(V(4, -6, 6), V(-9, 1, 3))), .. Blow(1, Cocked, Thrust, 0.06f), .. Blow(1.36f, Cocked, Thrust, 0.04f),
            .. Blow(HIT, Cocked.At(-0.05f, -0.2f, -0.12f), Thrust.Feet(0.13f, 0.66f, -0.15f, -0.15f, 45).At(0, -0.28f, 0.36f), 0.25f), new(2.9f, Staff)]),

        // She measures twice, and lets go.
        Special("heft", "sword", Guard, [new(0.35f, Point), new(0.55f, Point.Facing(0, 0, 16)), new(0.75f, Point.Facing(0, 0, -12)), new(1.05f, Heaved), .. Plunge(HIT, Heaved.Aloft(0.75f, 0.3f, 0.2f), Smash.At(0, -0.33f, 0.22f).BothHands()), new(2.7f, Smash.BothHands())]),
    ];

    static Pose Clock(float step) => Cast.Body(-4, 0).Aloft(0.08f + step * 0.08f, 0.14f, 0.02f).LeftArm(V(9, -2, 1), V(9, 2, 2)).RightArm(V(-3, -2, 9), V(0, 1, 10), V(-Numbers.Sin(step * 0.75f - 0.7f), Numbers.Cos(step * 0.75f - 0.7f), 0.15f));

    public static Script Of(string who) => All.First(script => script.Name == NameOf(who));

    static string NameOf(string who) => $"mot_skill-special-{who}-1";
    static Script Special(string who, string kind, Pose stance, Key[] keys) => Move(NameOf(who), LENGTH, stance, keys) with { Reach = ReachOf(kind) };
}

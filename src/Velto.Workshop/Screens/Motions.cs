using Velto.Content;

namespace Velto.Workshop;

/// <summary>A weapon's motions, one below the other, each at several moments.</summary>
public sealed class Motions : Component
{
    const int MOMENTS = 7;
    const float LENGTH = 2;

    public string Kind { get; set; } = "sword";
    public string Person { get; set; } = "chara/chara_human_001_L00_M00";

    protected override void OnFirstFrame()
    {
        var person = ContentStore.Read(Person).Get<Template>()!;
        var motions = ContentStore.Read($"mot_human_{Kind}_clips").All.OfType<Motion>().ToArray();
        var weapon = ContentStore.Read($"{Kind}/prop_{Kind}_001_sr_wa").Get<Template>()!;
        for (var row = 0; row < motions.Length; row++)
            for (var i = 0; i < MOMENTS; i++)
            {
                var animator = person.Create<Animator>(Object);
                animator.Object.Scale *= 130;
                animator.Object.Position = new(-460 + i * 155, 740 - row * 1800f / motions.Length, 0);
                animator.Object.Rotation = Turn.Degrees(0, 150, 0);
                weapon.Create(animator.Object.Find("Skl_R_Weapon"));
                Run(Start(animator, motions[row], LENGTH - (i + 0.5f) / MOMENTS * MathF.Min(LENGTH, motions[row].Length)));
            }
    }

    static async Routine Start(Animator animator, Motion motion, float after)
    {
        await Wait.Seconds(after);
        animator.Play(0, motion);
    }
}

static class MotionsSamples
{
    [Sample] static void Sword(Motions motions) => motions.Kind = "sword";
    [Sample] static void Bow(Motions motions) => motions.Kind = "bow";
    [Sample] static void Lance(Motions motions) => motions.Kind = "lance";
    [Sample] static void Sling(Motions motions) => motions.Kind = "sling";
    [Sample] static void Wand(Motions motions) => motions.Kind = "wand";
    [Sample] static void Glove(Motions motions) => motions.Kind = "glove";
}

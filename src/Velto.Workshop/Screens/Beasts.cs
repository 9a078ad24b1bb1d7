using Velto.Content;

namespace Velto.Workshop;

/// <summary>The kinds of beasts in several colours and moments of their motions.</summary>
public sealed class Beasts : Component
{
    static readonly string[] Kinds = ["enem001", "enem002", "enem003"], Motions = ["idle_loop", "attack1", "damage", "dead"];

    protected override void OnFirstFrame()
    {
        for (var row = 0; row < 6; row++)
            for (var i = 0; i < Motions.Length; i++)
            {
                var kind = Kinds[row % 3];
                var beast = ContentStore.Read($"chara/chara_{kind}_001_M0{(row + i) % 6 + 1}").Get<Template>()!.Create<Animator>(Object);
                beast.Object.Scale *= 220;
                beast.Object.Position = new(-400 + i * 265, 650 - row * 310, 0);
                beast.Object.Rotation = Turn.Degrees(0, row < 3 ? 160 : 110, 0);
                Run(Start(beast, ContentStore.Read($"mot_{kind}_clips").Get<Motion>($"mot_{kind}_{Motions[i]}")!, i switch { 1 => 0.53f, 2 => 0.9f, 3 => 0.1f, _ => 0 }));
            }
    }

    static async Routine Start(Animator beast, Motion motion, float after)
    {
        await Wait.Seconds(after);
        beast.Play(0, motion);
    }
}

using Velto.Content;

namespace Velto.Workshop;

/// <summary>The whole cast, each from the front and from behind.</summary>
public sealed class People : Component
{
    const int COLUMNS = 5;

    protected override void OnFirstFrame()
    {
        Object.Anchor = Anchor.Fill;
        var cast = Catalogue.All.Values.Where(static item => item.From.Contains("People") && !item.IsPicture && item.Path.StartsWith("chara/", StringComparison.Ordinal)).ToArray();
        ContentStore.Make(cast, static (done, all, name) => Console.Error.WriteLine($"{done}/{all} {name}"));
        var still = ContentStore.Read("mot_human_sword_clips").Get<Motion>("mot_human_sword_win_end")!;
        for (var i = 0; i < cast.Length; i++)
            for (var side = 0; side < 2; side++)
            {
                var figure = ContentStore.Read(cast[i].Path).Get<Template>()!.Create<Animator>(Object);
                figure.Object.Scale *= 185;
                figure.Object.Position = new(-440 + i % COLUMNS * 215 + side * 50, 620 - (i / COLUMNS * 2 + side) * 310, 0);
                figure.Object.Rotation = Turn.Degrees(0, side == 0 ? 165 : -20, 0);
                figure.Play(0, still);
            }
    }
}

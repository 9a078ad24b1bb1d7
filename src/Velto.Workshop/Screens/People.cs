using Velto.Content;

namespace Velto.Workshop;

/// <summary>The whole cast from four sides, to look at.</summary>
public sealed class People : Component
{
    protected override void OnWake()
    {
        Object.Anchor = Anchor.Fill;
        var cast = Catalogue.All.Values.Where(static item => item.Path.StartsWith("chara/chara_", StringComparison.Ordinal)).ToArray();
        ContentStore.Make(cast, static (done, all, name) => Console.Error.WriteLine($"{done}/{all} {name}"));
        var columns = Math.Max(4, cast.Length);
        var size = 1080f / columns;
        for (var i = 0; i < cast.Length; i++)
        {
            var bundle = Made.Bundle(cast[i].Path);
            for (var turn = 0; turn < 4; turn++)
            {
                var figure = bundle.Get<Template>()!.Create(Object);
                figure.Scale *= size * 1.05f;
                figure.Position = new(-540 + size * (i + 0.5f), 900 - size * 1.75f * (turn + 1), 0);
                figure.Rotation = Turn.Degrees(0, 180 - turn * 60, 0);
            }
        }
    }
}

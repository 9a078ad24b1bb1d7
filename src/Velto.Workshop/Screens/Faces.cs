using Velto.Content;

namespace Velto.Workshop;

/// <summary>Everybody from near, each with another expression.</summary>
public sealed class Faces : Component
{
    const int COLUMNS = 4;
    const float CELL = 1080f / COLUMNS, SIZE = 640;

    protected override void OnFirstFrame()
    {
        var cast = Catalogue.All.Values.Where(static item => item.From.Contains("People") && !item.IsPicture && item.Path.StartsWith("chara/", StringComparison.Ordinal)).ToArray();
        var still = ContentStore.Read("mot_human_sword_clips").Get<Motion>("mot_human_sword_win_end")!;
        for (var i = 0; i < cast.Length; i++)
        {
            var cell = new SceneObject("Cell", Object) { Size = new(CELL, 480), Offset = new(-540 + CELL * (i % COLUMNS + 0.5f), 720 - i / COLUMNS * 480) };
            cell.Add<Image>().Color = Color.Parse(i % 2 == 0 ? "3A6A80" : "4A7A8A");
            var figure = ContentStore.Read(cast[i].Path).Get<Template>()!.Create<Animator>(cell);
            figure.Object.Scale = new(SIZE);
            figure.Object.Position = new(0, -SIZE * 1.30f, 0);
            figure.Object.Rotation = Turn.Degrees(0, 165, 0);
            figure.Play(0, still);
            var face = figure.Object.AllBelow<Model>().First().Materials[2];
            face.Set("_UVOfstEye", new Vector4(i % 2 * 0.5f, -(i % 7 / 2) * 204 / 1024f, 0, 0));
        }
    }
}

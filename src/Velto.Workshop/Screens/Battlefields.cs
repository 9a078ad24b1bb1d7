using Velto.Content;

namespace Velto.Workshop;

/// <summary>Every arena in a row of its own, as the battle's camera sees it from six sides.</summary>
public sealed class Battlefields : Component
{
    const int SIDES = 6;
    static readonly Vector3 Eye = new(0, 3, -16);

    protected override void OnFirstFrame() => ContactSheet.Lay(Object, SIDES, Arenas.Ids.Count(), [.. Arenas.Ids.SelectMany(Views)]);

    IEnumerable<(string, Texture)> Views(string id)
    {
        var world = new SceneObject(id, Object);
        ContentStore.Read(id).Get<Template>()!.Create(world);
        var camera = ShellCameras.Film(world, new("Eye", world), fieldOfView: 60);
        for (var bearing = 0; bearing < 360; bearing += 360 / SIDES)
        {
            camera.Object.Position = Vector3.Transform(Eye, Turn.Degrees(0, bearing, 0));
            camera.Object.LookAt(-Vector3.UnitY);
            var picture = Texture.Canvas(405, 720);
            camera.DrawInto(picture);
            yield return ($"{id[^7..^4]}, {bearing}°", picture);
        }
        world.Active = false;
    }
}

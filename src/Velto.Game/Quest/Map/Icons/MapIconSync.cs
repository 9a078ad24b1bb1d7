namespace Velto;

/// <summary>Keeps flat icons over their places on the map, on whole pixels.</summary>
public class MapIconSync : Component
{
    public Camera _camera3D = null!;
    List<SyncInfo> _list = [];

    public void AddSync(SyncInfo info) => _list.Add(info);

    public void Reset() => _list = [];

    public void UpdateSync()
    {
        foreach (var pair in _list)
        {
            var seen = _camera3D.ToCanvas(pair.source3D.WorldPosition);
            pair.target2D.Position = new(MathF.Round(seen.X), MathF.Round(seen.Y), 0);
        }
    }
}

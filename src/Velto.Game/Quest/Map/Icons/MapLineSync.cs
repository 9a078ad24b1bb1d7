namespace Velto;

/// <summary>Keeps a region's routes between their towns.</summary>
public class MapLineSync : Component
{
    List<MapLine> _list = [];

    public void AddSync(MapLine line) => _list.Add(line);

    public void Reset()
    {
        foreach (var line in _list)
            line.Object.Destroy();
        _list = [];
    }

    public void UpdateSync()
    {
        foreach (var line in _list)
            line.UpdateSync();
    }
}

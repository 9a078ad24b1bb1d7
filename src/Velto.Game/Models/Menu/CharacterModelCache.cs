namespace Velto;

/// <summary>Keeps models that no view shows just now, hidden, so that a character who comes back isn't built again.</summary>
public class CharacterModelCache : Component
{
    const int CACHE_COUNT = 12;

    // The longest kept first. A model's object is named after its asset.
    readonly OrderedDictionary<string, OutGameCharaController> _cache = [];

    /// <summary>False when it has that character already: the caller keeps his model.</summary>
    public bool Add(OutGameCharaController? character)
    {
        if (character.Live is not { } model || _cache.ContainsKey(model.Object.Name))
            return false;
        if (_cache.Count >= CACHE_COUNT)
        {
            _cache.GetAt(0).Value.Object.Destroy();
            _cache.RemoveAt(0);
        }
        _cache.Add(model.Object.Name, model);
        if (model.IsInit)
            model.Hide();
        model.Object.Parent = Object;
        return true;
    }

    /// <summary>The model is the caller's from now on; it stays hidden until he places it.</summary>
    public OutGameCharaController? Get(string key) => _cache.Remove(key, out var model) ? model : null;
}

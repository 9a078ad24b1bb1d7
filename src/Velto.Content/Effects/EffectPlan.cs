using System.Collections;
using System.Text.Json.Nodes;

namespace Velto.Content;

/// <summary>An effect in the making: emitters and ribbons, the later ones in front.</summary>
sealed class EffectPlan(bool loops = false) : IEnumerable
{
    readonly List<Emitter> _emitters = [];
    readonly List<Ribbon> _ribbons = [];
    readonly JsonObject _driver = [];
    float _size = 1, _lead;

    public EffectPlan Add(params IEnumerable<Emitter> emitters) { _emitters.AddRange(emitters); return this; }
    public EffectPlan Add(params IEnumerable<Ribbon> ribbons) { _ribbons.AddRange(ribbons); return this; }
    public EffectPlan Add(Emitter emitter) => Add([emitter]);
    public EffectPlan Add(Ribbon ribbon) => Add([ribbon]);
    IEnumerator IEnumerable.GetEnumerator() => _ribbons.Concat<object>(_emitters).GetEnumerator();

    /// <summary>Everything in it is born again when it ends.</summary>
    /// <param name="lead">It begins as if it had been playing for that long.</param>
    public EffectPlan Endless(float lead = 0)
    {
        loops = true;
        _lead = lead;
        for (var i = 0; i < _emitters.Count; i++) _emitters[i] = _emitters[i] with { Loops = true };
        for (var i = 0; i < _ribbons.Count; i++) _ribbons[i] = _ribbons[i] with { Loops = true };
        return this;
    }

    public EffectPlan Sized(float size) { _size *= size; return this; }

    /// <summary>Its particles begin that much higher.</summary>
    public EffectPlan Lifted(float by)
    {
        for (var i = 0; i < _emitters.Count; i++) _emitters[i] = _emitters[i].At(0, by);
        return this;
    }

    public EffectPlan Heard(string sound)
    {
        _driver["_hasSE"] = true;
        _driver["_seDataList"] = new JsonArray(new JsonObject { ["seId"] = sound });
        return this;
    }

    public byte[] Bundle(string id)
    {
        var fields = new JsonObject { ["Emitters"] = Lean(_emitters, new Emitter()), ["Ribbons"] = Lean(_ribbons, new Ribbon()), ["Loop"] = loops, ["Keep"] = true, ["Size"] = _size, ["Lead"] = _lead };
        return new BundleWriter().Template(id, TemplateFile.Write(new(id) { Components = { (nameof(Effect), fields), (nameof(MiddlewareEffectBase), _driver) } })).ToArray();
    }

    // What says nothing but the default needs no place in the file.
    static JsonArray Lean<T>(List<T> parts, T plain)
    {
        var defaults = TemplateFile.Json(plain).AsObject();
        return [.. parts.Select(part =>
        {
            var json = TemplateFile.Json(part).AsObject();
            foreach (var (name, value) in defaults) if (JsonNode.DeepEquals(json[name], value)) json.Remove(name);
            return (JsonNode)json;
        })];
    }
}

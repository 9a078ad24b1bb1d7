using System.Text.Json;
using System.Text.Json.Nodes;

namespace Velto.Content;

using static Numbers;

/// <summary>An effect in the making.</summary>
sealed class EffectPlan(bool loops = false)
{
    readonly List<Emitter> _emitters = [];
    readonly List<Ribbon> _ribbons = [];

    public Chance Chance { get; } = new(31);

    public EffectPlan Add(params Emitter[] emitters) { _emitters.AddRange(emitters); return this; }
    public EffectPlan Add(params Ribbon[] ribbons) { _ribbons.AddRange(ribbons); return this; }

    /// <summary>Flying apart from the middle: directions, as far as the reach, upwards by the lift.</summary>
    public (Vector3[] Places, Vector3[] Speeds) Apart(int count, float from, float slow, float fast, float lift = 0)
    {
        var (places, speeds) = (new Vector3[count], new Vector3[count]);
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos((i + Chance.Between(-0.3f, 0.3f)) * Whole / count);
            var direction = new Vector3(cos, sin + lift, Chance.Between(-0.3f, 0.3f));
            (places[i], speeds[i]) = (direction * from, direction * Chance.Between(slow, fast));
        }
        return (places, speeds);
    }

    /// <summary>Around the figure, one golden angle after the other.</summary>
    public static Vector3[] Around(int count, float radius, Func<int, float> height, float deep = 1) =>
        [.. Enumerable.Range(0, count).Select(i => new Vector3(Cos(i * 2.4f) * radius, height(i), Sin(i * 2.4f) * radius * deep))];

    public byte[] Bundle(string id)
    {
        // What says nothing but the default needs no place in the file.
        var fields = new JsonObject { ["Emitters"] = Lean(_emitters, new Emitter()), ["Ribbons"] = Lean(_ribbons, new Ribbon()), ["Loop"] = loops, ["Keep"] = true };
        return new BundleWriter().Template(id, TemplateFile.Write(new(id) { Components = { (nameof(Effect), fields), (nameof(MiddlewareEffectBase), []) } })).ToArray();
    }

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

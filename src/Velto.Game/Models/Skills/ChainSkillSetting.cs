using System.Text.Json.Serialization;

namespace Velto;

/// <summary>What is seen and heard of the chain skills of one kind of body with one kind of weapon, by gear.</summary>
public class ChainSkillSetting : DataAsset
{
    public List<MotionEffectSettings?>? mosg;

    /// <summary>Seconds by which all effects come earlier in a quick chain.</summary>
    public float quickShortTime;
    public List<CoreSEDataGroup>? motionSeGroupList;

    [JsonIgnore]
    public IEnumerable<MotionEffectSetting> OfAllGears => (mosg ?? []).SelectMany(static gear => gear?.list ?? []);
}

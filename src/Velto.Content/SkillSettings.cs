using System.Text.Json;

namespace Velto.Content;

/// <summary>Which effects and sounds go with chain and charge skills, for every skeleton with every weapon.</summary>
static class SkillSettings
{
    static readonly Dictionary<string, string> Sounds = new()
    {
        ["sword"] = "se_slash_00", ["axe"] = "se_shake_stick_04", ["lance"] = "se_shake_stick_02", ["bow"] = "se_fly_arrow_00", ["sling"] = "se_sling_00", ["wand"] = "se_sp_start_aura_00", ["glove"] = "se_punch_01",
    };

    static readonly string[] People = ["human", "irvanthe", "zoo", "giant"], Uses = ["attack", "skill"];

    public static IEnumerable<ContentItem> All()
    {
        foreach (var skeleton in People)
            foreach (var (weapon, sound) in Sounds)
            {
                var aura = Effect($"ef_pr_aura_{weapon}", "Skl_R_Weapon", colored: true);
                yield return Chain($"chain_sg_{skeleton}_{weapon}", aura, sound);
                foreach (var use in Uses) yield return Charge($"charge_sg_{skeleton}_{weapon}_{use}", aura, sound);
            }
        foreach (var beast in BeastFile.Kinds.Keys.Append("boss999").Append("enem999"))
        {
            var (charge, growl) = (Effect("ef_un_monster_skillmove", "Skl_Waist", colored: true), beast.EndsWith('1') ? "se_beast_21" : "se_beast_01");
            yield return Chain($"chain_sg_{beast}", charge, growl);
            foreach (var use in Uses) yield return Charge($"charge_sg_{beast}_{use}", charge, growl);
        }
    }

    static object Effect(string id, string bone, bool colored = false, double delay = 0) => new { id, followTargetTFName = bone, isSkl = true, isApplyAttributeColor = colored, delay, duration = 1.6 };
    static object[] Heard(string sound, double delay = 0.2) => [new { seId = sound, delay }];

    // One entry for each gear; the fastest gear is the loudest.
    static ContentItem Chain(string name, object effect, string sound) => Item("chain_sg", name, () => new BundleWriter().Data(name, "ChainSkillSetting", JsonSerializer.Serialize(new
    {
        mosg = Enumerable.Range(0, 4).Select(_ => new { list = new[] { effect } }), motionSeGroupList = Enumerable.Range(0, 4).Select(gear => new { seDataList = Heard(gear == 3 ? "se_sp_ready" : sound) }),
    })));

    static ContentItem Charge(string name, object effect, string sound) => Item("charge_sg", name, () => new BundleWriter().Data(name, "ChargeSkillSetting", JsonSerializer.Serialize(new { mosg = new[] { effect, Effect("ef_un_skillmove_00", "Skl_Waist") }, motionSeDataList = Heard(sound) })));

    static ContentItem Item(string folder, string name, Func<BundleWriter> make) => new($"{folder}/{name}", [nameof(SkillSettings)], () => make().ToArray());
}

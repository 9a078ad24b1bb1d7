using System.Text.Json;

namespace Velto.Content;

/// <summary>Which effects and sounds go with each skill, for every skeleton with every weapon.</summary>
static class SkillSettings
{
    static readonly Dictionary<string, string> Sounds = new()
    {
        ["sword"] = "se_slash_00", ["axe"] = "se_shake_stick_04", ["lance"] = "se_shake_stick_02", ["bow"] = "se_fly_arrow_00", ["sling"] = "se_sling_00", ["wand"] = "se_sp_start_aura_00", ["glove"] = "se_punch_01",
    };

    static readonly string[] People = ["human", "irvanthe", "zoo", "giant"], Uses = ["attack", "skill"], Grades = ["n", "r", "sr"];

    static readonly (string Who, string Weapon)[] Cast =
    [
        ("aria", "sword"), ("rolf", "axe"), ("fenn", "bow"), ("vela", "wand"), ("garrik", "sword"), ("mika", "sword"), ("tibb", "sling"), ("hepsa", "glove"), ("ambrel", "wand"), ("stint", "lance"), ("pell", "bow"), ("heft", "axe"),
    ];

    public static IEnumerable<ContentItem> All()
    {
        foreach (var skeleton in People)
            foreach (var (weapon, sound) in Sounds)
            {
                var aura = Effect($"ef_pr_aura_{weapon}", "Skl_R_Weapon", colored: true);
                yield return Chain($"chain_sg_{skeleton}_{weapon}", aura, sound);
                foreach (var use in Uses)
                {
                    yield return Charge($"charge_sg_{skeleton}_{weapon}_{use}", aura, sound);
                    foreach (var grade in Grades) yield return Special($"spsg_{skeleton}_{weapon}_sp_{use}_{grade}", "SpecialSkillSetting", sound, hasCamera: true);
                }
            }
        foreach (var (who, weapon) in Cast) yield return Special($"spsg_character-{who}", "SSRSpecialSkillSetting", Sounds[weapon], hasCamera: true, weapon);
        foreach (var beast in BeastFile.Kinds.Keys.Append("boss999").Append("enem999"))
        {
            var (charge, growl) = (Effect("ef_un_monster_skillmove", "Skl_Waist", colored: true), beast.EndsWith('1') ? "se_beast_21" : "se_beast_01");
            yield return Chain($"chain_sg_{beast}", charge, growl);
            foreach (var use in Uses)
            {
                yield return Charge($"charge_sg_{beast}_{use}", charge, growl);
                yield return Special($"spsg_{beast}_sp_{use}_1", "SpecialSkillSetting", growl, hasCamera: false);
            }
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

    static ContentItem Special(string name, string type, string sound, bool hasCamera, string? weapon = null) => Item("spsg", name, () =>
    {
        var fields = new Dictionary<string, object>
        {
            ["settings"] = new[] { Effect("ef_un_skillmove_01", "Skl_Waist"), Effect("ef_sp_spattack_05", "Skl_Waist", delay: 1.8) }, ["duration"] = 4, ["camDuration"] = 4, ["startPlayerAura"] = 0.2, ["endPlayerAura"] = 2.4,
            ["hitEffectList"] = Enumerable.Range(0, 3).Select(static i => new { assetId = "ef_un_hit", isApplyAttributeColor = true, efLv = "LV_3", isRandomPosition = i > 0, delay = 2 + 0.25 * i }),
            ["motionSeDataList"] = (object[])[.. Heard("se_sp_start_aura_00", 0.1), .. Heard(sound, 1.8), .. Heard("se_boss_sp_cutin", 1.9)],
        };
        if (weapon is not null) (fields["weaponCategory"], fields["isShowWeaponAura"]) = (weapon.ToUpperInvariant(), true);
        var bundle = new BundleWriter();
        if (!hasCamera) return bundle.Data(name, type, JsonSerializer.Serialize(fields));
        fields["camAnimClip"] = "camera";
        fields["motionVoiceDataList"] = new[] { new { voice = "ATTACK_STRONG_0", delay = 1.7 } };
        return bundle.Data(name, type, JsonSerializer.Serialize(fields)).Motion("camera", Camera(), inner: true);
    });

    // Half around the one who strikes, from the feet up to the eyes, then back to see it land.
    static byte[] Camera()
    {
        const int RATE = 30, FRAMES = 4 * RATE;
        var (turns, places) = (new Quaternion[FRAMES], new Vector3[FRAMES]);
        for (var i = 0; i < FRAMES; i++)
        {
            var t = (float)i / FRAMES;
            float angle = Numbers.Mix(-0.9f, 0.7f, Numbers.Smooth(0, 0.45f, t)), away = Numbers.Mix(2.2f, 4.6f, Numbers.Smooth(0.45f, 0.6f, t)), up = Numbers.Mix(0.4f, 1.35f, Numbers.Smooth(0, 0.4f, t));
            places[i] = new(Numbers.Sin(angle) * away, up, Numbers.Cos(angle) * away);
            turns[i] = Numbers.Between(Vector3.UnitZ, new Vector3(0, 1, 0) - places[i]);
        }
        return MotionFile.Write(4, RATE, false, [], [new("Camera", turns, places)]);
    }

    static ContentItem Item(string folder, string name, Func<BundleWriter> make) => new($"{folder}/{name}", [nameof(SkillSettings)], () => make().ToArray());
}

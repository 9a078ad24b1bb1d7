using static Velto.GachaDefine.GahcaEffectType;

namespace Velto;

/// <summary>The hall's effects: which one is played under which name, where and how large.</summary>
static class GachaHallEffects
{
    // csharpier-ignore
    public static List<GachaEffectTemplateData> In(SceneObject ground, SceneObject sky, SceneObject ring, SceneObject thing, SceneObject person) =>
    [
        // In the sky, where the tablets vanish.
        new() { key = "ef_ga_kira", effectType = EF_GA_KIRA_00, parent = sky, scaleFactor = 4.5f },
        new() { key = "ef_ga_godlay_00", effectType = EF_GA_GODLAY_00, parent = sky, position = new(0, 0, -2), scaleFactor = 3 },

        // On the tablets, each where it is wanted.
        new() { key = "ef_ga_impact", effectType = EF_GA_IMPACT_00, parent = ring, position = new(0, 1.2f, 0), scaleFactor = 3 },
        new() { key = "ef_ga_stonemove", effectType = EF_GA_STONEMOVE_00, parent = ring },
        new() { key = "ef_ga_stonelight", effectType = EF_GA_STONELIGHT_00, parent = ring, position = new(0, 1.6f, 0), scaleFactor = 1.1f },
        new() { key = "ef_ga_stoneaura", effectType = EF_GA_STONEAURA_00, parent = ring },
        new() { key = "ef_ga_colorchenge", effectType = EF_GA_COLORCHENGE_00, parent = ring, scaleFactor = 0.9f },

        // Around the thing that was drawn.
        new() { key = "ef_ga_kira_01", effectType = EF_GA_KIRA_01, parent = thing, scaleFactor = 1.4f },
        new() { key = "ef_ga_getlight_00", effectType = EF_GA_GETLIGHT_00, parent = thing, position = new(0, -1.2f, 0) },
        new() { key = "ef_ga_getlight_10", effectType = EF_GA_GETLIGHT_10, parent = thing, position = new(0, -1.2f, 0) },
        new() { key = "ef_ga_getlight_20", effectType = EF_GA_GETLIGHT_20, parent = thing, position = new(0, -1.2f, 0) },

        // Around somebody who comes with it.
        new() { key = "ef_ga_kira_02", effectType = EF_GA_KIRA_01, parent = person, position = new(0, 1, 0), scaleFactor = 1.8f },
        new() { key = "ef_ga_impact_chara", effectType = EF_GA_IMPACT_00, parent = person, position = new(0, 0.9f, 0), scaleFactor = 1.5f },
        new() { key = "ef_ga_impact_chara0", effectType = EF_GA_IMPACT_00, parent = person, position = new(0, 0.9f, 0), scaleFactor = 1.5f },
        new() { key = "ef_ga_getlight_r", effectType = EF_GA_GETLIGHT_01, parent = person, position = new(0, 0.95f, -0.8f), scaleFactor = 1.6f },
        new() { key = "ef_ga_getlight_sr", effectType = EF_GA_GETLIGHT_11, parent = person, position = new(0, 0.95f, -0.8f), scaleFactor = 1.6f },
        new() { key = "ef_ga_getlight_ssr", effectType = EF_GA_GETLIGHT_21, parent = person, position = new(0, 0.95f, -0.8f), scaleFactor = 1.6f },
        new() { key = "ef_ga_getlight_01", effectType = EF_GA_GETLIGHT_01, parent = person },
        new() { key = "ef_ga_getlight_11", effectType = EF_GA_GETLIGHT_11, parent = person },
        new() { key = "ef_ga_getlight_21", effectType = EF_GA_GETLIGHT_21, parent = person },
        new() { key = "ef_ga_chraura", effectType = EF_GA_CHRAURA_00, parent = person },

        // Behind the lettering, in pixels.
        new() { key = "ef_ga_text_impact_r", effectType = EF_GA_IMPACT_10, parent = thing, scaleFactor = 330 },
        new() { key = "ef_ga_text_impact_sr", effectType = EF_GA_IMPACT_11, parent = thing, scaleFactor = 330 },
        new() { key = "ef_ga_text_impact_ssr", effectType = EF_GA_IMPACT_12, parent = thing, scaleFactor = 330 },

        // In the hall itself, at all times.
        new() { key = "ef_cm_sunlight_00", effectType = EF_CM_SUNLIGHT_00, parent = ground, position = new(0, 0, -9), isConstantly = true },
        new() { key = "ef_ga_clystalkira_00", effectType = EF_GA_CLYSTALKIRA_00, parent = ground, position = new(0, 9.2f, -13), scaleFactor = 1.6f, isConstantly = true },
    ];
}

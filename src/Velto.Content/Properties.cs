/*
 * Yields content items that hold settings as JSON: sizes and camera offsets for each skeleton in a
 * table, and material settings for each field and arena. All walks both sets and gives every item
 * a delegate, so the JSON is built only when that delegate is called. Both kinds end in File,
 * which serializes an anonymous object and wraps it in a bundle.
 */
using System.Text.Json;

namespace Velto.Content;

/// <summary>What the game wants to know about models beside their shape: how tall they are, and which shaders a stage needs.</summary>
static class Properties
{
    /// <summary>How large people are by their kind; single ones differ a little from that.</summary>
    public static float SizeOf(string skeleton) =>
        skeleton switch
        {
            "irvanthe" => 0.62f,
            "giant" => 1.28f,
            "zoo" => 1.31f,
            _ => 1,
        };

    /// <summary>
    /// Height is written as it stands, not multiplied by SizeOf, which goes out separately as
    /// originalScale: irvanthe has the human's 1.52 here and differs by its scale of 0.62.
    /// </summary>
    static readonly (string Skeleton, float Radius, float Height)[] Beings =
    [
        ("human", 0.26f, 1.52f),
        ("zoo", 0.30f, 1.48f),
        ("irvanthe", 0.26f, 1.52f),
        ("giant", 0.32f, 1.56f),
        ("enem001", 0.40f, 0.90f),
        ("enem002", 0.45f, 1.05f),
        ("enem003", 0.50f, 1.15f),
        ("boss001", 0.40f, 1.00f),
        ("boss002", 0.45f, 1.05f),
        ("boss003", 0.50f, 1.15f),
        ("bio_bird", 0.20f, 0.50f),
    ];

    public static IEnumerable<ContentItem> All()
    {
        foreach (var (skeleton, radius, height) in Beings)
        {
            var name = $"{skeleton}_property";
            // Captures this row's own values, so it can run after the loop has moved on. The human
            // radius 0.26 is the unit for shadows: giant gets 0.32 / 0.26, about 1.23, and a
            // centre at 1.56 / 2 = 0.78. The locals radius and height also name their JSON keys,
            // so renaming them changes the output.
            byte[] Make() =>
                File(
                    name,
                    "SkeletonProperty",
                    new
                    {
                        shadowScale = radius / 0.26f,
                        radius,
                        height,
                        center = new[] { 0, height / 2, 0 },
                        originalScale = SizeOf(skeleton),
                        exBossWaveStartCameraPositionOffSet = 11.5f,
                        exBossWaveStartCameraLookAtOffSet = 0,
                        exBossWaveStartRoarFxStart = 2.7f,
                    }
                );
            yield return new($"property/{name}", [nameof(Properties)], Make);
            // The same bytes under a second path. Besides the humanoid skeletons, enem001 and
            // boss001 pass by their ending.
            if (CharacterDefine.IsHumanoidSkeleton(skeleton) || skeleton.EndsWith("001", StringComparison.Ordinal))
                yield return new($"Character/Property/{name}", [nameof(Properties)], Make);
        }
        // Concat keeps duplicates, so an id in both lists would yield two items with one path.
        foreach (var id in Places.Fields.Concat(Arenas.Ids))
            yield return new(
                $"property/{id}_property",
                [nameof(Properties)],
                () =>
                    File(
                        $"{id}_property",
                        "StageProperty",
                        new
                        {
                            stageName = id,
                            stageMaterialParams = new object[]
                            {
                                new
                                {
                                    // The entries differ in shape, hence object[]; the serializer
                                    // goes by each one's runtime type. The shadows entry thus has
                                    // no meshName or animParam key at all, rather than a null one.
                                    meshName = "sky_round",
                                    materialName = "sky_round",
                                    stageShaderType = "OPAQUE_DOUBLESIDE",
                                    animParam = new { motName = "sky" },
                                },
                                new
                                {
                                    meshName = "cloud_far",
                                    materialName = "cloud_far",
                                    stageShaderType = "OPAQUE",
                                    animParam = new { motName = "cloud" },
                                },
                                new
                                {
                                    materialName = "shadows",
                                    stageShaderType = "TRANSPARENT",
                                    renderQOffset = -3,
                                },
                            },
                        }
                    )
            );
    }

    /// <summary>
    /// Without serializer options, member names become JSON keys exactly as spelled, so their
    /// casing in the anonymous objects matters.
    /// </summary>
    static byte[] File(string name, string type, object fields) =>
        new BundleWriter().Data(name, type, JsonSerializer.Serialize(fields)).ToArray();
}

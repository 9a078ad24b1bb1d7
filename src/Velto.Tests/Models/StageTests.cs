/*
 * Builds stage bundles in memory, loads them through a StageController and checks the shaders,
 * queues, movement and colours that the materials and objects end up with. PutStage writes a small
 * object tree and, if asked, a bundle of material rules for it. A test calls it first, then
 * Deliver, then Load, and turns the engine until the callback has raised _answers. What it checks
 * is looked up below the controller's own object.
 */
using System.Numerics;
using Velto.Content;

namespace Velto.Tests;

public class StageTests : DeliveredTest
{
    const string StandIn = "stage_battle_001_M00";

    readonly StageController _controller;
    int _answers;

    public StageTests() => _controller = Place<StageController>();

    /// <summary>
    /// Gives each of the four meshes its own opaque material at queue 2100, so a different shader
    /// or queue after loading must come from a rule. Without the property bundle the stage has a
    /// tree but no rules.
    /// </summary>
    void PutStage(string id, bool withProperty = true)
    {
        var root = new TreePlan(id);
        foreach (var name in (string[])["ground", "cloud_far", "sky_round", "river"])
            root.Add(
                new(name)
                {
                    Mesh = new PaintedMesh().Add(Solid.Ball(default, Vector3.One, 3, 2), new(0xFFFFFF)).Build(name),
                    Materials = { new($"{id}_{name}", "Velto/Common/Opaque") { Queue = 2100 } },
                }
            );
        Put(id, new BundleWriter().Template(id, TemplateFile.Write(root)).ToArray());
        if (withProperty)
            Put(
                $"property/{id}_property",
                new BundleWriter()
                    .Data(
                        $"{id}_property",
                        new StageProperty
                        {
                            stageMaterialParams =
                            [
                                new() { materialName = "river" },
                                new()
                                {
                                    meshName = "sky_round",
                                    materialName = "sky",
                                    stageShaderType = ShaderType.OPAQUE_DOUBLESIDE,
                                    renderQOffset = 9,
                                    animParam = new(),
                                },
                                new()
                                {
                                    meshName = "river",
                                    materialName = "river",
                                    stageShaderType = ShaderType.TRANSPARENT,
                                    transparentRenderType = TransparentRenderType.CLOUD,
                                    renderQOffset = 2,
                                    animParam = new() { uvScroll = new(-0.25f, 0) },
                                },
                                new()
                                {
                                    meshName = "cloud_gone",
                                    materialName = "cloud",
                                    animParam = new(),
                                },
                            ],
                        }
                    )
                    .ToArray()
            );
    }

    void Load(string id) => _controller.StartLoad(id, _controller.Object, () => _answers++);

    /// <summary>
    /// Looks the mesh up anew at each call and takes its first material; a missing mesh or model
    /// makes the test fail here.
    /// </summary>
    Material MaterialOf(string mesh) => _controller.Object.Find(mesh)!.Get<Model>()!.Materials[0];

    [Fact]
    public void AStageIsDrawnAndMovedAsItsRulesSay()
    {
        // The ground has no rule and keeps 2100. The river becomes transparent at 3012, while the
        // sky stays at 2000 although its rule has an offset of 9. The rule for cloud_gone names a
        // mesh that PutStage doesn't build, and the load must still be answered.
        PutStage("stage_a");
        Deliver();
        Load("stage_a");
        Until(() => _answers == 1);
        Assert.Equal(
            [("Velto/Common/Opaque", 2100), ("Velto/Common/OpaqueCullOff", 2000), ("Velto/Common/Transparent", 3012)],
            ((string[])["ground", "sky_round", "river"]).Select(MaterialOf).Select(static m => (m.Shader, m.Queue))
        );

        // A scroll of -0.25 over 50 seconds makes -12.5, that is twelve whole rounds and a half.
        // Half a round is the same in both directions, so the sign isn't checked.
        var flowed = MaterialOf("river").Get("_MainTex_ST").Z;
        Engine.TurnSeconds(50);
        Near((flowed + 0.5f) % 1, MaterialOf("river").Get("_MainTex_ST").Z);
        // The Y part of a quaternion is the sine of half the angle, so 5 degrees here mean that
        // the sky has turned by 10. The far cloud has no rule and stands still.
        Near(MathF.Sin(float.DegreesToRadians(5)), _controller.Object.Find("sky_round")!.Rotation.Y);
        Assert.Equal(Quaternion.Identity, _controller.Object.Find("cloud_far")!.Rotation);
        Assert.Equal(0, Allocated(() => Engine.Turn()));

        // No turn of the engine follows, so both values must be in the materials by the time they
        // are read, also in that of the ground, which has no rule.
        _controller.Stage!.CustomColor.CustomColor = Color.Black;
        _controller.Stage.CustomColor.Bright = -0.2f;
        Assert.Equal((new Vector4(0, 0, 0, 1), -0.2f), (MaterialOf("sky_round").Get("_Color"), MaterialOf("ground").Get("_VCValue").X));
    }

    [Theory]
    [InlineData("stage_unknown", true)]
    [InlineData("stage_without_rules", true)]
    [InlineData("stage_unknown", false)]
    public void AMissingStageHasAStandInAndNobodyWaitsForIt(string id, bool hasStandIn)
    {
        PutStage("stage_without_rules", withProperty: false);
        if (hasStandIn)
            PutStage(StandIn);
        Deliver();
        Load(id);
        Until(() => _answers == 1);
        Assert.Equal($"【AB】Fallback Stage : AssetID = {id}", TakeError());
        Assert.Equal(hasStandIn ? StandIn : null, _controller.Stage?.Object.Name);
    }

    [Fact]
    public void OfTwoQuickLoadsOnlyTheLastStands()
    {
        PutStage("stage_a");
        PutStage("stage_b");
        Deliver();
        Load("stage_a");
        Load("stage_b");
        Load("");
        Until(() => _answers > 0);
        // The extra half second gives a late answer or a second stage time to appear. Three calls
        // must end in one answer and one stage.
        Engine.TurnSeconds(0.5f);
        Assert.Equal((1, "stage_b"), (_answers, Assert.Single(_controller.Object.AllBelow<StageObject>()).Object.Name));
    }
}

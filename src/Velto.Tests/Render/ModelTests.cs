using System.Text.Json.Nodes;
using SkiaSharp;

namespace Velto.Tests;

public class ModelTests : EngineTest
{
    protected override EngineSettings Settings => new() { Offscreen = true, WindowSize = new(108, 192) };

    // Two squares that hang on a bone each, half a metre left and right.
    static Bundle Flag(string shader = "Velto/Common/Opaque")
    {
        var root = new TreePlan("flag") { Components = { (nameof(Animator), []), (nameof(Capsule), new JsonObject { ["Height"] = 2.5 }) } };
        var bones = new[] { root.Add(new("Left") { Position = new(0.5f, 0, 0) }), root.Add(new("Right") { Position = new(-0.5f, 0, 0) }) };
        var corners = bones
            .SelectMany(
                (bone, i) =>
                    new[] { (-0.4f, -0.4f), (0.4f, -0.4f), (0.4f, 0.4f), (-0.4f, 0.4f) }.Select(p => new MeshVertex
                    {
                        Position = bone.Position + new Vector3(p.Item1, p.Item2, 0),
                        Normal = Vector3.UnitZ,
                        Outline = MeshVertex.Signed(new(0, 0, 1, 0)),
                        Color = MeshVertex.Unsigned(new(i == 0 ? 1 : 0, 0, i, 1)),
                        SecondColor = MeshVertex.Unsigned(Vector4.One),
                        Bones = (uint)i,
                        Weights = 255,
                    })
            )
            .ToArray();
        var cloth = root.Add(
            new("Cloth")
            {
                Mesh = new()
                {
                    Vertices = corners,
                    Parts =
                    [
                        [0, 1, 2, 0, 2, 3, 4, 5, 6, 4, 6, 7],
                    ],
                },
                Materials = { new("cloth", shader) { Values = new() { ["_Color"] = Vector4.One } } },
            }
        );
        foreach (var bone in bones)
            cloth.Bones.Add((bone, Matrix4x4.CreateTranslation(-bone.Position)));
        return Bundle.Read(
            new BundleWriter()
                .Template("flag", TemplateFile.Write(root))
                .Motion(
                    "up",
                    MotionFile.Write(
                        1,
                        30,
                        false,
                        [(0.2f, "hit"), (0.9f, "done")],
                        [new("Left", [], [.. Enumerable.Range(0, 31).Select(static i => new Vector3(0.5f, i / 30f, 0))])]
                    )
                )
                .ToArray(),
            "flag"
        );
    }

    Animator Place(Bundle bundle)
    {
        var made = bundle.Get<Template>()!.Create<Animator>();
        made.Object.Scale *= 400;
        made.Object.Rotation = Turn.Degrees(0, 180, 0); // facing the player: its left is on the right
        return made;
    }

    SKColor At(float x, float y)
    {
        Engine.Draw();
        using var picture = Engine.Display!.Picture();
        return picture.GetPixel((int)(54 + x / 10), (int)(96 - y / 10));
    }

    static bool IsRed(SKColor c) => c.Red > 150 && c.Blue < 90;

    static bool IsBlue(SKColor c) => c.Blue > 150 && c.Red < 90;

    [Fact]
    public void AModelStandsBetweenTheImagesBeforeAndAfterIt()
    {
        var behind = new SceneObject("behind") { Size = new(1080, 1920) }.Add<Image>();
        Place(Flag());
        var front = new SceneObject("front") { Size = new(1080, 200), Offset = new(0, 100) }.Add<Image>();
        behind.Color = new(0, 0.4f, 0);
        front.Color = new(1, 1, 0);
        Assert.True(IsRed(At(200, -60)) && IsBlue(At(-200, -60)));
        Assert.True(At(200, 60) is { Red: > 200, Green: > 200 });
        Assert.True(At(0, -400) is { Red: < 20, Green: > 80 });
    }

    [Fact]
    public void TheMeshFollowsItsBonesAlsoWhileTheyAreSwitchedOff()
    {
        var flag = Place(Flag());
        var left = flag.Object.Find("Left")!;
        left.Active = false;
        left.Position += new Vector3(0, 1.5f, 0);
        Assert.True(IsRed(At(200, 600)) && !IsRed(At(200, 0)));
    }

    [Fact]
    public void ColouringOneModelChangesNoOther()
    {
        var bundle = Flag();
        Place(bundle).Object.Position = new(0, 500, 0);
        Place(bundle).Object.AllBelow<Model>().Single().Set("_Color", new Color(0, 0, 0));
        Assert.True(IsRed(At(200, 500)) && At(200, 0).Red < 40);
    }

    [Fact]
    public void ComponentsOfTheFileAreAttachedAndUnknownOnesRefused()
    {
        Assert.Equal(2.5f, Place(Flag()).Object.Get<Capsule>()!.Height);
        var strange = new BundleWriter().Template("x", TemplateFile.Write(new("x") { Components = { ("Process", []) } })).ToArray();
        Assert.Contains("Process", Assert.Throws<InvalidDataException>(() => Bundle.Read(strange, "x")).Message);
    }

    [Fact]
    public void ASkippedMotionShowsItsLastPoseAndRaisesNoMark()
    {
        var bundle = Flag();
        var flag = Place(bundle);
        List<string> marks = [];
        flag.Marked += marks.Add;
        flag.Play(0.5f, bundle.Get<Motion>("up")!);
        flag.SkipToEnd();
        Near(1, flag.Object.Find("Left")!.Position.Y);
        Engine.Turn();
        Assert.Empty(flag.Line);
        Assert.Empty(marks);
    }

    [Fact]
    public void MotionsMoveBonesRaiseMarksInOrderAndFadeFromThePoseBefore()
    {
        var bundle = Flag();
        var flag = Place(bundle);
        var left = flag.Object.Find("Left")!;
        List<string> marks = [];
        flag.Marked += marks.Add;
        var up = bundle.Get<Motion>("up")!;
        flag.Speed = 20; // both marks pass in one frame
        flag.Play(0, up);
        Engine.Turn(4);
        Assert.Equal(["hit", "done"], marks);
        Near(1, left.Position.Y);

        flag.Speed = 1;
        flag.Play(0.5f, up);
        Near(1, left.Position.Y);
        Engine.TurnSeconds(0.25f);
        Assert.InRange(left.Position.Y, 0.4f, 0.9f); // halfway from there to the motion's own place
    }

    [Fact]
    public void AnEffectEndsAndDestroysItsObjectUnlessItIsKept()
    {
        Effect Spark(bool keep)
        {
            var effect = new SceneObject("spark") { Active = false }.Add<Effect>();
            effect.Emitters = [new() { Life = 0.5f }];
            effect.Keep = keep;
            effect.Object.Active = true;
            return effect;
        }
        Effect once = Spark(false),
            kept = Spark(true);
        Assert.False(kept.IsAlive);
        kept.Play();
        Engine.TurnSeconds(0.4f);
        Assert.True(once.IsAlive && kept.IsAlive);
        Engine.TurnSeconds(0.3f);
        Assert.True(once.IsDestroyed && !kept.IsDestroyed && !kept.IsAlive);
        kept.Play();
        Engine.TurnSeconds(0.2f);
        Assert.True(kept.IsAlive);
    }
}

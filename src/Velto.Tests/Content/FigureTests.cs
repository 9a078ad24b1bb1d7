using Velto.Content;

namespace Velto.Tests;

public class FigureTests : EngineTest
{
    static Mesh MeshOf(string path) =>
        Bundle.Read(Catalogue.Find(path)!.Make(), path).Get<Template>()!.Create().AllBelow<Model>().First().Mesh!;

    static IEnumerable<Script> Fighting =>
        WeaponMotions
            .Kinds.SelectMany(static kind => WeaponMotions.Of(kind).Select(script => script with { Name = $"{kind}_{script.Name}" }))
            .Concat(SpecialMotions.All);

    [Fact]
    public void EverybodyKeepsTheBudgetAndWearsMoreAfterALimitBreak() =>
        Parallel.ForEach(
            Troupe.All.Where(static one => one.Value.Weapon is not null && one.Value is not Queen),
            static one =>
            {
                using Figure daily = PersonFile.Within(one.Value, PersonFile.TRIANGLES, out _),
                    awake = PersonFile.Within(one.Value.Awakened(), PersonFile.TRIANGLES, out _);
                foreach (var figure in (Figure[])[daily, awake])
                    Assert.True(figure.Mesh.Triangles is >= 9000 and <= 12000, $"{one.Key} has {figure.Mesh.Triangles} triangles");
                Assert.NotEqual(daily.Look.Main, awake.Look.Main);
                Assert.NotEqual((daily.Detail, daily.Mesh.Triangles), (awake.Detail, awake.Mesh.Triangles));
            }
        );

    [Fact]
    public void APersonIsMadeTheSameEveryTime() =>
        Assert.Equal(Catalogue.Find("chara/chara_human_001_L01_M00")!.Make(), Catalogue.Find("chara/chara_human_001_L01_M00")!.Make());

    /// <summary>Also shows that a picture has no ground.</summary>
    [Theory]
    [InlineData(160, -1)]
    [InlineData(200, 1)]
    public void EyesTurnBackToTheViewerWhenTheHeadTurnsAway(float turn, int way)
    {
        var fenn = Catalogue.Get("chara/chara_human_003_L00_M00").Make();
        Assert.InRange(way * (MiddleOfIrises(isStaring: false) - MiddleOfIrises(isStaring: true)), 3, 30);

        double MiddleOfIrises(bool isStaring)
        {
            using var picture = Studio.Take(stage => Seat(stage, isStaring), 0.8f, new(0, 1.24f));
            Assert.Equal(0, picture.GetPixel(0, 0).Alpha);
            var pixels = picture.Pixels;
            return Enumerable
                .Range(0, Studio.SIZE * Studio.SIZE * 6 / 10)
                .Where(i => pixels[i].Green > pixels[i].Red + 60)
                .Average(static i => i % Studio.SIZE);
        }

        void Seat(SceneObject stage, bool isStaring)
        {
            var figure = Studio.Open(fenn).Get<Template>()!.Create(stage);
            figure.Rotation = Velto.Turn.Degrees(0, turn, 0);
            if (isStaring)
                figure.AllBelow<Model>().First().Materials[Figure.FACE].Set("_Gaze", default(Vector4));
        }
    }

    [Fact]
    public void NoNamedWeaponIsAnotherInOtherColours()
    {
        var shapes = Heirlooms
            .All.Keys.Select(static name =>
                MeshOf($"{name.Split('_')[0]}/prop_{name}_fi").Vertices.Sum(static vertex => vertex.Position.Length())
            )
            .ToArray();
        Assert.Equal(shapes.Length, shapes.Distinct().Count());
    }

    /// <summary>A boss once had the body of one family and the motions of another.</summary>
    [Fact]
    public void BeastsHaveTheBodyThatTheirMotionsAreFor()
    {
        foreach (var (id, beast) in Bestiary.All.Where(static one => one.Key.StartsWith("boss", StringComparison.Ordinal)))
            Assert.IsType(BeastFile.Kinds[id.Split('_')[0]](Hide.Of[0]).GetType(), beast.Body(Hide.Of[0]));
    }

    [Fact]
    public void EveryCommonMotionIsThereForEverySkeleton()
    {
        foreach (var skeleton in (string[])["human", "irvanthe", "zoo", "giant"])
            Assert.All(
                CharacterAssetUtility.ResolveCommonClipNameList(Enum.GetValues<CommonAnimType>(), skeleton),
                static name => Assert.Contains(name, Catalogue.All)
            );
    }

    [Fact]
    public void EveryBlowLandsBeforeItIsDone()
    {
        foreach (var script in Fighting.Where(static script => !script.Name.Contains("_win", StringComparison.Ordinal) && !script.Loops))
        {
            Assert.True(script.Marks is [(_, "hit"), .., (_, "done")], script.Name);
            Assert.Equal(script.Marks.OrderBy(static mark => mark.Time), script.Marks);
        }
    }

    [Fact]
    public void FeetOnTheGroundDoNotSlideAndWeaponsStayOutOfTheHead()
    {
        var bones = PeopleBones.Of(1);
        List<string> faults = [];
        foreach (var script in Fighting)
        {
            var poser = new Poser(bones, script.Reach);
            var before = new Vector3[2];
            for (var time = 0f; time < script.Length; time += 1 / 30f)
            {
                poser.Take(script.At(time));
                for (var side = 0; side < 2; side++)
                {
                    var toe = Vector3.Transform(
                        new Vector3(0, -0.075f, 0.085f),
                        poser.World(bones[side == 0 ? "Skl_L_Foot" : "Skl_R_Foot"])
                    );
                    if (toe.Y < -0.01f || time > 0 && MathF.Max(toe.Y, before[side].Y) < 0.004f && (toe - before[side]).Length() > 0.02f)
                        faults.Add($"{script.Name} {time:0.00}: foot {side}");
                    before[side] = toe;
                }
                var (fist, along) = poser.Weapon;
                var head = Vector3.Transform(new Vector3(0, 0.15f, 0), poser.World(bones["Skl_Head"]));
                if ((fist + along * Math.Clamp(Vector3.Dot(head - fist, along), script.Reach.X, script.Reach.Y) - head).Length() < 0.15f)
                    faults.Add($"{script.Name} {time:0.00}: head");
            }
        }
        Assert.True(faults.Count == 0, string.Join("; ", faults));
    }
}

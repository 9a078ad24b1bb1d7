using SkiaSharp;
using Velto.OutGame.LabyrinthMap;
using Velto.Workshop;

namespace Velto.Tests;

// Alone: after each collection that another test sets off, the runtime makes its caches of types again.
[Collection(nameof(Alone))]
public class PictureTests : DeliveredTest
{
    readonly List<string> _heard = [];

    protected override EngineSettings Settings => base.Settings with { Offscreen = true, WindowSize = new(54, 96) };

    LocalDelivery DeliverPictures(params IEnumerable<string> names)
    {
        using var pixels = new SKBitmap(4, 4);
        var picture = pixels.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        foreach (var name in names)
            Put(name.Replace(".dat", ""), new BundleWriter().Texture(name, picture).ToArray());
        Deliver();
        return Delivery;
    }

    void Hear(string name, bool success) => _heard.Add($"{name} {success}");

    static string LookOf(VeltoRawImage image) =>
        string.Join(
            ' ',
            (
                (string?[])
                    [
                        image.Object.Find("_indicator")!.Active ? "loading" : null,
                        image.Object.Find("_failIndicator")!.Active ? "missing" : null,
                        image.Thumbnail.Enabled ? image.Thumbnail.Sprite!.Texture.Name : null,
                    ]
            ).OfType<string>()
        );

    [Fact]
    public void EverybodyWhoAskedIsAnsweredAndTheLastWishIsShown()
    {
        var delivery = DeliverPictures("a.dat", "b.dat");
        var image = Engine.SceneRoot.AddChild<VeltoRawImage>();
        var other = Engine.SceneRoot.AddChild<VeltoRawImage>();
        other.UpdateImage("a.dat", null);
        image.UpdateImage("a.dat", Hear);
        image.UpdateImage("b.dat", Hear);
        image.UpdateImage("b.dat", Hear);
        Assert.Equal("loading", LookOf(image));
        delivery.WaitForLoads();
        Assert.Equal(["a.dat False", "b.dat True", "b.dat True"], _heard);
        Assert.Equal(("b.dat", "a.dat"), (LookOf(image), LookOf(other)));

        image.ResetImage();
        image.UpdateImage("b.dat", Hear);
        Engine.TurnSeconds(0.4f);
        Assert.Equal(("b.dat", 4, 1), (LookOf(image), _heard.Count, image.Thumbnail.Object.Alpha));
    }

    [Fact]
    public void AMissingPictureShowsItsFallBackAndNobodyWaits()
    {
        var delivery = DeliverPictures("a.dat");
        var image = Engine.SceneRoot.AddChild<VeltoRawImage>();
        foreach (var (name, error) in ((string, string)[])[("gone.dat", "LoadError"), ("gone.dat", "LoadError"), ("", "null or Empty")])
        {
            image.UpdateImage("a.dat", null);
            delivery.WaitForLoads();
            _heard.Clear();
            image.UpdateImage(name, Hear);
            delivery.WaitForLoads();
            Assert.Equal([$"{name} False"], _heard);
            Assert.Equal("missing", LookOf(image));
            Assert.Contains(error, TakeError());
        }
    }

    [Fact]
    public void APictureThatComesTooLateStaysHidden()
    {
        var delivery = DeliverPictures("page.dat", "near_labyrinth_map_bg.dat", "far_labyrinth_map_bg.dat");
        var page = Template.For<GachaFeatureImage>().Create();
        page.Setup("page", () => _heard.Add("page"));
        page.Hide(0);
        delivery.WaitForLoads();
        Assert.Equal((false, 0), (page.Object.Active, _heard.Count));
        page.Setup("page", () => _heard.Add("page"));
        Assert.Equal((true, 1), (page.Object.Active, _heard.Count));

        var ground = Template.For<LabyrinthMapQuestBackground>().Create();
        Enter("near");
        delivery.WaitForLoads();
        Enter("far");
        Enter("near");
        delivery.WaitForLoads();
        Engine.TurnSeconds(1);
        var seen = ground.Object.AllBelow<VeltoRawImage>().Where(static image => image.Object.Alpha > 0);
        Assert.Equal("near_labyrinth_map_bg.dat", LookOf(Assert.Single(seen)));

        void Enter(string field) =>
            ground.UpdateData(new(), new UserLabyrinthMapQuestData { QuestData = new QuestData { FieldId = field } });
    }

    [Fact]
    public void OnlyTheLastUnusedThumbnailsStayInMemory()
    {
        var names = Enumerable.Range(0, PictureShelf.MostIdle + 2).Select(static i => $"{i}.dat").ToArray();
        var delivery = DeliverPictures(names);
        var images = Array.ConvertAll(names, _ => Engine.SceneRoot.AddChild<VeltoRawImage>());
        foreach (var (image, name) in images.Zip(names))
            image.UpdateImage(name, null);
        delivery.WaitForLoads();
        var textures = Array.ConvertAll(images, static image => image.Thumbnail.Sprite!.Texture);
        foreach (var image in images[1..])
            image.Object.Destroy();
        Engine.Turn(5);
        Assert.Same(textures[1], Assert.Single(textures, static texture => texture.IsDestroyed));
    }

    [Theory, InlineData(Sortkey.TOTAL_POWER), InlineData(Sortkey.LIMIT_BREAK)]
    public void AThousandWeaponsAreDraggedByWithoutAByte(Sortkey sortKey)
    {
        var weapons = Examples.Weapons(1000);
        var delivery = DeliverPictures(weapons.Select(NameOf).Distinct());
        var grid = new WeaponGrid(weapons, sortKey, step: 900);
        grid.WarmUp(delivery);
        Assert.Equal(
            0,
            Allocated(() =>
            {
                GC.Collect(); // what reflection has cached goes with it
                for (var i = 0; i < 10; i++)
                    grid.Drag();
            })
        );
        Assert.True(grid.List.Visible.First > 800);
        Assert.All(
            grid.List.Object.AllBelow<WeaponGridCell>(),
            cell => Assert.Equal(NameOf(weapons[cell.CellIndex]), LookOf(cell.Thumb), ignoreCase: true)
        );

        static string NameOf(UserWeaponData weapon) => ABInfoResolver.GetPropItemThumbInfo(weapon.AssetId)!.assetBundleName;
    }
}

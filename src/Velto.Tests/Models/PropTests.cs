using System.Numerics;

namespace Velto.Tests;

public class PropTests : DeliveredTest
{
    const string Axe = "prop_axe_001_r_wa",
        Gull = "prop_bio_bird_001_ssr";
    /// <summary>
    /// What a companion needs besides its own model: the fallback model, the bird's property and
    /// its idle motion.
    /// </summary>
    static readonly string[] Bird = ["bio/prop_bio_fallback", "property/bio_bird_property", "motion/mot_bio_bird_idle"];

    readonly SceneObject _screen;

    public PropTests() => _screen = new("Screen");

    protected override bool IsExpected(string error) => base.IsExpected(error) || error.StartsWith("VeltoImageBase LoadError");

    static WeaponData Weapon(string id, WeaponCategory category, WeaponPosition position, Rarity rarity = Rarity.R) =>
        new()
        {
            AssetId = id,
            Category = category,
            Position = position,
            Rarity = rarity,
        };

    [Fact]
    public void WeaponsComeInTheOrderInWhichTheyWereAskedForWhateverIsMissing()
    {
        // The sword and the ring are left out altogether. The bow's model is there, but not
        // mot_bow_pose1, the pose that a bow is given.
        Deliver([$"axe/{Axe}", "motion/mot_sword_pose1", $"bio/{Gull}", .. Bird, "bow/prop_bow_001_r_wa"]);
        IWeaponData[] weapons =
        [
            Weapon(Gull, WeaponCategory.BIO, WeaponPosition.BIO, Rarity.SSR),
            Weapon(Axe, WeaponCategory.AXE, WeaponPosition.ATTACK),
            Weapon("prop_sword_nobodys", WeaponCategory.SWORD, WeaponPosition.ATTACK),
            Weapon("prop_bow_001_r_wa", WeaponCategory.BOW, WeaponPosition.ATTACK),
            Weapon("prop_ring_nobodys", WeaponCategory.RING, WeaponPosition.ACCESSORY),
            Weapon(Axe, WeaponCategory.AXE, WeaponPosition.ATTACK),
        ];
        // The array has five places for six weapons, so the second axe gets none. Sword and bow
        // leave null in their own places instead of moving the ring forward, and the ring comes as
        // an object that shows its failure indicator.
        var made = Answer<SceneObject?[]>(done => WeaponFactory.Instance.Create(weapons, new SceneObject?[5], _screen, done));
        Assert.Equal([Gull, Axe, null, null, "prop_ring_nobodys"], made.Select(static one => one?.Name));
        Assert.Equal((1.8f, new Vector3(0.3f, -0.3f, 0)), (made[0]!.Children[0].Scale.X, made[1]!.Children[0].Position));
        // A rotation other than the identity shows that the shared sword pose was applied to the
        // axe.
        Assert.NotEqual(Quaternion.Identity, made[1]!.Find("Skl_Root")!.Rotation);
        Assert.True(made[4]!.Find("_failIndicator")!.Active);

        // The detail popups hide the model while they show its picture.
        made[0]!.Active = false;
        // Hiding and showing again must leave the idle motion in the animator's line, or the bird
        // would stand still.
        made[0]!.Active = true;
        Assert.Equal("mot_bio_bird_idle", Assert.Single(made[0]!.AllBelow<Animator>().Single().Line).Name);
    }

    [Theory]
    [InlineData("prop_bio_cat_001_ssr")]
    [InlineData("prop_bio")]
    public void APlainBirdStandsInForAMissingCompanion(string id)
    {
        Deliver(Bird);
        // The callback has two arguments, which are packed into a tuple because Answer waits for
        // one value.
        var (bio, property) = Answer<(SceneObject?, SkeletonProperty?)>(done =>
            PropFactory.Instance.CreateBioSSR(id, _screen, (made, size) => done((made, size)))
        );
        Assert.Equal($"【FALLBACK】Fallback Bio {id}", TakeError());
        Assert.Equal(("prop_bio_fallback", "bio_bird_property"), (bio?.Name, property?.Name));
    }

    [Fact]
    public void ACancelledCompanionIsAnsweredWithoutAStandIn()
    {
        Deliver([$"bio/{Gull}", .. Bird]);
        // The parent is gone before the request is made, so the answer is null although the
        // companion itself was delivered.
        _screen.Destroy();
        Assert.Null(Answer<SceneObject?>(done => PropFactory.Instance.CreateBioSSR(Gull, _screen, (made, _) => done(made))));
    }

    [Fact]
    public void AnItemWithoutAPictureIsAnswered()
    {
        Deliver();
        var answers = new List<SceneObject?>();
        ItemFactory.Instance.Create(new ItemData { AssetId = "item_rope_01" }, _screen, answers.Add);
        Until(() => answers.Count > 0);
        // Null is the answer, given once, yet an object named after the item stays under the
        // screen with its failure card shown. M22 is the vertical scale of that card in the world.
        Assert.Null(Assert.Single(answers));
        var card = _screen.Find("item_rope_01")!.Find("_failIndicator")!;
        Assert.Equal((true, 0.004f), (card.Active, card.World.M22));
    }

    [Fact]
    public void WhatFadesInIsNotHeldUpByAZoom()
    {
        var viewer = _screen.AddChild<ModelViewer3D>();
        viewer.Target.Alpha = 0;
        viewer.Target.FadeTo(1, 0.2f);
        Engine.TurnSeconds(0.1f);
        // The zoom starts halfway through the fade. Fade and zoom act on the same target, and 0.3
        // seconds in all are enough for the 0.2 second fade to reach 1.
        viewer.Scale = 2;
        Engine.TurnSeconds(0.2f);
        Assert.Equal(1, viewer.Target.Alpha);
    }

    [Fact]
    public void EachPinchGoesOnWhereTheLastOneEnded()
    {
        var viewer = _screen.AddChild<ModelViewer3D>();
        Engine.Turn();
        Pointer.Turn(default, 1);
        Pointer.Turn(default, 1);
        Engine.Turn();
        // Two notches of the wheel lead from 1 to 1.24, which is where the first pinch has to
        // start.
        Near(1.24f, viewer.Scale);

        // The first finger stays down at -50 through both pinches. Moving the second from 50 to 90
        // widens the gap from 100 to 140 and adds 0.4; moving it to 80 adds 0.3 to the 1.64
        // reached before.
        Pointer.Press(new(-50, 0), 1);
        Spread(to: 90);
        Near(1.64f, viewer.Scale);
        Spread(to: 80);
        Near(1.94f, viewer.Scale);

        void Spread(float to)
        {
            Pointer.Press(new(50, 0), 2);
            Engine.Turn();
            Pointer.MoveTo(new(to, 0), 2);
            Engine.Turn();
            Pointer.Release(new(to, 0), 2);
            Engine.Turn();
        }
    }

    [Fact]
    public void TwoFingersThatAreLiftedTogetherAreNoDoubleTap()
    {
        var viewer = _screen.AddChild<ModelViewer3D>();
        var doubleTaps = 0;
        viewer.OnDoubleTapAction = () => doubleTaps++;
        Tap(1, 2);
        Assert.Equal(0, doubleTaps);
        // The pause keeps the two-finger tap from counting as the first half of the double tap
        // that follows.
        Engine.TurnSeconds(1);
        Tap(1);
        Tap(1);
        Assert.Equal(1, doubleTaps);

        void Tap(params int[] fingers)
        {
            foreach (var finger in fingers)
                Pointer.Press(new(finger * 50, 0), finger);
            Engine.Turn();
            foreach (var finger in fingers)
                Pointer.Release(new(finger * 50, 0), finger);
            Engine.Turn();
        }
    }

    [Fact]
    public void TheViewerTurnsAboutTheAxesOfTheScreenAndZoomsWithinItsLimits()
    {
        var viewer = _screen.AddChild<ModelViewer3D>();
        viewer.HorizontalAxis = false;
        Drag(new(200, 90));
        // Ninety units upwards make a quarter turn, which points the forward axis straight down;
        // the 200 units sideways must not disturb that.
        Near(-1, Vector3.Transform(Vector3.UnitZ, viewer.Target.Rotation).Y);
        viewer.Scale = 3;
        Engine.TurnSeconds(0.2f);
        // The requested 3 is held at the limit of 2, reached within 0.2 seconds.
        Assert.Equal(new(2), viewer.Target.Scale);

        viewer.Reset();
        // Once disabled, the viewer must ignore the drag and stay as Reset left it.
        viewer.SetEnable(false);
        Drag(new(0, 90));
        Engine.TurnSeconds(0.2f);
        Assert.Equal((Quaternion.Identity, Vector3.One), (viewer.Target.Rotation, viewer.Target.Scale));

        void Drag(Vector2 by)
        {
            foreach (var step in (Action[])[() => Pointer.Press(default), () => Pointer.MoveTo(by), () => Pointer.Release(by)])
            {
                step();
                Engine.Turn();
            }
        }
    }
}

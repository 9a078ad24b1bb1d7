namespace Velto.Tests;

public class EnhanceShowTests : EngineTest
{
    /// <summary>What was used up stands evenly around the weapon, and follows as a timeline draws the circle in.</summary>
    [Fact]
    public void MaterialsStandEvenlyOnTheCircle()
    {
        var assets = new SceneObject("Show").Add<EnhanceAssets>();
        for (var i = 0; i < 3; i++)
            assets.materialWeaponList.Add(new($"weapon {i}", assets.Object));
        var ring = new SceneObject("Ring").Add<EnhanceMaterialWeaponController>();
        ring.Setup(new() { data = new(), assets = assets });

        Engine.Turn();
        Assert.Equal([(0.7f, 0), (-0.35f, 0.606f), (-0.35f, -0.606f)], Places());

        ring._raddius = 0.1f;
        ring._scale = 0.5f;
        Engine.Turn();
        Assert.Equal([(0.05f, 0), (-0.025f, 0.043f), (-0.025f, -0.043f)], Places());

        (float, float)[] Places() =>
            [.. assets.materialWeaponList.Select(static weapon => (Round(weapon.WorldPosition.X), Round(weapon.WorldPosition.Z)))];

        static float Round(float value) => MathF.Round(value, 3);
    }

    /// <summary>When something is missing there is no show, and the word for the result stands over the screen.</summary>
    [Fact]
    public void AShowThatHasNotBegunHidesNothing()
    {
        var show = Template.For<EnhanceControler>().Create();
        Engine.Turn();
        Assert.Equal(0, show.Object.Find("_veil")!.Get<Image>()!.Color.A);
        Assert.Equal(0, show.Object.Find("_flash")!.Get<Image>()!.Color.A);
    }
}

namespace Velto.Tests;

public class CharacterFactoryTests : DeliveredTest
{
    /// <summary>
    /// Delivered in each test, so that only the parts left out on purpose are missing.
    /// </summary>
    static readonly string[] Always = ["CharacterShadow", "Character/Property/human_property", "Character/Property/enem001_property"];

    readonly SceneObject _screen;

    // What is replaced is told as an error each time.
    protected override bool IsExpected(string error) =>
        base.IsExpected(error) || error.StartsWith("【FALLBACK】") || error.StartsWith("【AB】AnimationClip");

    /// <summary>
    /// Made here and not at the field, because field initialisers run before the base constructor.
    /// </summary>
    public CharacterFactoryTests() => _screen = new("Screen");

    BaseCharaController? Person(bool withFallback) =>
        Answer<BaseCharaController?>(done =>
            CharacterFactory.Instance.CreateHumanoidChara<BaseCharaController>(
                CoreCharaCreateInfo.CreateHumanoidInfo(
                    "chara_human_777_L00_M00",
                    "human",
                    Rarity.R,
                    0,
                    "prop_axe_777",
                    WeaponCategory.AXE,
                    [CommonAnimType.JUMP],
                    IdleType.IDLE
                ),
                _screen,
                (made, _) => done(made),
                withFallback
            )
        );

    [Fact]
    public void APersonWithoutModelWeaponAndMotionIsBuiltOfStandIns()
    {
        Deliver([.. Always, "chara/chara_human_999_L99_M99", "axe/prop_axe_fallback", "mot_human_sword_clips"]);
        Assert.Null(Person(withFallback: false));
        var person = Person(withFallback: true)!;
        Assert.Equal(
            ("chara_human_999_L99_M99", "prop_axe_fallback"),
            (person.CharaRoot!.Fbx.Object.Name, person.Weapon.GetCharacterWeaponData(EquipWeaponType.MAIN)!.WeaponRight.Name)
        );

        // The axe fighter has been given the sword motions, and after the wish to jump it is their
        // idle loop that plays.
        person.CharaAnim.PlayCharaAnimation(CommonAnimType.JUMP, 0);
        Assert.Equal("mot_human_sword_idle_loop", Assert.Single(person.CharaAnim.GetAnimator().Line).Name);
    }

    [Fact]
    public void WhenEvenTheStandInsAreMissingTheCallerHearsOfIt()
    {
        Deliver(Always);
        Assert.Null(Person(withFallback: true));
        Assert.StartsWith("【AB】WeaponClips is Null.", TakeError());
    }

    [Fact]
    public void ABeastWithoutItsMotionsIsReplacedWhole()
    {
        // The wanted model and its property are there, and only the motions of enem002 are
        // missing. That is enough to replace the whole model, while SkeletonType keeps the wanted
        // "enem002".
        Deliver([
            .. Always,
            "property/enem002_property",
            "chara/chara_enem002_001_M01",
            "chara/chara_enem999_999_M99",
            "mot_enem001_clips",
        ]);
        var beast = Answer<BaseCharaController?>(done =>
            CharacterFactory.Instance.CreateBeastChara<BaseCharaController>(
                CoreCharaCreateInfo.CreateBeastCreateInfo("chara_enem002_001_M01", "enem002"),
                _screen,
                (made, _) => done(made)
            )
        )!;
        Assert.Equal(("chara_enem999_999_M99", "enem002"), (beast.CharaRoot!.Fbx.Object.Name, beast.SkeletonType));
        Assert.Equal("【CHARA】BeastEnemy AnimationClips  is null. All Fallback : chara_enem002_001_M01", TakeError());
    }
}

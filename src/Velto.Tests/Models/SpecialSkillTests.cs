/*
 * Plays special skills from loading to their end: camera, auras, blows, sound and the callbacks
 * that report them. Tests either load a delivered staging through CharaEffectLoader or put a small
 * handmade one straight into the pool with Register, then pass a Performance to the manager and
 * turn the engine. The blows and the end are written with their times into _course, so one
 * comparison covers order, timing and effect names. The later tests remove more and more of the
 * material, and the blow and the end must still be reported.
 */
using System.Numerics;
using Velto.Content;

namespace Velto.Tests;

public class SpecialSkillTests : DeliveredTest
{
    const string Glove = "spsg_human_glove_sp_attack_sr";

    readonly SpecialSkillManager _manager;
    readonly SceneObject _character;
    readonly List<string> _course = [];
    /// <summary>
    /// Skeleton, weapon and rarity lead to the name held in Glove. SR matters here: an SSR
    /// character would be looked up by its own id.
    /// </summary>
    readonly CharaCreateInfo _info = new()
    {
        charaMasterId = "character-hepsa",
        skeletonType = "human",
        rarity = Rarity.SR,
        attribute = Attribute.FIRE,
        AttackWeaponCategory = WeaponCategory.GLOVE,
        AttackWeaponAssetId = "prop_glove_001",
        specialSkill = new SkillData
        {
            SkillType = SkillType.SPECIAL,
            Attribute = Attribute.SELF,
            SkillEffects = [new SkillEffectData { Effect = SkillEffectType.DAMAGE }],
        },
    };

    SpecialSkillSetting? _setting; // the pool holds it only weakly

    public SpecialSkillTests()
    {
        _manager = Place<SpecialSkillManager>();
        _character = new("Character") { Position = new(3, 0, 5) };
        // The named bones stand in the character as plain children, giving effects the waist and
        // both weapon hands to hang on.
        foreach (var bone in (string[])["Skl_Waist", "Skl_R_Weapon", "Skl_L_Weapon"])
            _ = new SceneObject(bone, _character);
    }

    /// <summary>
    /// Stopped effects that are still fading do not count, so this is empty as soon as everything
    /// has been told to stop.
    /// </summary>
    IEnumerable<string> Playing =>
        _character
            .AllBelow<EffectBase>()
            .Where(static effect => effect is { IsPlaying: true, IsStopped: false })
            .Select(static effect => effect.Id)
            .Order();
    /// <summary>
    /// Null means that nobody is filming; a second camera below the manager would throw, so
    /// leftovers are noticed.
    /// </summary>
    Camera? Filming => _manager.Object.AllBelow<Camera>().SingleOrDefault();

    static IEnumerable<string> FireEffects =>
        Catalogue.All.Keys.Where(static path =>
            path.StartsWith("ef/ef_sp_") && (path.EndsWith("_10") || path.Contains("_sp_sp"))
            || path.StartsWith("ef/ef_pr_aura_glove_")
            || path.StartsWith("ef/ef_un_hit_")
        );

    /// <summary>Whether it was told of an error.</summary>
    bool Load()
    {
        // Completion comes after a failure too, so waiting for isDone ends in both cases, and
        // failed tells them apart.
        var isDone = false;
        var failed = false;
        CharaEffectLoader.Instance.LoadSpecialSkillSetting(_info, new(), () => isDone = true, () => failed = true, isReload: true);
        Until(() => isDone && !EffectLoader.Instance.IsLoading());
        return failed;
    }

    SpecialSkillEffectData Performance(bool isSelf = true)
    {
        // Times count from here, not from Execute, so a performance should be made right before it
        // is used.
        var start = Clock.Now;
        return new(_character, _info, Glove, isShowableEffect: true)
        {
            isSelf = isSelf,
            onHitEffect = (index, effect) => _course.Add($"{Clock.Now - start:0.0} {index} {effect}"),
            onComplete = () => _course.Add($"{Clock.Now - start:0.0} end"),
        };
    }

    /// <summary>
    /// Without arguments the staging has no blows at all. A blow later than one second takes the
    /// attribute's colour: at 1.5 it becomes ef_un_hit_10 for fire, at 0.5 it stays ef_un_hit_00.
    /// </summary>
    void Register(params float[] hits) =>
        EffectPoolManager.Instance.RegisterSpecialSkillSetting(
            Glove,
            _setting = new()
            {
                camDuration = 2,
                duration = 3,
                camAnimClip = new() { Length = 2 },
                hitEffectList =
                [
                    .. hits.Select(static delay => new MotionHitEffectData
                    {
                        assetId = "ef_un_hit",
                        isApplyAttributeColor = delay > 1,
                        delay = delay,
                    }),
                ],
            },
            isReplace: true
        );

    /// <summary>
    /// Both rows must end in fire: SELF takes the character's own attribute, and otherwise the
    /// skill's attribute overrides it, here fire over wind.
    /// </summary>
    [Theory]
    [InlineData(Attribute.FIRE, Attribute.SELF)]
    [InlineData(Attribute.WIND, Attribute.FIRE)]
    public void AStagingAsItIsMadeFilmsShinesStrikesAndLeavesNothingBehind(Attribute own, Attribute skill)
    {
        _info.attribute = own;
        _info.specialSkill = new SkillData(_info.specialSkill) { Attribute = skill };
        Deliver([$"spsg/{Glove}", .. FireEffects]);
        Assert.False(Load());
        var data = Performance();
        _manager.Execute(data);
        Engine.TurnSeconds(0.3f);
        // The first shot is of the face.
        var face = Filming!.ToCanvas(_character.ToWorld(new(0, 1.2f, 0)));
        Assert.True(face.Z is > 0.5f and < 2.5f && MathF.Abs(face.X) < 540 && MathF.Abs(face.Y) < 960, $"{face}");
        Engine.TurnSeconds(data.setting!.startPlayerAura);
        // Only these three are required; other effects may be playing at the same time.
        Assert.Superset(new HashSet<string> { "ef_sp_gather_10", "ef_sp_spattack_15", "ef_sp_spspace_00" }, Playing.ToHashSet());
        Assert.Equal(2, Playing.Count(static id => id.StartsWith("ef_pr_aura_glove_")));

        // The aura's start has already been waited for and is subtracted, which leads to 0.3
        // seconds after the last blow. That blow has to be the last one in the list.
        Engine.TurnSeconds(data.setting.hitEffectList[^1].delay - data.setting.startPlayerAura);
        // The spot 8 units in front of the character is measured now, because the camera is gone
        // once the staging has ended.
        var enemy = Filming.ToCanvas(_character.ToWorld(new(0, 1, 8)));
        Engine.TurnSeconds(data.setting.duration);
        Assert.True(enemy.Z > 8 && MathF.Abs(enemy.X) < 400 && MathF.Abs(enemy.Y) < 600, $"{enemy}");
        Assert.Equal(
            [.. data.setting.hitEffectList.Select(static hit => hit.assetId == "ef_un_hit" ? "ef_un_hit_12" : "ef_sp_burst_10"), "end"],
            _course.Select(static line => line.Split(' ')[^1])
        );
        Assert.Empty(Playing);
        Assert.Null(Filming);
    }

    /// <summary>
    /// Without blows one is still reported, with an empty effect name, at 2 seconds, when the
    /// camera's time is up. The end follows at 3, the staging's duration.
    /// </summary>
    [Theory]
    [InlineData("2.0 0 |3.0 end", true)]
    [InlineData("0.0 0 ef_un_hit_00|1.5 1 ef_un_hit_10|3.0 end", true, 0f, 1.5f)]
    [InlineData("0.5 0 ef_un_hit_00|3.0 end", false, 0.5f)]
    public void BlowsAndTheEndComeOnTimeAlsoWhileTheManagerIsOff(string course, bool isOn, params float[] hits)
    {
        Deliver();
        Register(hits);
        // Switched off before the start, the manager must still report on time.
        _manager.Object.Active = isOn;
        _manager.Execute(Performance());
        Engine.TurnSeconds(5);
        Assert.Equal(course, string.Join('|', _course));
    }

    [Fact]
    public void OthersAreNotFilmedAndTheirEndDoesNotCutThePlayersFilm()
    {
        Deliver();
        Register();
        _manager.Execute(Performance(isSelf: false));
        Engine.TurnSeconds(1.5f);
        Assert.Null(Filming);
        _manager.Execute(Performance());
        // The other's staging ends 3 seconds after its start, which is now 3.3 seconds ago, while
        // the player's own film of 2 seconds has run for 1.8.
        Engine.TurnSeconds(1.8f);
        Assert.NotNull(Filming);
    }

    [Fact]
    public void WithoutVoicesASkillStillSoundsLikeWhatItDoes()
    {
        Deliver();
        Register();
        const string Blast = SEAudioDefine.INGAME_SHOCK_WAVE_00;
        // The sound is added after registering, so the staging in the pool has to be this very
        // object.
        _setting!.motionSeDataList = [new() { seId = Blast }];
        // The clip lasts a second, long enough to be still playing after two turns.
        VeltoAudioManager.Instance.Object.Get<Marlo.AudioManager>()!.AddAudioClip(new() { Name = Blast, Length = 1 }, 0);
        var data = Performance();
        data.isDisableVoice = true;
        _manager.Execute(data);
        Engine.Turn(2);
        Assert.True(VeltoAudioManager.Instance.IsPlayingSE(Blast));
    }

    /// <summary>
    /// A delivered but empty staging is treated like a missing one: Load reports failure both
    /// times, and only the empty one also leaves an error with its name. The packaged staging is
    /// made for a sword, yet it serves the glove.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ThePackagedStagingStandsInForOneThatIsMissingOrEmpty(bool isThere)
    {
        if (isThere)
            Put($"spsg/{Glove}", new BundleWriter().Data(Glove, new SpecialSkillSetting()).ToArray());
        Deliver(["SpecialSkill/spsg_human_sword_sp_attack_r", .. FireEffects]);
        Assert.True(Load());
        if (isThere)
            Assert.Contains($"SpsgName = {Glove}", TakeError());
        _manager.Execute(Performance());
        Engine.TurnSeconds(0.3f);
        Assert.NotNull(Filming);
        Assert.Contains("ef_sp_gather_10", Playing);
    }

    [Fact]
    public void AStandInFilmsTheRarestFromItsOwnHeight()
    {
        Deliver();
        Register();
        _info.rarity = Rarity.SSR;
        _manager.Execute(Performance());
        // Checked before any turn: the camera stands where the character does, one unit higher.
        Assert.Equal(new(3, 1, 5), Filming!.Object.WorldPosition);
    }

    [Fact]
    public void WithoutAnyStagingTheBlowIsStillReported()
    {
        Deliver();
        Assert.True(Load());
        Assert.Contains("Nothing is packaged", TakeError());
        Assert.Contains("【FALLBACK】", TakeError());
        _manager.Execute(Performance());
        Assert.Equal(["0.0 0 ", "0.0 end"], _course);
    }

    [Fact]
    public void TheCameraKeepsItsEyeOnTheWaistAsItsClipSays()
    {
        var camera = Place<WorldSpecialCamera>();
        camera.Execute();
        camera.AttachSklWaist(new("Waist") { Position = new(4, -4, 0) });
        camera
            .GetAnimator()
            .Play(
                0,
                new Motion
                {
                    Length = 3,
                    Marks =
                    [
                        (0.5f, "RotateX 90"),
                        (0.5f, "DisablePitchChase"),
                        (1, "ShakeCamera 3"),
                        (1.1f, "ShakeCamera 2"),
                        (1.2f, "ShakeCamera 4"),
                    ],
                }
            );
        var eye = camera.ActiveCamera.Object;
        Engine.TurnSeconds(0.2f);
        // Seen from the origin, the waist at (4, -4, 0) lies in the direction (1, -1, 0).
        Near(0, Vector3.Distance(Vector3.Normalize(new(1, -1, 0)), eye.ToWorld(Vector3.UnitZ)));
        // This reaches 1.15 seconds, after the second shake mark and before the third, so the eye
        // must be off its place.
        Engine.TurnSeconds(0.95f);
        Assert.NotEqual(default, eye.WorldPosition);
        Engine.TurnSeconds(1);
        // The quarter turn about X, set at 0.5 seconds along with the end of the pitch chase,
        // leaves the eye looking straight down.
        Near(0, Vector3.Distance(-Vector3.UnitY, eye.ToWorld(Vector3.UnitZ)));
    }
}

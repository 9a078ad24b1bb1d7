/*
 * Drives effects through their whole life: EffectLoader fetches templates into EffectPoolManager,
 * EffectViewManager plays instances of them under a parent, and finished instances become idle and
 * can be handed out again. The constructor builds small effect bundles in memory and delivers
 * them, so the timings in the tests follow from the half-second emitters defined here. Callbacks
 * write into one shared list, and most checks compare that list as a whole, which pins the order
 * and the number of the calls together. Time passes only when a test turns the engine.
 */
using System.Numerics;
using System.Text.Json.Nodes;

namespace Velto.Tests;

public class EffectTests : DeliveredTest
{
    /// <summary>
    /// Load empties this list, so a test that starts with Load sees only what its own effects
    /// report.
    /// </summary>
    readonly List<string> _heard = [];
    readonly SceneObject _parent;

    public EffectTests()
    {
        _parent = new("Parent");
        foreach (var id in (string[])["ef_a", "ef_b", "ef_c"])
            Put($"ef/{id}", Made(id));
        Put("ef/ef_loop", Made("ef_loop", loops: true));
        Put("ef/ef_many", Many("ef_many"));
        // The leader loops so that it is still running when a test stops it; ef_a is due 0.2
        // seconds after its start and ef_b at its stop.
        Put(
            "ef/ef_lead",
            Made(
                "ef_lead",
                driver: """{ "_playSubEmitters": [{ "id": "ef_a", "delay": 0.2 }], "_stopSubEmitters": [{ "id": "ef_b" }] }""",
                loops: true
            )
        );
        // A template without any component, so it arrives but holds no EffectBase to play.
        Put("ef/ef_bare", new BundleWriter().Template("ef_bare", TemplateFile.Write(new("ef_bare"))).ToArray());
        Put("ef/ef_un_loud", Made("ef_un_loud", driver: """{ "_hasSE": true }"""));
        Put("Effects/UI/Templates/ef_ui_tap_00", Made("ef_ui_tap_00"));
        Deliver();
    }

    static EffectPoolManager Pool => EffectPoolManager.Instance;

    /// <summary>
    /// Two errors are provoked on purpose: loading the template without an EffectBase, and asking
    /// for an effect that is not there. Other messages are left to the base class to judge.
    /// </summary>
    protected override bool IsExpected(string error) =>
        base.IsExpected(error)
        || error.Contains("EffectBaseの取得ができませんでした.ef/ef_bare.dat")
        || error.Contains("指定するエフェクトがありません");

    // It lasts half a second.
    static byte[] Made(string id, bool loops = false, string driver = "{}") =>
        new BundleWriter()
            .Template(
                id,
                TemplateFile.Write(
                    new(id)
                    {
                        Components =
                        {
                            (
                                nameof(Effect),
                                new()
                                {
                                    ["Keep"] = true,
                                    ["Loop"] = loops,
                                    ["Size"] = 2,
                                    ["Emitters"] = JsonNode.Parse("""[{ "Life": 0.5 }]"""),
                                }
                            ),
                            (nameof(MiddlewareEffectBase), JsonNode.Parse(driver)!.AsObject()),
                        },
                    }
                )
            )
            .ToArray();

    // A short one, and a loop below it.
    static byte[] Many(string id)
    {
        JsonObject Part(bool loops) =>
            new()
            {
                ["Loop"] = loops,
                ["Size"] = 2,
                ["Emitters"] = JsonNode.Parse("""[{ "Life": 0.5 }]"""),
            };
        return new BundleWriter()
            .Template(
                id,
                TemplateFile.Write(
                    new(id)
                    {
                        Scale = new(3),
                        Components = { (nameof(Effect), Part(false)), (nameof(ParticleEffectBase), []) },
                        Children = { new("loop") { Components = { (nameof(Effect), Part(true)) } } },
                    }
                )
            )
            .ToArray();
    }

    /// <summary>
    /// The number reported is counted when the callback runs, so it shows what the pool holds at
    /// that moment. An id given twice counts twice.
    /// </summary>
    void Ask(string name, params string[] ids) =>
        EffectLoader.Instance.Load(
            new()
            {
                effectAssetNames = ids,
                onComplete = () => _heard.Add($"{name} has {ids.Count(Pool.ExistEffectTemplateAsset)}"),
                onError = () => _heard.Add($"{name} failed"),
            }
        );

    void Load(params string[] ids)
    {
        Ask("", ids);
        Until(static () => !EffectLoader.Instance.IsLoading());
        _heard.Clear();
    }

    /// <summary>
    /// The null-forgiving operator means the id must have been loaded before. The complete callback
    /// is set only after the effect has started, and again at each play, also on a reused instance.
    /// </summary>
    EffectBase Play(string id, float duration = -1)
    {
        var effect = EffectViewManager.Instance.PlayEffect(new(_parent) { id = id, duration = duration })!;
        effect.complete = () => _heard.Add($"{id} ended");
        return effect;
    }

    /// <summary>
    /// The empty request is made last but answered first, because it fails without waiting its
    /// turn. The others keep their order although they share effects; the third reports 3 because
    /// ef_c is listed twice.
    /// </summary>
    [Fact]
    public void RequestsAreAnsweredInOrderEachWithAllOfItsEffects()
    {
        Ask("first", "ef_a");
        Ask("second", "ef_a", "ef_b");
        Ask("third", "ef_b", "ef_c", "ef_c");
        Ask("fourth", "ef_a");
        Ask("empty");
        Until(() => _heard.Count == 5);
        Assert.Equal(["empty failed", "first has 1", "second has 2", "third has 3", "fourth has 1"], _heard);
    }

    [Theory, InlineData("ef_nowhere"), InlineData("ef_bare")]
    public void OneBadEffectFailsItsGroupAndNoOther(string bad)
    {
        Ask("first", "ef_a", bad);
        Ask("second", "ef_b", "ef_un_loud");
        Until(() => _heard.Count == 2);
        Assert.Equal(["first failed", "second has 2"], _heard);
        // The good half of the failed group is not playable either, although ef_a itself was
        // delivered intact.
        Assert.Null(EffectViewManager.Instance.PlayEffect(new(_parent) { id = "ef_a" }));
        // With _hasSE set, the sound id is derived from the effect id by exchanging the leading ef
        // for se.
        Assert.Equal("se_un_loud", Assert.Single(Pool.LoadEffect("ef_un_loud", isPooled: true)!.SEDataList!).seId);
    }

    /// <summary>
    /// The running request is still answered, but with nothing in the pool, while the waiting one
    /// is dropped without a call. Requests made right after the cancel must go through as usual,
    /// hence three answers to four requests.
    /// </summary>
    [Fact]
    public void ACancelledLoadKeepsNothingAndDoesNotDisturbTheNextScene()
    {
        Ask("running", "ef_a");
        Ask("waiting", "ef_b");
        EffectLoader.Instance.CancelLoading();
        Ask("next", "ef_c", "ef_loop");
        Ask("behind it", "ef_c");
        Until(() => _heard.Count == 3);
        Assert.Equal(["running has 0", "next has 2", "behind it has 1"], _heard);
    }

    [Fact]
    public void AnInstanceIsUsedAgainOnlyWhenItIsIdleAndThenAsNew()
    {
        Load("ef_a");
        var first = Play("ef_a");
        var paused = Play("ef_a");
        paused.Pause();
        first.Scale(3);
        first.SetColor(Color.Black);
        // Following without Y takes 5 for X and Z and leaves Y at 0. It shows at once, before the
        // engine turns, as does the size: 2 times 3 is 6.
        first.Object.GetOrAdd<EffectFollowTarget>().Setup(new("Bone") { Position = new(5, 5, 5) }, default, isWithoutY: true);
        Assert.Equal((new Vector3(5, 0, 5), 6), (first.Object.Position, first.Object.Get<Effect>()!.Size));
        // One second is twice the effect's length, yet only one end is heard, because the paused
        // instance stands still.
        Engine.TurnSeconds(1);
        Assert.Equal(["ef_a ended"], _heard);

        Assert.Same(first, Play("ef_a"));
        Assert.NotSame(paused, Play("ef_a"));
        // The turn gives a follower left over from the earlier run the chance to move the object;
        // position, size and tint must all be back at their defaults.
        Engine.Turn();
        Assert.Equal(
            (default, 2, Color.White),
            (first.Object.Position, first.Object.Get<Effect>()!.Size, first.Object.Get<Effect>()!.Tint)
        );
    }

    [Fact]
    public void TheTwelfthInstanceIsTheOnlyOneThatStays()
    {
        Load("ef_a");
        // ToArray starts all twelve before any time passes, so none of them can be a reused one.
        var all = Enumerable.Range(0, 12).Select(_ => Play("ef_a")).ToArray();
        Engine.TurnSeconds(1);
        Assert.Equal(12, _heard.Count);
        Assert.Same(all[^1], Assert.Single(all, static effect => !effect.IsDestroyed));

        // An instance destroyed from outside must not be handed out again, so the next play has to
        // yield a living one.
        _parent.DestroyChildren();
        Engine.Turn();
        Assert.False(Play("ef_a").IsDestroyed);
        Pool.DeleteAllCache();
        Assert.Null(Pool.LoadEffect("ef_a", isPooled: true));
    }

    // csharpier-ignore
    [Theory, InlineData("ef_a", "stop"), InlineData("ef_loop", "stop"), InlineData("ef_loop", "pause and stop"), InlineData("ef_loop", "time"), InlineData("ef_loop", "unloop"), InlineData("ef_a", "hide"), InlineData("ef_a", "pause and hide"), InlineData("ef_loop", "hide and stop"), InlineData("ef_many", "stop"), InlineData("ef_many", "pause and stop"), InlineData("ef_many", "unloop"), InlineData("ef_many", "hide and stop")]
    public void EveryRunEndsExactlyOnce(string id, string how)
    {
        Load(id);
        var effect = Play(id, how == "time" ? 0.7f : -1);
        // ef_a is caught in the middle of its 0.5 seconds. The others have passed their first lap
        // at 0.6, which proves that they loop, and the run limited to 0.7 is not over yet.
        Engine.TurnSeconds(id == "ef_a" ? 0.2f : 0.6f);
        // A five-second fade cannot finish in the time left, so its callback has to be called by
        // the end of the run, and before the end is reported.
        effect.DoFadeOut(5, () => _heard.Add("faded"));
        if (how.Contains("pause"))
            effect.Pause();
        if (how.Contains("hide"))
            _parent.Active = false;
        if (how == "unloop")
            effect.Loop(false);
        // Stopping twice must not report the end twice.
        for (var i = 0; i < 2 && how.Contains("stop"); i++)
            effect.Stop();
        Engine.TurnSeconds(1);
        Assert.Equal(["faded", $"{id} ended"], _heard);
        Assert.True(effect.IsIdle);
    }

    /// <summary>
    /// The template's own scale is 3, so a factor of 2 gives 6, and Scale(1) returns to 3 rather
    /// than to 1. Neither the duration of 0.1 nor the black colour touches the parts: after 0.3
    /// seconds both are alive and white.
    /// </summary>
    [Fact]
    public void SeveralEffectsInOnePlayAndGrowTogetherButKeepTheirLengthAndColour()
    {
        Load("ef_many");
        for (var run = 0; run < 2; run++)
        {
            var effect = EffectViewManager.Instance.PlayEffect(
                new(_parent)
                {
                    id = "ef_many",
                    duration = 0.1f,
                    scaleFactor = 2,
                }
            )!;
            Engine.TurnSeconds(0.3f);
            effect.SetColor(Color.Black);
            Assert.Equal((true, new Vector3(6)), (effect.HasLoop, effect.Object.Scale));
            effect.Scale(1);
            Assert.Equal(new(3), effect.Object.Scale);
            Assert.All(effect.Object.AllBelow<Effect>(), static part => Assert.Equal((true, Color.White), (part.IsAlive, part.Tint)));
            effect.Stop();
            Engine.TurnSeconds(1);
        }
        // Inactive objects are counted too, so a single one proves that the second run reused the
        // first run's instance.
        Assert.Single(Engine.Root.AllBelow<ParticleEffectBase>(inactive: true));
    }

    [Fact]
    public void SubEffectsComeBeforeAndAfter()
    {
        Load("ef_lead", "ef_a", "ef_b");
        var lead = Play("ef_lead");
        // Nothing is alive directly after the call; the leader itself needs the engine to turn
        // first.
        Assert.Empty(Seen());
        Engine.TurnSeconds(0.3f);
        Assert.Equal(["ef_lead", "ef_a"], Seen());
        // Two more seconds let ef_a run out, so that only the leader and ef_b are left after the
        // stop.
        Engine.TurnSeconds(2);
        lead.Stop();
        Assert.Equal(["ef_lead", "ef_b"], Seen());

        IEnumerable<string> Seen() =>
            _parent.AllBelow<Effect>().Where(static effect => effect.IsAlive).Select(static effect => effect.Object.Name);
    }

    /// <summary>
    /// The same two touches are made with the switch off and then on. Exactly one effect may
    /// result, at the place of the first finger; the second finger, with id 1, gets none.
    /// </summary>
    [Fact]
    public void ATouchShowsThePackagedTapEffectOnlyWhileThatIsSwitchedOn()
    {
        var layer = Place<TappedEffect>().Object;
        foreach (var isOn in (bool[])[false, true])
        {
            EffectViewManager.Instance.IsEnableTapEffect = isOn;
            Pointer.Press(new(100, -200));
            Pointer.Press(new(300, 300), id: 1);
            Pointer.Release(new(100, -200));
            Pointer.Release(new(300, 300), id: 1);
            Engine.Turn();
        }
        Assert.Equal(new(100, -200, 0), Assert.Single(layer.AllBelow<EffectBase>()).Object.WorldPosition);
    }
}

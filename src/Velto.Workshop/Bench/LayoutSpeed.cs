namespace Velto.Workshop;

/// <summary>Screens and rows are built anew each time they open, so building must cost next to nothing.</summary>
sealed class LayoutSpeed : Benchmark
{
    const int Times = 200;

    public override IEnumerable<Figure> Measure()
    {
        using var engine = new Engine();
        ScreenStage.Prepare();
        var best = Milliseconds(() => Build<FooterView>(engine), () => Build<MainButton>(engine), () => Build<CharaThumb>(engine));
        yield return new("build a footer, ms", best[0] / Times, 0.5);
        yield return new("build a button, ms", best[1] / Times, 0.1);
        yield return new("build a thumbnail, ms", best[2] / Times, 0.2);
    }

    static void Build<T>(Engine engine)
        where T : Component
    {
        var parent = new SceneObject("parent");
        for (var i = 0; i < Times; i++)
            parent.AddChild<T>();
        parent.Destroy();
        engine.Turn();
    }
}

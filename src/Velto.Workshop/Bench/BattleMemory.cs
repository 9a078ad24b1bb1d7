namespace Velto.Workshop;

/// <summary>A battle leaves nothing behind. Needs the made world.</summary>
sealed class BattleMemory : Benchmark
{
    const double Megabyte = 1 << 20;

    public override IEnumerable<Figure> Measure()
    {
        using var engine = BattleOnScreen.Open(Screen.Size / 20);
        using var battle = new BattleOnScreen(engine);
        var frames = 0;
        // Pictures take their memory when they are first drawn.
        battle.Player.FrameTurned = () =>
        {
            if (frames++ % 10 == 0)
                engine.Draw();
        };
        var early = After(2);
        yield return new("battle scene: heap and pictures after two battles, MB", early, 400);
        yield return new("battle scene: after twenty battles, % of that", 100 * After(18) / early, 110);

        double After(int battles)
        {
            for (var i = 0; i < battles; i++)
            {
                battle.Begin("quest-main-1-2", "auto", "level", "10");
                battle.WaitForLoading();
                battle.Player.Await(() => battle.IsDecided, "see the battle end");
                battle.Leave();
            }
            return (GC.GetTotalMemory(forceFullCollection: true) + Engine.PictureBytes) / Megabyte;
        }
    }
}

using System.Diagnostics;
using SDL;

namespace Velto.Workshop;

/// <summary>The real battle in a small window, with every pixel painted. Needs the made world.</summary>
sealed class BattlePaintSpeed : Benchmark
{
    const int Frames = 600;

    public override IEnumerable<Figure> Measure()
    {
        // The other figures are measured with a driver that paints nothing.
        SDL3.SDL_unsetenv_unsafe("GALLIUM_NOOP");
        using var engine = BattleOnScreen.Open(new(405, 720));
        using var battle = new BattleOnScreen(engine);
        battle.Begin(BattleSceneSpeed.Battle);
        battle.WaitForLoading();
        var wave = battle.Controller.VMHelper.WaveVM;
        battle.Player.Await(
            () => wave.BattleState == BattleState.WAVE_BATTLE && battle.Controller.BattleWork.IsLastWave(),
            "meet the boss"
        );
        engine.Draw();

        var watch = Stopwatch.StartNew();
        for (var i = 0; i < Frames; i++)
        {
            engine.Turn();
            engine.Draw();
            engine.Display!.Gl.Finish();
        }
        yield return new("battle scene: frames a second, painted at 405x720", Frames / watch.Elapsed.TotalSeconds, 30, AtLeast: true);
    }
}

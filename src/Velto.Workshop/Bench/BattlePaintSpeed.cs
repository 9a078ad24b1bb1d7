using System.Diagnostics;
using SDL;

namespace Velto.Workshop;

/// <summary>The real battle against its boss, with every pixel painted. Needs the made world.</summary>
sealed class BattlePaintSpeed : Benchmark
{
    const int Frames = 600,
        Turns = 10,
        FramesOfATurn = 30;

    public override IEnumerable<Figure> Measure()
    {
        // The other figures are measured with a driver that paints nothing.
        SDL3.SDL_unsetenv_unsafe("GALLIUM_NOOP");
        var small = AtTheBoss(new(405, 720), static engine => SecondsOf(engine, Frames));
        yield return new("battle scene: frames a second, painted at 405x720", Frames / small, 30, AtLeast: true);
        // Whoever needs fewer pixels has many of them.
        var part = AtTheBoss(Screen.Size, PartOfCoarse);
        yield return new("battle scene: time of a frame in the low resolution, as a part of the usual one", part, 0.9);
    }

    static double AtTheBoss(Vector2 window, Func<Engine, double> measure)
    {
        using var engine = BattleOnScreen.Open(window);
        using var battle = new BattleOnScreen(engine);
        battle.Begin(BattleSceneSpeed.Battle);
        battle.WaitForLoading();
        var wave = battle.Controller.VMHelper.WaveVM;
        battle.Player.Await(
            () => wave.BattleState == BattleState.WAVE_BATTLE && battle.Controller.BattleWork.IsLastWave(),
            "meet the boss"
        );
        return measure(engine);
    }

    // By turns, so that whatever else the machine does slows both.
    static double PartOfCoarse(Engine engine)
    {
        var fine = 0.0;
        var coarse = 0.0;
        for (var i = 0; i < Turns; i++)
        {
            engine.Display!.Detail = 1;
            fine += SecondsOf(engine, FramesOfATurn);
            engine.Display.Detail = VeltoQualitySettingManager.LOW_SCALE;
            coarse += SecondsOf(engine, FramesOfATurn);
        }
        return coarse / fine;
    }

    static double SecondsOf(Engine engine, int frames)
    {
        engine.Draw(); // on a surface of its size
        var watch = Stopwatch.StartNew();
        for (var i = 0; i < frames; i++)
        {
            engine.Turn();
            engine.Draw();
            engine.Display!.Gl.Finish();
        }
        return watch.Elapsed.TotalSeconds;
    }
}

using R3;

namespace Velto.Tools;

/// <summary>The clock of the automatic modes. It goes on while its owner is hidden, and ends with it.</summary>
static class CheckTimer
{
    public static void Once(Component owner, float delay, Action action)
    {
        Start(owner, Ring());

        async Routine Ring()
        {
            await Wait.Seconds(delay);
            action();
        }
    }

    /// <param name="first">Seconds until the first call.</param>
    public static void Every(Component owner, float first, float period, Action action)
    {
        Start(owner, Tick());

        async Routine Tick()
        {
            await Wait.Seconds(first);
            while (true)
            {
                action();
                await Wait.Seconds(period);
            }
        }
    }

    static void Start(Component owner, Routine routine)
    {
        var running = ServiceContainer.Instance.Run(routine);
        Disposable.Create(running.Stop).EndWith(owner);
    }
}

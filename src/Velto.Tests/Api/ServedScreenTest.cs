/*
 * Gives each test a server of its own and a session with its screens open, so that no test sees
 * another's player.
 */
using Velto.Server;

namespace Velto.Tests;

/// <summary>Base of tests of screens that ask the real services.</summary>
public abstract class ServedScreenTest : IDisposable
{
    private protected GameServer Server { get; } = SteadyServer.Start(new() { Seed = 3 });

    protected ServedScreenTest() => Session = new GameSession(Server).OpenScreens();

    private protected GameSession Session { get; }

    protected static T First<T>()
        where T : ViewModel => Engine.Current.Kernel.Container.Manager<T>().First!;

    public void Dispose()
    {
        // The client goes before the server it talks to.
        Session.Dispose();
        Server.Dispose();
        GC.SuppressFinalize(this);
    }
}

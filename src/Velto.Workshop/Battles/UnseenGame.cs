using Velto.Server;

namespace Velto.Workshop;

/// <summary>One player's whole game without a screen, as far as the home screen. It belongs to the thread that made it.</summary>
class UnseenGame : IDisposable
{
    protected static WorkManager Works => ServiceContainer.WorkManager;

    /// <param name="folder">Where the player keeps his things; null keeps nothing.</param>
    public UnseenGame(GameServer server, string? folder = null)
    {
        Server = server;
        Engine = new(new() { Storage = folder });
        server.Use();
        new SceneObject("Texts", Engine.Root).Add<I18nHelper>();
        StartUp();
    }

    public GameServer Server { get; }
    public Engine Engine { get; }
    public static string UserId => Works.UserProfileDataManager.GetMyUserId();

    /// <summary>Asks for everything anew, as after the title screen.</summary>
    public void StartUp()
    {
        var isDone = false;
        ErrorData? error = null;
        ServiceContainer.Instance.Run(
            Works.StartUpWork.Init(
                failure =>
                {
                    isDone = true;
                    error = failure;
                },
                null
            )
        );
        Await(() => isDone);
        if (error is not null)
            throw new InvalidOperationException("The game did not start: " + error.ErrorMessage);
    }

    /// <summary>Makes calls that no screen needs to know of.</summary>
    public UserDataResponseDto Ask(params UserDataRequestDto[] calls)
    {
        IVeltoApiRequestOp<UserDataResponseDto>? answer = null;
        new VeltoUserDataApiManager().ExecuteApi([.. calls], operation => answer = operation);
        Await(() => answer is not null);
        return answer!.Response ?? throw new InvalidOperationException($"{calls[0].method} was refused: {answer.ErrorResponse?.message}");
    }

    protected void Await(Func<bool> condition)
    {
        while (!condition())
        {
            Engine.Turn();
            Engine.WaitForTasks(10);
        }
    }

    /// <summary>Changes what the services know of the player, and lets the game hear of it.</summary>
    public void Change(Action<Player, Call> change)
    {
        BattleStart.Change(Server, change);
        StartUp();
    }

    public virtual void Dispose() => Engine.Dispose();
}

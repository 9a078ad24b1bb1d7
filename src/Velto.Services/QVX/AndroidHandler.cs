namespace QVX;

/// <summary>What happens to the game's window and the system around it, for the libraries that must follow it.</summary>
/// <remarks>Reported through the methods named Raise; they may come on any thread.</remarks>
public static class AndroidHandler
{
    public delegate void OnStart();
    public delegate void OnRestart();
    public delegate void OnResume();
    public delegate void OnPause();
    public delegate void OnStop();
    public delegate void OnActivityResult(int requestCode, int resultCode, object? data);
    public delegate void OnLowMemory();

    public static event OnStart? OnStartHandlers;
    public static event OnRestart? OnRestartHandlers;
    public static event OnResume? OnResumeHandlers;
    public static event OnPause? OnPauseHandlers;
    public static event OnStop? OnStopHandlers;
    public static event OnActivityResult? OnActivityResultHandlers;
    public static event OnLowMemory? OnLowMemoryHandlers;

    /// <summary>Follows the window of this thread's game from now on.</summary>
    public static void InitListener()
    {
        RaiseStart();
        RaiseResume();
        Screen.PauseChanged += static paused =>
        {
            if (paused)
            {
                RaisePause();
                RaiseStop();
            }
            else
            {
                RaiseRestart();
                RaiseStart();
                RaiseResume();
            }
        };
        Marlo.MemoryWarningReciever.Instance?.OnMemoryWarning += RaiseLowMemory;
    }

    public static void RaiseStart() => OnStartHandlers?.Invoke();

    public static void RaiseRestart() => OnRestartHandlers?.Invoke();

    public static void RaiseResume() => OnResumeHandlers?.Invoke();

    public static void RaisePause() => OnPauseHandlers?.Invoke();

    public static void RaiseStop() => OnStopHandlers?.Invoke();

    public static void RaiseActivityResult(int requestCode, int resultCode, object? data) =>
        OnActivityResultHandlers?.Invoke(requestCode, resultCode, data);

    public static void RaiseLowMemory() => OnLowMemoryHandlers?.Invoke();
}

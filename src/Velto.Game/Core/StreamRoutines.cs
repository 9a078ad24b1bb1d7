namespace Velto;

/// <summary>Lets a routine wait for a stream.</summary>
public static class StreamRoutines
{
    /// <summary>Goes on in the frame after a value came; of several the last one counts.</summary>
    public static async Routine WaitFor<T>(Observable<T> stream, Action<T>? callback, Action? begin = null)
    {
        var came = false;
        var last = default(T)!;
        using (
            stream.Subscribe(value =>
            {
                came = true;
                last = value;
            })
        )
        {
            begin?.Invoke(); // only now, so that an answer at once isn't missed
            await Wait.Frame;
            await Wait.Until(() => came);
        }
        callback?.Invoke(last);
    }
}

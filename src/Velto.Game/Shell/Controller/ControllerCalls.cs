namespace Velto;

/// <summary>How a screen waits for a call: under the connecting sign, through all retries, until it has succeeded or failed for good.</summary>
static class ControllerCalls
{
    public static async Routine<bool> Await(Kernel kernel, Action<Action, OnFail> call, OnFail onFail)
    {
        bool isDone;
        using (new ConnectingSign(kernel))
            isDone = await Answer.Of<bool>(ended =>
                call(
                    () => ended(true),
                    error =>
                    {
                        onFail(error);
                        if (!error.WillRetry)
                            ended(false);
                    }
                )
            );
        if (isDone)
            return true;
        // What the screen does about it must not happen behind the message, nor before the failure's own way out.
        await Wait.Until(() => !kernel.Container.Manager<SimplePopupViewModel>().Any(static popup => popup.IsAlert));
        return false;
    }

    /// <summary>For a call that is a routine, and reports its end with the error or null.</summary>
    public static void Begin(Action<Routine> run, Func<Action<ErrorData?>, Routine> call, Action done, OnFail fail) =>
        run(
            call(error =>
            {
                if (error is null)
                    done();
                else
                    fail(error);
            })
        );

    public static Routine<bool> Await(Kernel kernel, BaseWork work, Action<OnFail> call, OnFail onFail) =>
        Await(
            kernel,
            (done, fail) =>
            {
                var hasFailed = false;
                call(error =>
                {
                    fail(error);
                    hasFailed = !error.WillRetry;
                });
                if (!hasFailed)
                    ServiceContainer.Instance.Run(Watch(work, () => hasFailed, done));
            },
            onFail
        );

    static async Routine Watch(BaseWork work, Func<bool> hasFailed, Action done)
    {
        await Wait.Until(() => hasFailed() || work.WorkStatus != WorkStatus.EXECUTE_WAIT);
        if (!hasFailed())
            done();
    }
}

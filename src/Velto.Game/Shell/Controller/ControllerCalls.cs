namespace Velto;

/// <summary>How a screen waits for a call: under the connecting sign, through all retries, until it has succeeded or failed for good.</summary>
static class ControllerCalls
{
    public static async Routine<bool> Await(Kernel kernel, Action<Action, OnFail> call, OnFail onFail)
    {
        bool? outcome = null;
        await UnderSign(
            kernel,
            () =>
                call(
                    () => outcome = true,
                    error =>
                    {
                        onFail(error);
                        if (!error.WillRetry)
                            outcome = false;
                    }
                ),
            () => outcome is not null
        );
        if (outcome == true)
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
                {
                    done();
                    return;
                }
                error.Retry = () => Begin(run, call, done, fail);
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

    public static async Routine UnderSign(Kernel kernel, Action? begin, Func<bool> isOver)
    {
        var sign = ShowSign(kernel);
        try
        {
            begin?.Invoke();
            await Wait.Until(isOver);
        }
        finally
        {
            HideSign(kernel, sign);
        }
    }

    // The loading screen says the same, and keeps taps away as well.
    static ConnectingDisplayData? ShowSign(Kernel kernel)
    {
        if (kernel.Container.Manager<LoadingViewModel>().First is not { LoadingDisplayData: null } loading)
            return null;
        kernel.Events.Publish(new ConnectingEvent());
        return loading.ConnectingDisplayData;
    }

    // Whoever has put the sign up again since then takes it down himself.
    static void HideSign(Kernel kernel, ConnectingDisplayData? sign)
    {
        if (sign is not null && kernel.Container.Manager<LoadingViewModel>().First?.ConnectingDisplayData == sign)
            kernel.Events.Publish(new ConnectingEvent { actionType = LoadingActionType.END });
    }
}

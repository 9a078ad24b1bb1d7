namespace Velto;

/// <summary>How a screen waits for a call: under the connecting sign, through all retries, until it has succeeded or failed for good.</summary>
static class ControllerCalls
{
    public static async Routine<bool> Await(Kernel kernel, Action<Action, OnFail> call, OnFail onFail)
    {
        bool? outcome = null;
        var sign = ShowSign(kernel);
        try
        {
            call(
                () => outcome = true,
                error =>
                {
                    onFail(error);
                    if (!error.WillRetry)
                        outcome = false;
                }
            );
            await Wait.Until(() => outcome is not null);
        }
        finally
        {
            HideSign(kernel, sign);
        }
        if (outcome == true)
            return true;
        // What the screen does about it must not happen behind the message, nor before the failure's own way out.
        await Wait.Until(() => !kernel.Container.Manager<SimplePopupViewModel>().Any(static popup => popup.IsAlert));
        return false;
    }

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

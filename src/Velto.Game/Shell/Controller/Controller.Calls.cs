namespace Velto;

public abstract partial class Controller
{
    /// <summary>
    /// <c>if (!await Call((done, fail) => Work.ExecuteSell(item, done, fail, OnMissionComplete))) return;</c>
    /// True once it has succeeded, also by a retry. False when it was refused or has failed for good, and the player has read why.
    /// The connecting sign keeps taps away meanwhile.
    /// </summary>
    /// <param name="onFail">In place of <see cref="OnApiError"/>.</param>
    public Routine<bool> Call(Action<Action, OnFail> call, OnFail? onFail = null) =>
        ControllerCalls.Await(Kernel, call, onFail ?? OnApiError);

    /// <summary>
    /// The same for a call that brings something:
    /// <c>var (isAnswered, guild) = await Ask&lt;IGuildData?>((done, fail) => Work.ExecuteGetUserGuild(done, fail, OnMissionComplete));</c>
    /// </summary>
    public async Routine<(bool IsAnswered, T? Answer)> Ask<T>(Action<Action<T>, OnFail> call)
    {
        T? answer = default;
        var isAnswered = await Call(
            (done, fail) =>
                call(
                    brought =>
                    {
                        answer = brought;
                        done();
                    },
                    fail
                )
        );
        return (isAnswered, answer);
    }

    /// <summary>The same for a call of the chat's Work, which is a routine and reports its end with the error or null.</summary>
    public Routine<bool> Call(Func<Action<ErrorData?>, Routine> call) =>
        Call((done, fail) => ControllerCalls.Begin(routine => StartRoutine(routine), call, done, fail));

    /// <summary>The same for an operation that tells of success only by leaving its Work idle. True also when it had nothing to send.</summary>
    public Routine<bool> Call(BaseWork work, Action<OnFail> call, OnFail? onFail = null) =>
        ControllerCalls.Await(Kernel, work, call, onFail ?? OnApiError);
}

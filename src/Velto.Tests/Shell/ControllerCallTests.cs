namespace Velto.Tests;

/// <summary>What a screen learns of a call that it waits for.</summary>
public class ControllerCallTests : GameTest
{
    sealed class Errand : BaseWork
    {
        public Action Succeed = null!;
        public Action<ErrorData> Fail = null!;

        public void Send(Action? onSuccess, Action<ErrorData> onFail)
        {
            Fail = Begin(onFail);
            Succeed = () => Finish(onSuccess: onSuccess);
        }
    }

    readonly Errand _work = new();

    Controller Caller => Engine.Kernel.Container.Controller<OptionController>()!;
    bool IsConnecting => Only<LoadingViewModel>().ConnectingDisplayData is not null;

    [Theory]
    [InlineData(true, true), InlineData(true, false), InlineData(false, true), InlineData(false, false)]
    public void ItGoesOnOnlyWhenTheCallHasEnded(bool hasSuccessCallback, bool isTriedAgain)
    {
        Engine.TurnSeconds(3);
        var player = new ScriptedPlayer(Engine);
        var call = hasSuccessCallback ? Caller.Call(_work.Send) : Caller.Call(_work, fail => _work.Send(null, fail));
        Caller.StartRoutine(call);
        var waiter = _work.WaitForIdle();
        Caller.StartRoutine(waiter);
        Assert.True(IsConnecting);

        _work.Fail(
            new()
            {
                IsInternetReachable = true,
                StatusCode = 400,
                IsTimeout = isTriedAgain,
                ErrorResponse = new() { code = "shop.out_of_term" },
                Retry = _work.Succeed,
            }
        );
        Engine.TurnSeconds(1);
        Assert.False(call.IsEnded);
        Assert.Equal(WorkStatus.EXECUTE_WAIT, _work.WorkStatus);

        player.Tap("OK");
        player.Await(() => call.IsEnded && waiter.IsEnded, "hear the outcome");
        Assert.Equal((isTriedAgain, isTriedAgain), (call.Result, waiter.Result));
        Engine.Turn(2);
        Assert.False(IsConnecting);
    }
}

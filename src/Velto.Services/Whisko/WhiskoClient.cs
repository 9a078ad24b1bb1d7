using System.Diagnostics;
using Whisko.Network;
using Whisko.Transport;

namespace Whisko;

/// <summary>The chat as the game uses it: also knows what the user hears, and tests the connection from time to time.</summary>
public sealed class WhiskoClient : WhiskoSimpleClient
{
    readonly List<string> _topics = [];
    long _pingedAt;

    /// <summary>What the user hears on this connection.</summary>
    public IReadOnlyList<string> SubscribedTopics => _topics;

    /// <summary>Seconds between tests of the connection; 0 is never.</summary>
    public float PingInterval { get; set; }
    public bool CanPeriodicPing => PingInterval > 0 && !IsDisconnecting && Status == ConnectionStatus.Connected;

    public static new WhiskoClient Instantiate(Func<Routine<string?>> onAuthToken, float timeout = Config.DefaultTimeout) =>
        Instantiate<WhiskoClient>(onAuthToken, timeout);

    protected override void OnWake()
    {
        base.OnWake();
        OnAuthorized += () => _pingedAt = 0;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!IsAuthorized || !CanPeriodicPing || Stopwatch.GetElapsedTime(_pingedAt).TotalSeconds < PingInterval)
            return;
        _pingedAt = Stopwatch.GetTimestamp();
        Ping();
    }

    public override void Subscribe(
        IEnumerable<Subscribe.Request> requests,
        Action<Subscribe, SubscribeAck?>? callback = null,
        float timeout = 0
    ) =>
        base.Subscribe(
            requests,
            (request, ack) =>
            {
                for (var i = 0; i < ack?.ReturnCodes.Count && i < request.Items.Count; i++)
                    // Also when the answer to an earlier request came too late.
                    if (
                        (ack.ReturnCodes[i].IsSuccess() || ack.ReturnCodes[i] == SubscribeAck.Types.ReturnCode.FailureAlreadySubscribed)
                        && !_topics.Contains(request.Items[i].Topic)
                    )
                        _topics.Add(request.Items[i].Topic);
                callback?.Invoke(request, ack);
            },
            timeout
        );

    public override void Unsubscribe(
        IEnumerable<string> topics,
        Action<Unsubscribe, UnsubscribeAck?>? callback = null,
        float timeout = 0
    ) =>
        base.Unsubscribe(
            topics,
            (request, ack) =>
            {
                for (var i = 0; i < ack?.ReturnCodes.Count && i < request.Topics.Count; i++)
                    if (ack.ReturnCodes[i].IsSuccess() || ack.ReturnCodes[i] == UnsubscribeAck.Types.ReturnCode.FailureNotSubscribed)
                        _topics.Remove(request.Topics[i]);
                callback?.Invoke(request, ack);
            },
            timeout
        );

    /// <returns>The topics that are being left; without any, nothing is asked and the callback not called.</returns>
    public string[] UnsubscribeAll(Action<Unsubscribe, UnsubscribeAck?>? callback = null)
    {
        string[] all = [.. _topics];
        if (all.Length > 0)
            Unsubscribe(all, callback);
        return all;
    }

    protected override void ResetOnClose()
    {
        base.ResetOnClose();
        _topics.Clear();
    }
}

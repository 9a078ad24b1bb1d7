namespace Whisko.Transport;

/// <summary>Tells agreement from refusal in the service's answers.</summary>
public static class ReturnCodeExtension
{
    public static bool IsSuccess(this ConnectAck.Types.ReturnCode code) => code == ConnectAck.Types.ReturnCode.Success;

    public static bool IsSuccess(this ListenAck.Types.ReturnCode code) => code == ListenAck.Types.ReturnCode.Success;

    public static bool IsSuccess(this PublishAck.Types.ReturnCode code) => code == PublishAck.Types.ReturnCode.Success;

    public static bool IsSuccess(this SubscribeAck.Types.ReturnCode code) => code == SubscribeAck.Types.ReturnCode.Success;

    public static bool IsSuccess(this UnlistenAck.Types.ReturnCode code) => code == UnlistenAck.Types.ReturnCode.Success;

    public static bool IsSuccess(this UnsubscribeAck.Types.ReturnCode code) => code == UnsubscribeAck.Types.ReturnCode.Success;

    public static bool IsSuccess(this WhisperAck.Types.ReturnCode code) => code == WhisperAck.Types.ReturnCode.Success;

    public static bool IsSuccess(this HistoryAck.Types.ReturnCode code) =>
        code is HistoryAck.Types.ReturnCode.SuccessExists or HistoryAck.Types.ReturnCode.SuccessNotExists;
}

using Pallo.Entity;

namespace Pallo;

/// <summary>What came of a request.</summary>
public interface IRequestResult
{
    /// <summary>None when the request could not be made.</summary>
    IAckEntity? Ack { get; }
    /// <summary>The request's id, or a negative number when it could not be made.</summary>
    long ReturnValue { get; }
    bool IsError { get; }
}

public class RequestResult : IRequestResult
{
    public IAckEntity? Ack { get; set; }
    public long ReturnValue { get; set; }
    public bool IsError => ReturnValue < 0 || Ack?.Error is not null;

    public override string ToString() => $"[RequestResult: Ack={Ack?.GetType()}, ReturnValue={ReturnValue}, IsError={IsError}]";
}

public class JoinRoomResult : RequestResult { public DTO.JoinRoom joinRoom; }
public class EditRoomResult : RequestResult { public DTO.EditRoom editRoom; }
public class LeaveRoomResult : RequestResult { public DTO.LeaveRoom leaveRoom; }
public class SendRoomResult : RequestResult { public BinMsgRoom? binMsgRoom; }
public class SendUserResult : RequestResult { public BinMsgUser? binMsgUser; }
public class EditSessionResult : RequestResult { public EditSession? editSession; }

/// <summary>What came of opening the connection.</summary>
public class OpenResult
{
    public bool success;
    public bool isFirst;
    /// <summary>Means something only without success.</summary>
    public ConnectionError errorCode;
}

using Pallo.Entity;

namespace Pallo;

/// <summary>What came of a message to one member.</summary>
public class SendUserResult : RequestResult
{
    public BinMsgUser? binMsgUser;
}

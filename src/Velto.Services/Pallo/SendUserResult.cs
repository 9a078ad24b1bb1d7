using Pallo.Entity;

namespace Pallo;

/// <summary>What came of a message to one member.</summary>
[Spare]
public class SendUserResult : RequestResult
{
    public BinMsgUser? binMsgUser;
}

using Pallo.Entity;

namespace Pallo;

/// <summary>What came of asking for another reconnect duration.</summary>
public class EditSessionResult : RequestResult
{
    public EditSession? editSession;
}

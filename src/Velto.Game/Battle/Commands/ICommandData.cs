namespace Velto;

/// <summary>What one member has decided and all carry out. A record never changes once it is made.</summary>
public interface ICommandData
{
    /// <summary>The same for all members.</summary>
    string Id { get; }
    string SenderUserId { get; }
    CommandType GetCommandType();
}

namespace Velto;

/// <summary>How far a change of the content has come; whoever asks for one sends START.</summary>
public enum ContentChangeState
{
    START,
    CREATED,
    COMPLETE,
}

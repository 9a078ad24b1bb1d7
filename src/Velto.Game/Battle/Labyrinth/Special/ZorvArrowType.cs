namespace Velto;

/// <summary>To what an arrow invites: joining a wait, or beginning one.</summary>
public enum ZorvArrowType
{
    ZORV,
    OK,
}

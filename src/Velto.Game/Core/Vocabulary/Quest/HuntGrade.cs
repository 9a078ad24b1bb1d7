namespace Velto;

/// <summary>League of the player in hunts.</summary>
public enum HuntGrade
{
    E,
    D,
    C,
    B,
    A,
    S,
    SS,
}

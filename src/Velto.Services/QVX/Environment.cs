namespace QVX;

/// <summary>Which of the base SDK's servers is meant.</summary>
public enum Environment
{
    Production,
    Staging,
}

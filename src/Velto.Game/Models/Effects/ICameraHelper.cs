namespace Velto;

/// <summary>Knows through which camera the effects are seen just now.</summary>
public interface ICameraHelper
{
    Camera? ActiveCamera { get; }
}

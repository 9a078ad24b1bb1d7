namespace Velto;

/// <summary>A draw with the player's count of it.</summary>
public interface IUserGachaData : IGachaData
{
    IGachaCount? UserGachaCount { get; }
}

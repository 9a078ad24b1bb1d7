namespace Velto;

/// <summary>A character at full growth, as events and draws show it.</summary>
public interface IFeaturedCharacterData : IUserCharacterData;

namespace Velto;

/// <summary>A fighter whose lesser assets are still to be loaded.</summary>
public record CreateCharaData(InGameCharaCreateInfo info, InGameCharacter ingameChara);

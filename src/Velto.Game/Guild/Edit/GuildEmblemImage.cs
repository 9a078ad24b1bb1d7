namespace Velto;

/// <summary>The picture of an emblem that can be tapped.</summary>
public class GuildEmblemImage : VeltoThumbnailBase;

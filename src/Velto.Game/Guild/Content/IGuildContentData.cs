namespace Velto;

/// <summary>Something that a screen of the guild opens with.</summary>
public interface IGuildContentData;

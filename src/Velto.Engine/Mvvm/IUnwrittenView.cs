namespace Velto;

/// <summary>The views that are generated because nobody has written them yet. Whoever shows one can tell the player so.</summary>
public interface IUnwrittenView;

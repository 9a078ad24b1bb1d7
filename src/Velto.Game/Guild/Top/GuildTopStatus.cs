namespace Velto;

/// <summary>The guild on its own page, whose title names it already.</summary>
public class GuildTopStatus : GuildStatusContainer;

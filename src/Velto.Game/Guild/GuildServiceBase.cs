namespace Velto;

/// <summary>Base of the guild's service.</summary>
public abstract class GuildServiceBase : SystemService;

namespace Velto;

/// <summary>Root of all common widgets.</summary>
public abstract class ManagedTemplateVersion : Component;

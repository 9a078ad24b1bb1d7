namespace Velto;

/// <summary>For contents that must be opened with something but need no values.</summary>
public class BaseSubContentChangeData : ISubContentChangeData;

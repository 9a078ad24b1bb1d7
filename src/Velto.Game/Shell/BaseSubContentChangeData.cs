namespace Velto;

/// <summary>For contents that must be opened with something but need no values.</summary>
[Spare]
public class BaseSubContentChangeData : ISubContentChangeData;

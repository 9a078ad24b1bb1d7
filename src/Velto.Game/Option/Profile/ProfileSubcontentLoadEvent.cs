namespace Velto;

/// <summary>A part of a profile is about to be loaded.</summary>
[Spare]
public class ProfileSubcontentLoadEvent;

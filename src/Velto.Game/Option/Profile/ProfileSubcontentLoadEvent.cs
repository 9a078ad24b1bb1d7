namespace Velto;

/// <summary>A part of a profile is about to be loaded.</summary>
public class ProfileSubcontentLoadEvent;

namespace Velto;

/// <summary>The tutorial goes on to the next step that is due.</summary>
public class SetTutorialProgressEvent;

namespace Velto;

/// <summary>A character's whole picture, large.</summary>
public class CharacterPictureViewer : ImageViewer;

namespace Velto;

/// <summary>A character's whole picture. Until it has come, its ring stands in the light and not below the values.</summary>
public class CharacterPicture : VeltoRawImage;

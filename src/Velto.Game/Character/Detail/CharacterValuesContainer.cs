namespace Velto;

/// <summary>The details of a character whose name and marks stand elsewhere.</summary>
public class CharacterValuesContainer : CharacterDetailContainer;

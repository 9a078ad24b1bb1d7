namespace Velto;

/// <summary>A battle of the labyrinth, with a world and a HUD of its own.</summary>
public class LabyrinthInGameScene : InGameScene;

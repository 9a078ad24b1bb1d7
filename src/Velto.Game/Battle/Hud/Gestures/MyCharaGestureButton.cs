namespace Velto;

/// <summary>The button of one of the player's character cards.</summary>
public class MyCharaGestureButton : GestureButtonBase;

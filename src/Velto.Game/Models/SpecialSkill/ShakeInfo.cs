namespace Velto;

/// <summary>One shake of a camera: of its place in units, and of its turn in degrees.</summary>
public class ShakeInfo
{
    public float delay,
        duration = 0.5f;
    public float posStrength = 1;
    public int posVibrato = 10,
        posRandomness = 90;
    public float rotStrength = 1;
    public int rotVibrato = 10,
        rotRandomness = 90;

    /// <summary>Now, whatever the delay. A shake that still runs ends first, so that the node always comes to rest where it was.</summary>
    public void Shake(SceneObject node)
    {
        Tween.Finish(node);
        node.Shake(duration, new(posStrength), posVibrato, posRandomness);
        node.ShakeTurn(duration, new(rotStrength), rotVibrato, rotRandomness);
    }
}

namespace Velto;

/// <summary>How the camera frames the finishing blow.</summary>
public class LastAttackCameraData
{
    public float distance;
    public float minDistance;
    public float crossDistance;
    public float cameraY = 0.5f;
    public Vector3 sklWaistOffset;

    /// <summary>How far up the enemy it looks besides, or a boss would be seen only to its belt.</summary>
    public float heightShare;

    /// <summary>Up to here an enemy fits into the picture, also when it rears up. Each metre more widens the lens by so many degrees.</summary>
    public float usualHeight,
        widening;
    public float duration = 1;
    public Vector3 relativePos;
    public Ease ease = Ease.Linear;
    public float delay;
}

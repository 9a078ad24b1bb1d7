namespace Velto;

/// <summary>How large the people or beasts of one skeleton are.</summary>
public class SkeletonProperty : DataAsset
{
    public float shadowScale = 1;
    public float radius,
        height;
    public Vector3 center;
    public float originalScale = 1;
    public float exBossWaveStartCameraPositionOffSet = 10,
        exBossWaveStartCameraLookAtOffSet = 5,
        exBossWaveStartRoarFxStart = 4.5f;
}

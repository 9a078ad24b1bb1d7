namespace Velto;

/// <summary>How the words of a special skill change into each other.</summary>
public class LabyrinthMyCharaSpStatesTweenInfo
{
    public float OkToGoDisappearDelay,
        OkToGoAppearDelay,
        GoToOkDisappearDelay,
        GoToOkAppearDelay;

    public Vector3 OkToGoDisapperSize = Vector3.One,
        GoToOkDisapperSize = Vector3.One;
}

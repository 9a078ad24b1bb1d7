namespace Velto;

/// <summary>How the banner of a charge connect unfolds from the row and folds away. Places count from the middle of the screen.</summary>
public class ChargeConnectLabelEffectInfo
{
    const float EDGE = 540,
        ROW_BOTTOM = 564,
        ROW_END = -168,
        TOP = 440,
        BOTTOM = 120,
        RISE = 30;
    static readonly Vector3 RowLeft = new(-EDGE, ROW_BOTTOM, 0),
        RowRight = new(ROW_END, ROW_BOTTOM, 0),
        TopLeft = new(-EDGE, TOP, 0),
        TopRight = new(EDGE, TOP + RISE, 0),
        BottomRight = new(EDGE, BOTTOM + RISE, 0),
        BottomLeft = new(-EDGE, BOTTOM, 0);

    public QuadVertPositions upQuadFromPositions = Quad(RowLeft, RowRight, RowRight, RowLeft),
        upQuadToPositions = Quad(RowLeft, RowRight, TopRight, TopLeft),
        upQuadHidePositions = Quad(RowRight, RowRight, TopRight, TopRight),
        downQuadFromPositions = Quad(TopLeft, TopRight, TopRight, TopLeft),
        downQuadToPositions = Quad(TopLeft, TopRight, BottomRight, BottomLeft),
        downQuadHidePositions = Quad(TopLeft, TopLeft, BottomLeft, BottomLeft);

    public float upQuadShowDuration = 0.12f,
        downQuadShowDuration = 0.16f,
        downQuadShowDelay = 0.1f,
        showDuration = 1.3f,
        upQuadHideDuration = 0.12f,
        downQuadHideDuration = 0.3f,
        downQuadHideDelay = 0.1f;

    public Vector3 titleLabelInitPos = new(120, 92, 0),
        skillNameInitPos = new(-60, 16, 0);

    public float titleLabelTweenDuration = 1.8f,
        skillNameTweenDuration = 1.8f,
        effectScaleFactor = 100;

    static QuadVertPositions Quad(Vector3 lt, Vector3 rt, Vector3 rb, Vector3 lb) =>
        new()
        {
            LtPos = lt,
            RtPos = rt,
            RbPos = rb,
            LbPos = lb,
        };
}

namespace Velto;

/// <summary>How the bands of a cut-in lie and move.</summary>
public class SpecialSkillCutinInfo
{
    // Beyond the screen, so that no end of a band is seen.
    const float HalfWidth = 560;

    /// <summary>The large band, rising to the right.</summary>
    public CutinMotionInfo cutin1 = First();

    /// <summary>One narrow band for each who strikes, falling to the right.</summary>
    public CutinMotionInfo cutin2 = Cross();

    static CutinMotionInfo First()
    {
        var info = Band(middle: 290, halfHeight: 430, upperRise: 130, lowerRise: 170);
        info.wait = 0.5f;
        info.mainImageOffset = new(-150, 0);
        info.thumbScale = 4.4f;
        info.thumbAnchorPosition = new(-90, 110);
        return info;
    }

    static CutinMotionInfo Cross()
    {
        var info = Band(middle: 110, halfHeight: 220, upperRise: -70, lowerRise: -70);
        info.wait = 0.5f;
        info.mainImageOffset = new(90, 0);
        info.thumbAnchorPosition = new(110, 30);
        return info;
    }

    /// <summary>Its strokes begin on the middle line and end on its edges.</summary>
    static CutinMotionInfo Band(float middle, float halfHeight, float upperRise, float lowerRise)
    {
        var top = middle + halfHeight;
        var bottom = middle - halfHeight;
        var halfTurn = new Vector3(0, 0, 180);
        return new()
        {
            ltPos = new(-HalfWidth, top - upperRise, 0),
            rtPos = new(HalfWidth, top + upperRise, 0),
            rbPos = new(HalfWidth, bottom + lowerRise, 0),
            lbPos = new(-HalfWidth, bottom - lowerRise, 0),
            startUpAnchorPos = new(0, middle),
            startUpAngle = Slope((upperRise + lowerRise) / 2),
            goalUpAnchorPos = new(0, top),
            goalUpAngle = Slope(upperRise),
            _startDownAnchorPos = new(0, middle),
            _startDownAngle = Slope((upperRise + lowerRise) / 2) + halfTurn,
            _goalDownAnchorPos = new(0, bottom),
            _goalDownAngle = Slope(lowerRise) + halfTurn,
        };
    }

    static Vector3 Slope(float rise) => new(0, 0, float.RadiansToDegrees(MathF.Atan2(rise, HalfWidth)));
}

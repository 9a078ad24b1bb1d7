namespace Velto;

/// <summary>The row of stars that tells how far the limit of a character or weapon is broken.</summary>
public class CommonDegreeStar : CommonUIBase
{
    public enum CommonDegreeStarType
    {
        THUMBNAIL = 0,
        DECK_OR_CURLTIVATION = 10,
        DETAIL = 20,
    }

    const int Slots = 5;

    [Scene(Slots)]
    Image[] _stars,
        _blackStars,
        _LiberatedStars;

    [Scene]
    Grid _offStarGrid,
        _onStarGrid,
        _liberatedStarGrid;
    readonly List<AttentionMotionBase> _blinks = [];

    // The rules give the number of slots; until they have come the whole row is shown.
    static int SlotCount => VeltoCommonSetting.character.MAX_LIMIT_BREAK is > 0 and < Slots and var count ? count : Slots;

    public void SetType(CommonDegreeStarType type)
    {
        var (gap, scale) = type switch
        {
            CommonDegreeStarType.THUMBNAIL => (-15f, 0.875f),
            CommonDegreeStarType.DECK_OR_CURLTIVATION => (-20, 1),
            CommonDegreeStarType.DETAIL => (-2, 1),
            _ => (_onStarGrid.Gap.X, Object.Scale.X),
        };
        foreach (var grid in (ReadOnlySpan<Grid>)[_offStarGrid, _onStarGrid, _liberatedStarGrid])
        {
            grid.Gap = new(gap, 0);
            grid.Arrange();
        }
        Object.Scale = new(scale, scale, Object.Scale.Z);
        if (type != CommonDegreeStarType.DECK_OR_CURLTIVATION || _blinks.Count > 0)
            return;
        foreach (var star in _stars)
        {
            var blink = star.Object.Add<PredictiveAttention>();
            blink.Stop();
            _blinks.Add(blink);
        }
    }

    public void UpdateStar(int starNum, int liberate)
    {
        for (var i = 0; i < Slots; i++)
        {
            if (i < _blinks.Count)
                _blinks[i].Stop();
            Show(i, isLit: liberate == 0 && i < starNum, isDark: liberate == 0 && i >= starNum, isLiberated: liberate != 0);
        }
    }

    public void UpdateExpectedStar(int current, int expected)
    {
        for (var i = 0; i < Slots; i++)
        {
            Show(i, isLit: i < current || i < expected, isDark: i >= current, isLiberated: false);
            if (i >= _blinks.Count)
                continue;
            if (i >= current && i < expected)
                _blinks[i].Play();
            else
                _blinks[i].Stop();
        }
    }

    void Show(int slot, bool isLit, bool isDark, bool isLiberated)
    {
        var isUsed = slot < SlotCount;
        _stars[slot].Object.Active = _blackStars[slot].Object.Active = _LiberatedStars[slot].Object.Active = isUsed;
        _stars[slot].Enabled = isLit;
        _blackStars[slot].Enabled = isDark;
        _LiberatedStars[slot].Enabled = isLiberated;
    }
}

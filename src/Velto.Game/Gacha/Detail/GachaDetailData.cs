namespace Velto;

/// <summary>A page of the draw screen.</summary>
public class GachaDetailData
{
    public string DisplayId = "";
    public int Priority;
    public PointType pointType;
    public GachaUserPointData userPointData = null!;
    public IGachaSetData gachaSetData = null!;
    public List<GachaDisplayData> displayDataList = [];
    public string featureImageId = "";
    public List<IGachaSetFeatureData> featureDataList = [];
    public List<IGachaHighlightData> highlightDataList = [];
    public EventGachaSetGroupDisplayData eventGachaSetGroupDisplayData = null!;
    public StepGachaSetGroupDisplayData stepGachaSetGroupDisplayData = null!;

    public const string SPECIAL_TICEKT_GACHA_DISPLAY_ID = "__SPECIAL_TICEKT_GACHA_DISPLAY_ID__";
}

namespace Velto;

/// <inheritdoc cref="IConditionData"/>
public class ConditionData : IConditionData
{
    public ConditionType ConditionType { get; set; }
    public ConditionTimeType TimeType { get; set; }
    public ConditionPointType PointType { get; set; }
    public ConditionQuestType QuestType { get; set; }
    public long Start { get; set; }
    public long End { get; set; }
    public int Min { get; set; }
    public int Max { get; set; }
    public string SetId { get; set; } = "";
    public List<DayOfWeek>? DayOfWeeks { get; set; }
    public string ItemId { get; set; } = "";
    public int Quantity { get; set; }
    public string QuestId { get; set; } = "";
    public string CharacterId { get; set; } = "";
    public int Level { get; set; }
    public int TotalPower { get; set; }
    public ExecuteCountLimitData? ExecuteCountLimitData { get; set; }
    public ClearCountLimitData ClearCountLimitData { get; set; } = null!;
    public List<string>? GachaIds { get; set; }
    public List<string>? GachaSetIds { get; set; }
    public string? MissionId { get; set; }
    public int MissionPhase { get; set; }
    public bool XBoost { get; set; }
    public string Description { get; set; } = "";
    public string DisplayConditionSetId { get; set; } = "";

    public ConditionData() { }

    public ConditionData(IConditionData? source)
    {
        if (source is null)
            return;
        ConditionType = source.ConditionType;
        TimeType = source.TimeType;
        PointType = source.PointType;
        QuestType = source.QuestType;
        Start = source.Start;
        End = source.End;
        Min = source.Min;
        Max = source.Max;
        SetId = source.SetId;
        DayOfWeeks = source.DayOfWeeks;
        ItemId = source.ItemId;
        Quantity = source.Quantity;
        QuestId = source.QuestId;
        CharacterId = source.CharacterId;
        Level = source.Level;
        TotalPower = source.TotalPower;
        ExecuteCountLimitData = new ExecuteCountLimitData(source.ExecuteCountLimitData);
        ClearCountLimitData = new ClearCountLimitData(source.ClearCountLimitData);
        GachaIds = [.. source.GachaIds ?? []];
        GachaSetIds = [.. source.GachaSetIds ?? []];
        MissionId = source.MissionId;
        MissionPhase = source.MissionPhase;
        XBoost = source.XBoost;
        Description = source.Description;
        DisplayConditionSetId = source.DisplayConditionSetId;
    }

    public override string ToString() =>
        $"[ConditionData: ConditionType={ConditionType}, TimeType={TimeType}, PointType={PointType}, "
        + $"QuestType={QuestType}, Start={Start}, End={End}, Min={Min}, Max={Max}, SetId={SetId}, "
        + $"DayOfWeeks={DayOfWeeks}, ItemId={ItemId}, Quantity={Quantity}, QuestId={QuestId}, "
        + $"CharacterId={CharacterId}, Level={Level}, TotalPower={TotalPower}, "
        + $"ExecuteCountLimitData={ExecuteCountLimitData}, ClearCountLimitData={ClearCountLimitData}, "
        + $"GachaIds={GachaIds}, GachaSetIds={GachaSetIds}, MissionId={MissionId}, MissionPhase={MissionPhase}, "
        + $"XBoost={XBoost}, Description={Description}, DisplayConditionSetId={DisplayConditionSetId}]";
}

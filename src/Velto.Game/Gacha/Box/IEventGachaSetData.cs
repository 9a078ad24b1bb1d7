namespace Velto;

/// <summary>Boxes that hold a fixed number of each prize.</summary>
public interface IEventGachaSetData
{
    string EventGachaSetId { get; }
    List<List<IEventGachaPrizeData>> Boxes { get; }
    IGachaSetData GachaSetData { get; }
}

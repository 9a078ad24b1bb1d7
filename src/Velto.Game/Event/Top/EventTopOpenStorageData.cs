namespace Velto;

/// <summary>Which events have shown how they are played.</summary>
public class EventTopOpenStorageData
{
    public Dictionary<string, EventTopOpenData> _dataMap = [];

    public void Add(string eventScheduleId, bool flag) =>
        _dataMap[eventScheduleId] = new EventTopOpenData { eventScheduleId = eventScheduleId, isOpened = flag };

    public void Remove(string eventScheduleId) => _dataMap.Remove(eventScheduleId);

    public bool Get(string eventScheduleId) => _dataMap.GetValueOrDefault(eventScheduleId)?.isOpened ?? false;
}

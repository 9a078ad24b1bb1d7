namespace Velto;

/// <summary>A town on the map; grey and nameless while it is closed.</summary>
public class CityIcon : MapPlaceIcon
{
    public bool isLoaded;

    [Scene]
    VeltoRawImage _background;

    MapConditionalCityData _data = null!;
    MapLine? _line;

    public MapConditionalCityData Data => _data;

    public string GetMapCityId() => _data.CityData.MapCityId;

    public void Setup(MapAnimationContext context, MapConditionalCityData data, MapInfo info)
    {
        _context = context;
        _data = data;
        Object.Name = GetMapCityId();
        Object.Position = new(data.CityData.Position, 0);
        _background.SetShowImmediate();
        SetupView(data is { IsConditionSatisfied: true, IsNewOpen: false });
    }

    void SetupView(bool isEnabled)
    {
        _name.Object.Active = isEnabled;
        _notiAnchor.Active = isEnabled;
        AddCount(_data.UnClearedQuestCount);
        _name.Text = isEnabled ? _data.CityData.Name : I18nHelper.Get("MAP_CLOSED_CITY_NAME");
        if (isEnabled)
            _button.EnableTap();
        else
            _button.DisableTap();
    }

    public void SetLine(MapLine line) => _line = line;

    public async Routine Load()
    {
        var city = _data.CityData;
        _button.OnClickHandler = () => _context.root.OnOpenQuest?.Invoke(city.MapCityId);
        Object.Position = new(city.Position, 0);
        // Before the wait, which ends when a list of quests is opened over the map.
        var isLarge = city.IconSize.X > MapDefine.CITY_ICON_SIZE.X;
        Object.Size = _background.Object.Size = isLarge ? city.IconSize : MapDefine.CITY_ICON_SIZE;
        if (isLarge)
            _button.ScaleRatio = 0;
        _background.UpdateImage(ABInfoResolver.GetCityIconInfo(city.IconId), (_, _) => isLoaded = true);
        await Wait.Until(() => isLoaded || IsDestroyed);
    }

    public async Routine Open()
    {
        if (_line != null)
            await _line.Play();
        await MapCues.Unveil(Object, SEAudioDefine.MAP_CITY_OPEN, () => SetupView(true), _data, _context.root.OnUnlockCity);
    }
}

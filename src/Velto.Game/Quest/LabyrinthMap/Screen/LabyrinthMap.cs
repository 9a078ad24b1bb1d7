namespace Velto.OutGame.LabyrinthMap;

/// <summary>The map of a labyrinth: what has opened, then the floors, then what the labyrinth is called.</summary>
public class LabyrinthMap : Component
{
    [Scene]
    LabyrinthMapQuestList _list;

    [Scene]
    LabyrinthMapInfo _info;

    [Scene]
    LabyrinthMapIntro _intro;

    LabyrinthMapDisplayData _data = null!;

    public void Setup(LabyrinthMapDisplayData data, LabyrinthMapDelegate del)
    {
        _data = data;
        Run(Load(del));
    }

    async Routine Load(LabyrinthMapDelegate del)
    {
        _info.Setup(_data, del);
        await _list.Load(_data, del);
        await _intro.Load(_data);
        del.OnLoad.SafeInvoke(true);
    }

    public void Show() => Run(ShowParts());

    async Routine ShowParts()
    {
        var isNew = _data.HasNewOpen;
        if (isNew)
            await Answer.To(_intro.Show);
        var isShown = false;
        _list.Show(() => isShown = true);
        await Wait.Until(() => isShown || !isNew);
        _info.Show();
    }
}

namespace Velto.OutGame.LabyrinthMap;

/// <summary>The map of a labyrinth: what has opened, then the floors, then what the labyrinth is called.</summary>
public class LabyrinthMap : Component
{
    [Scene]
    LabyrinthMapIntro _intro;

    [Scene]
    LabyrinthMapInfo _info;

    [Scene]
    LabyrinthMapQuestList _list;

    LabyrinthMapDisplayData _data = null!;
    LabyrinthMapDelegate _delegate = null!;

    public void Setup(LabyrinthMapDisplayData data, LabyrinthMapDelegate del)
    {
        _data = data;
        _delegate = del;
        Run(Load());
    }

    async Routine Load()
    {
        _info.Setup(_data, _delegate);
        await Answer.To(done => _list.Setup(_data, _delegate, done));
        _intro.Object.Active = true;
        _intro.Setup(_data, isLoaded => _delegate.OnLoad?.Invoke(isLoaded));
    }

    public void Show() => Run(ShowParts());

    async Routine ShowParts()
    {
        if (_data.HasNewOpen)
        {
            await Answer.To(_intro.Show);
            await Answer.To(_list.Show);
        }
        else
            _list.Show(null);
        _info.Show();
    }
}

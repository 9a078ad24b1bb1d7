namespace Velto;

/// <summary>Keeps the guild screen's pages and switches between them: the next one loads, the old one goes, then the next one starts.</summary>
public class GuildContentManager : Singleton<GuildContentManager>
{
    readonly Dictionary<Type, GuildContentViewModel> _contentMap = [];
    GuildContentViewModel? _current;
    Routine? _change;

    public GuildContentViewModel? CurrentContent => _current;

    protected override void AfterDestroy() => _contentMap.Clear();

    public bool Register(GuildContentViewModel? viewModel) => viewModel is not null && Register(viewModel.GetType(), viewModel);

    public bool Register(Type type, GuildContentViewModel? viewModel)
    {
        if (viewModel is null)
            return false;
        _contentMap[type] = viewModel;
        return true;
    }

    public GuildContentViewModel? GetNext(Type type) => _contentMap.GetValueOrDefault(type);

    public bool CanGoto(Type type) => GetNext(type) is not null;

    public bool CanGoto<T>()
        where T : GuildContentViewModel => CanGoto(typeof(T));

    public void Goto<T>()
        where T : GuildContentViewModel => Goto(typeof(T));

    public void Goto(Type type) => Run(GotoEnumerator(type));

    public Routine GotoEnumerator<T>()
        where T : GuildContentViewModel => GotoEnumerator(typeof(T));

    /// <summary>Ends when the page stands. A request during another one is dropped: the two would unload each other's page.</summary>
    public async Routine GotoEnumerator(Type type)
    {
        if (_change is { IsEnded: false } || GetNext(type) is not { } next || next == _current)
            return;
        var change = _change = Run(ChangeTo(next));
        await Wait.Until(() => change.IsEnded);
    }

    async Routine ChangeTo(GuildContentViewModel next)
    {
        next.ExecuteGuildContentLoad();
        await Wait.Until(() => next.LoadContent);
        if (_current is { } current)
        {
            current.ExecuteGuildContentUnload();
            await Wait.Until(() => current.UnloadContent);
            Register(current);
        }
        _current = next;
        next.ExecuteGuildContentStart();
        await Wait.Until(() => next.StartContent);
    }

    /// <summary>The guild screen is gone, perhaps in the middle of a switch.</summary>
    public void Leave()
    {
        _change?.Stop();
        _current?.ExecuteGuildContentUnload();
        _current = null;
    }
}

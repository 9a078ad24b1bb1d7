namespace Velto
{
    /// <summary>The search tab as the guild screen builds it; its layout goes by this name, since the whole screen's is called like its base.</summary>
    public sealed class GuildSearchTab : OutGame.Guild.GuildSearchView;
}

namespace Velto.OutGame.Guild
{
    /// <summary>Two search boxes: by a guild's number and by its name.</summary>
    public abstract class GuildSearchView : GuildSubContentBase
    {
        [Scene]
        GuildSearchContainer _idSearchContainer,
            _nameSearchContainer;

        [Scene]
        VeltoFlick _flick;

        public void Setup(IGuildSearchContainerDelegate? target)
        {
            _idSearchContainer.Setup(GuildSearchType.ID, target);
            _nameSearchContainer.Setup(GuildSearchType.NAME, target);
        }

        public void SetFlickAction(Action<VeltoFlick.FlickDirection> onFlick) => _flick.onFlick += onFlick;
    }
}

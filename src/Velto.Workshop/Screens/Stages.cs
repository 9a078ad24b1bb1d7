using Velto.Content;

namespace Velto.Workshop;

/// <summary>Every stage beside its name.</summary>
public sealed class Stages : Component
{
    protected override void OnFirstFrame()
    {
        ContentStore.Make(Places.Visited.Select(static stage => Catalogue.Get(Views.Of(stage))));
        ContactSheet.Lay(Object, 3, 4, Places.Visited.Select(static stage => (stage, ContentStore.Read(Views.Of(stage)).Get<Texture>()!)));
    }
}

using Velto.Server;

namespace Velto.Workshop;

/// <summary>The opening movie with its sound, and the pictures of the first day.</summary>
sealed class WantedByTutorial : IWants
{
    public IEnumerable<Want> Of(GameData data) =>
        [
            .. Want.Always(TutorialTipsDefine.deck_edit),
            .. Want.Always(
                ((string[])[".webp", ".ogg"]).Select(static ending => Path.ChangeExtension(TutorialMovieDefine.PV_FILE, ending))
            ),
        ];
}

using Velto.Tools;

namespace Velto.Desktop;

/// <summary>Puts the scenes in which developers check pictures, sounds and people in place of the one that the player is in.</summary>
static class CheckScenes
{
    static readonly Type[] All =
    [
        .. typeof(AudioAssetCheck)
            .Assembly.GetTypes()
            .Where(static type => type.Namespace == typeof(AudioAssetCheck).Namespace && type.IsSubclassOf(typeof(SceneRoot))),
    ];

    public static bool Has(string name) => All.Any(scene => scene.Name == name);

    /// <summary>Logs in first: the scenes read the game's tables and files.</summary>
    public static void Open(ScriptedPlayer player, string name)
    {
        if (!Has(name))
            throw new JourneyException($"there is no check scene '{name}': {string.Join(", ", All.Select(static scene => scene.Name))}");
        BattleStart.LogIn(player);
        Engine.Current.Kernel.Events.Publish(new ClearPopupEvent());
        var isOpen = false;
        VeltoSceneManager.Instance.LoadActiveScene(name, null, () => isOpen = true);
        player.Await(() => isOpen, $"see {name}");
    }
}

using Velto.Tools;

namespace Velto.Desktop;

/// <summary>Puts the scenes in which developers check pictures, sounds and people in place of the one that the player is in.</summary>
static class CheckScenes
{
    public static readonly string[] Names =
    [
        .. typeof(AudioAssetCheck)
            .Assembly.GetTypes()
            .Where(static type => type.Namespace == typeof(AudioAssetCheck).Namespace && type.IsSubclassOf(typeof(SceneRoot)))
            .Select(static scene => scene.Name),
    ];

    /// <summary>Logs in first: the scenes read the game's tables and files.</summary>
    public static void Open(ScriptedPlayer player, string name)
    {
        if (!Names.Contains(name))
            throw new JourneyException($"there is no check scene '{name}': {string.Join(", ", Names)}");
        BattleStart.LogIn(player);
        Engine.Current.Kernel.Events.Publish(new ClearPopupEvent());
        var isOpen = false;
        VeltoSceneManager.Instance.LoadActiveScene(name, null, () => isOpen = true);
        player.Await(() => isOpen, $"see {name}");
    }
}

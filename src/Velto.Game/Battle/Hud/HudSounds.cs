namespace Velto;

/// <summary>The HUD's sounds; a module that is shown outside a battle stays silent.</summary>
static class HudSounds
{
    /// <returns>The number to stop it by; -1 when it isn't played.</returns>
    public static int Play(string id, bool isLoop = false) => InGameAudioManager.Instance.Live?.PlaySE(id, isLoop, null) ?? -1;
}

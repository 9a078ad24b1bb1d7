namespace Velto;

// The battle's sounds: not built yet, and the battle goes on without.
public class InGameAudioManager : Singleton<InGameAudioManager>
{
    public int PlaySE(string seId, bool isLoop, object? data) => -1;

    public void StopSE(int id, float duration) { }
}

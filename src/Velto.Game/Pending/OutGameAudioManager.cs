namespace Velto;

public partial class OutGameAudioManager : Component
{
    // Silent, but whoever waits goes on.
    public void LoadBGM(OutGameContentsType type, Action callback) => callback();
    public void LoadSE(OutGameContentsType type, Action callback) => callback();
    public void PlayBGM(OutGameContentsType type) { }
}

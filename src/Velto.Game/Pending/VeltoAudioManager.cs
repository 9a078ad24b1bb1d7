namespace Velto;

public class VeltoAudioManager : Singleton<VeltoAudioManager>
{
    public int PlaySE(string audioId, bool loop) => throw new NotImplementedException();
}

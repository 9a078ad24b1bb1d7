namespace Velto;

/// <summary>What goes with a change of the camera's state; an enforced one is never refused.</summary>
public class CameraChangeStateInfo
{
    public WaveResultPattern waveResultPattern;
    public InGameUser? voicedUser;
    public bool isEnforce;
}

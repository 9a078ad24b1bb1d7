namespace Velto.ADV3d;

/// <summary>Plays a sound with switch 2, else stops it; a voice is always played. Switch 3 fades out, 4 loops.</summary>
public class AudioCommand : ADV3dAudioCommand
{
    protected override bool Stops => !Data.flg2;
    protected override bool StopsAll => false;
    protected override bool Speaks => true;
}

namespace Velto;

/// <summary>Plays a sound, or stops it with switch 1. Switch 2 stops all loops, 3 fades out, 4 loops. A hurried one only changes the music.</summary>
public class ADV3dAudioCommand : ADV3dCommandBase
{
    protected virtual bool Stops => Data.flg1;
    protected virtual bool StopsAll => Data.flg2;
    protected virtual bool Speaks => !Stops;

    protected override void _Execute()
    {
        switch (Data.AudioType)
        {
            case ADV3dDefine.AudioType.BGM when Stops:
                Audio.StopBGM(Data.flg3, ADV3dDefine.END_FADE_DURATION);
                break;
            case ADV3dDefine.AudioType.BGM:
                Audio.PlayBGM(Data.audioId);
                break;
            case ADV3dDefine.AudioType.SE when Stops && StopsAll:
                Audio.StopAllSE();
                break;
            case ADV3dDefine.AudioType.SE when Stops:
                Audio.StopSE(Data.audioId, Data.flg3, ADV3dDefine.END_FADE_DURATION);
                break;
            case ADV3dDefine.AudioType.SE when !IsSkipCommand:
                Audio.PlaySE(Data.audioId, Data.flg4);
                break;
            case ADV3dDefine.AudioType.VOICE when Speaks && IsSkipCommand:
                Audio.UnloadVoice(Data.audioId);
                break;
            case ADV3dDefine.AudioType.VOICE when Speaks:
                Audio.PlayOnceVoice(Data.audioId, null);
                break;
        }
    }
}

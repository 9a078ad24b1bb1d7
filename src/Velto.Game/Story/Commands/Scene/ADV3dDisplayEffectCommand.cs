namespace Velto;

/// <summary>A shake, a flash or the rush into an encounter. No tap cuts it short.</summary>
public class ADV3dDisplayEffectCommand : ADV3dCommandBase
{
    protected virtual bool HasSound => false;

    protected override void _Execute()
    {
        IsPlayingCommand = Data.DisplayEffect != ADV3dDefine.DisplayEffect.NONE;
        switch (Data.DisplayEffect)
        {
            case ADV3dDefine.DisplayEffect.CAMERA_SHAKE:
                Cameras.Shake(Data.duration1, EndPlaying);
                break;
            case ADV3dDefine.DisplayEffect.FLASH:
                UI.Flash(EndPlaying);
                break;
            case ADV3dDefine.DisplayEffect.ENCOUNT:
                Cameras.Encount(
                    Data.duration1,
                    Data.floatValue1,
                    Data.floatValue2,
                    Data.floatValue3,
                    Data.floatValue4,
                    HasSound,
                    EndPlaying
                );
                break;
        }
    }

    protected override void _Complete() { }
}

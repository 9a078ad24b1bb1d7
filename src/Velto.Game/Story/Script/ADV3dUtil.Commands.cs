using Velto.ADV3d;
using Kind = Velto.ADV3dDefine.CommandType;

namespace Velto;

// The class of each kind of command.
public static partial class ADV3dUtil
{
    public static ADV3dCommandBase? ResolveCommand(Kind type, SceneObject owner)
    {
        ADV3dCommandBase? command = type switch
        {
            Kind.NONE => new ADV3dEmptyCommand(),
            Kind.TALK => new ADV3dTalkCommand(),
            Kind.MAMP => new ADV3dMampCommand(),
            Kind.ANIMATION_CHARA => new ADV3dAnimationCharaCommand(),
            Kind.CHANGE_FACE => new ADV3dChangeFaceCommand(),
            Kind.SHOW_CHARA => new ADV3dShowCharaCommand(),
            Kind.HIDE_CHARA => new ADV3dHideCharaCommand(),
            Kind.FADE => new ADV3dFadeCommand(),
            Kind.HIDE_BALLOON => new ADV3dHideBalloonCommand(),
            Kind.NARRATION => new ADV3dNarrationCommand(),
            Kind.DISPLAY_EFFECT => new ADV3dDisplayEffectCommand(),
            Kind.SELECT => new ADV3dSelectionCommand(),
            Kind.GOTO => new ADV3dGotoCommand(),
            Kind.AUDIO => new ADV3dAudioCommand(),
            Kind.IMAGE => new ADV3dImageCommand(),
            Kind.INIT_2D => new ADV3dInit2dCommand(),
            Kind.TALK_SET_2D => new ADV3dTalkSet2dCommand(),
            Kind.PLACE_CHARA_2D or Kind.PLACE_CHARA => new ADV3dPlaceCharaCommand(),
            Kind.MOVE_CHARA_2D => new ADV3dMoveChara2dCommand(),
            Kind.ROTATE_CHARA_2D or Kind.ROTATE_CHARA => new ADV3dRotateCharaCommand(),
            Kind.MOVE_CAMERA_2D => new ADV3dMoveCamera2dCommand(),
            Kind.CHANGE_BG2D => new ADV3dChange2dBgCommand(),
            Kind.INIT_3D => new ADV3dInit3dCommand(),
            Kind.TALK_SET => new ADV3dTalkSetCommand(),
            Kind.MOVE_CHARA => new ADV3dMoveCharaCommand(),
            Kind.ARROUND_CHARA_CAMERA => new ADV3dCharaArroundCameraCommand(),
            Kind.LOOK_AT_POSITION => new ADV3dLookAtPositionCommand(),
            Kind.LOOK_AT_CHARA_ID => new ADV3dLookAtCharaIdCommand(),
            Kind.MOVE_CAMERA => new ADV3dMoveCameraCommand(),
            Kind.CHANGE_BG => new ADV3dChangeBgCommand(),
            Kind.EFFECT => new ADV3dEffectCommand(),
            Kind.HIDE_EFFECT => new ADV3dHideEffectCommand(),
            Kind.SYNC_LIP => new ADV3dSyncLipCommand(),
            Kind.SHOW_WEAPON => new ADV3dShowWeaponCommand(),
            Kind.HIDE_WEAPON => new ADV3dHideWeaponCommand(),
            Kind.DELAY => new ADV3dDelayCommand(),
            Kind.EFFECT2 => new ADV3dEffect2Command(),
            Kind.TITLE => new ADV3dTitleCommand(),
            Kind.FADE2 => new ADV3dFade2Command(),
            _ => null,
        };
        if (command is not null)
            return owner.Add(command);
        Log.Error(ADV3dLogUtil.Log($"Invalid Command :  {type}"));
        return null;
    }

    public static ADV3dCommandBase ResolveCommand3d(Command3dType type, SceneObject owner) =>
        owner.Add<ADV3dCommandBase>(
            type switch
            {
                Command3dType.TALK_SET => new TalkSetCommand(),
                Command3dType.ANIMATION_CHARA => new AnimationCharaCommand(),
                Command3dType.MOVE_CHARA => new MoveCharaCommand(),
                Command3dType.ENABLE_CHARA => new EnableCharaCommand(),
                Command3dType.MAMP => new MampCommand(),
                Command3dType.SYNC_LIP => new SyncLipCommand(),
                Command3dType.CHANGE_FACE => new ChangeFaceCommand(),
                Command3dType.SHOW_WEAPON => new ShowWeaponCommand(),
                Command3dType.MOVE_TO_ROTATE => new MoveToRotateCommand(),
                Command3dType.LOOKAT_AND_MOVE => new LookAtAndMoveCommand(),
                Command3dType.SEQ_ANIMATION => new SeqCharaAnimationCommand(),
                Command3dType.BG => new BgCommand(),
                Command3dType.NARRATION => new NarrationCommand(),
                Command3dType.TITLE => new TitleCommand(),
                Command3dType.FADE => new FadeCommand(),
                Command3dType.EFFECT => new EffectCommand(),
                Command3dType.DISPLAY_EFFECT => new DisplayEffectCommand(),
                Command3dType.IMAGE => new ImageCommand(),
                Command3dType.AUDIO => new AudioCommand(),
                Command3dType.DELAY => new DelayCommand(),
                Command3dType.SELECT => new ADV3d.SelectCommand(),
                Command3dType.GOTO => new GotoCommand(),
                Command3dType.CAMERA_SET => new CameraSetCommand(),
                Command3dType.PLACE_CHARA => new PlaceCharaCommand(),
                Command3dType.INIT_3D => new Init3dCommand(),
                _ => new ADV3dEmptyCommand(),
            }
        );
}

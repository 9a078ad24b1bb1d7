namespace Velto;

/// <summary>The rig of a labyrinth's camera: it pushes towards an own character who uses a charge skill.</summary>
public class LabyrinthWorldCameraContent : WorldCameraContent
{
    int _cameraActionResetDelayedCall = -1;

    public CameraAction CurrentCameraAction => _currentCameraAction;
    public InGameLabyrinthCameraInfo? LabyrinthCameraInfo => _cameraInfo as InGameLabyrinthCameraInfo;

    /// <summary>With four characters striking at once the camera would never rest.</summary>
    public override void ExeucteCameraAction(CameraAction actionType) { }

    public void ExecuteCameraAction(CameraAction actionType, string executeCharaId)
    {
        if (InGameView.World.GetMyUser()?.GetCharacter(executeCharaId) is not InGameLabyrinthCharacter character)
            return;
        if (_currentCameraAction == CameraAction.CHARGE_SKILL && actionType != CameraAction.CHARGE_SKILL)
            return;
        _currentCameraAction = actionType;
        DelayedCall.Cancel(_cameraActionResetDelayedCall);
        if (actionType == CameraAction.CHARGE_SKILL)
            ExecuteChargeSkillCameraAction(character.Object);
        else
            base.ExeucteCameraAction(actionType);
    }

    public void ExecuteChargeSkillCameraAction(SceneObject charaTransform)
    {
        if (LabyrinthCameraInfo is { } info)
            ExecuteCameraTrac(charaTransform, info.chargeSkillTracInfo);
    }

    public void ExecuteCameraTrac(SceneObject subject, CameraTracInfo info) => ExecuteCameraTrac(subject.WorldPosition, info);

    public void ExecuteCameraTrac(Vector3 subjectWorldPosition, CameraTracInfo info)
    {
        BringEyeHome();
        var way = Eye.ToLocal(subjectWorldPosition);
        MoveEye(way * info.distanceRate, Turn.Towards(way), info.duration, info.ease);
        EndAction(info.resetDuration, info.stopTime + info.duration, info.ease);
    }

    public void EndAction(float resetDuration, float resetDelay, Ease resetEase)
    {
        _cameraActionResetDelayedCall = DelayedCall.Execute(resetDelay, Return, this);

        void Return()
        {
            MoveEye(Vector3.Zero, Quaternion.Identity, resetDuration, resetEase);
            _currentCameraAction = CameraAction.NONE;
        }
    }
}

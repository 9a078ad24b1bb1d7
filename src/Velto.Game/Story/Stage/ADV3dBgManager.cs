namespace Velto;

/// <summary>The stage on which a story plays, and the one that comes next.</summary>
public class ADV3dBgManager : ADV3dManager<ADV3dBgManager>
{
    [Scene]
    SceneObject _bgContainer;
    SceneObject? _currentBg;

    public void RegisterBg(SceneObject? bgObj)
    {
        _currentBg = bgObj;
        if (bgObj == null)
            Log.Error(ADV3dLogUtil.Invalid("NullのbgObjをRegisterBgしています"));
        else
            bgObj.Active = false;
    }

    public void ChangeBg()
    {
        if (_currentBg.Live is not { } stage)
        {
            Log.Error(ADV3dLogUtil.Invalid("_currentBgがnullです"));
            return;
        }
        if (stage.Parent == _bgContainer)
            return;
        _bgContainer.DestroyChildren();
        stage.Parent = _bgContainer;
        stage.SetLayer(Object.Layer, isChildren: true);
        stage.Active = true;
    }

    public void MoveBgCenter(Vector3 pos) => _bgContainer.Position = pos;

    public void RotateBgCenter(Vector3 angle) => _bgContainer.Rotation = Turn.Degrees(angle);
}

namespace Velto;

/// <summary>The small mark that shows while a step takes long to load.</summary>
public class ADV3dLoading : Component
{
    [Scene]
    SceneObject _chara;

    protected override void OnWake() => Hide();

    public void Show() => _chara.Active = true;

    public void Hide() => _chara.Active = false;
}

namespace Velto;

public partial class QuestShortcutView : QuestShortcutViewBase
{
    [Scene]
    SceneObject _ground;

    protected override void IsShowChanged(bool value) => _ground.Active = value;
}

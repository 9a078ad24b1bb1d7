namespace Velto;

/// <summary>Brings in the parts of the growth menu one after the other, from the top.</summary>
public class CultivationMenuMotionExecuter : Component
{
    const float FIRST_DELAY = 0.02f,
        GAP = 0.01f;

    List<CultivationMenuMotion> _children = [];

    public void Setup(SceneObject sceneObject)
    {
        _children = [.. sceneObject.AllBelow<CultivationMenuMotion>().OrderByDescending(static motion => motion.Object.Position.Y)];
        _children.ForEach(static motion => motion.Setup());
    }

    public void Execute() => Run(PlayAll());

    async Routine PlayAll()
    {
        await Wait.Seconds(FIRST_DELAY);
        foreach (var motion in _children)
        {
            motion.Play();
            await Wait.Seconds(GAP);
        }
    }
}

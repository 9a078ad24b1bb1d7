namespace Velto;

/// <summary>Lists the charge skills that are being used: the player's come from the right, enemies' from the left.</summary>
public class LabyrinthChargeSkillName : ChargeSkillName
{
    readonly List<LabyrinthChargeSkillNameElement> _shown = [];

    protected override void OnWake() { }

    // One below the other, each as high as it is in this moment.
    protected override void OnLateFrame()
    {
        var y = 0f;
        for (var i = 0; i < _shown.Count; i++)
        {
            if (!_shown[i].IsUse)
            {
                _shown.RemoveAt(i--);
                continue;
            }
            _shown[i].Object.Offset = new(0, -y);
            y += _shown[i].Object.Size.Y;
        }
    }

    public override void ShowChargeSkillName(string skillName, Attribute attr) => Show(skillName, ResolveBgColor(attr), isPlayer: true);

    public override void ShowEnemyChargeSkillName(string skillName) => Show(skillName, ResolveBgColor(Attribute.SELF), isPlayer: false);

    void Show(string skillName, Color color, bool isPlayer)
    {
        var element = InGamePoolObjectManager.Instance.GetPoolObject<LabyrinthChargeSkillNameElement>(Object);
        element.IsUse = element.Object.Active = true;
        element.Initialize(isPlayer);
        element.Show(skillName, color, Object, isPlayer);
        _shown.Add(element);
    }
}

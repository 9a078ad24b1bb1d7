namespace Velto;

/// <summary>The row that collects charge skills of one attribute, and the banner of what they become.</summary>
public class InGameLabyrinthChargeConnect : InGameViewModuleBase
{
    [Scene]
    LabyrinthChargeConnectSlot _slot;

    [Scene]
    LabyrinthChargeConnectLabel _label;

    bool _isExecutingChargeConnect;

    public void Init(Action? onSlotFilled) => _slot.Init(onSlotFilled);

    public void Show() => _slot.Show();

    public void Hide() => _slot.Hide();

    public void OnExecuteChargeSkill(ChargeConnectSlotData skillData)
    {
        if (!_isExecutingChargeConnect)
            _slot.OnExecuteChargeSkill(skillData);
    }

    public void OnExecutedSkillsChanged(IReadOnlyList<ChargeConnectSlotData?>? executedSkills) => _slot.UpdateSlot(executedSkills);

    public void OnChargeConnectReserved(bool isSpecial) => _slot.OnChargeConnectReserved(isSpecial);

    public void OnExecuteChargeConnect(ChargeConnectInfo info, bool isSpecial, Action? onComplete)
    {
        var skill = info.SkillData ?? new SkillData();
        _label.Show(_slot.Object.Position, skill.Attribute, skill.Name, skill.Description, isSpecial, End);
        // Only now: showing has ended the last banner, which clears it.
        _isExecutingChargeConnect = true;

        void End()
        {
            _isExecutingChargeConnect = false;
            onComplete?.Invoke();
        }
    }
}

namespace Velto;

/// <summary>Over an own character in the labyrinth: its hit points, and a pin for each enemy that aims at it. KP and SP are shown elsewhere.</summary>
public class LabyrinthFieldMyCharaStatus : FieldMyCharaStatus
{
    [Scene(4)]
    TargetedMarker[] _targetedMarkers;

    protected override void OnWake() => _hpGauge.Live?.OnValueDownAction += OnDownHp;

    public void OnChangeTargetedCount(int count)
    {
        foreach (var (i, marker) in _targetedMarkers.Index())
            if (i < count)
                marker.Show();
            else
                marker.Hide();
    }

    public override void ChangeIsDead(bool isDead) => _isDead = isDead;

    public override void ChangeKp(int rest) { }

    public override void ChangeSp(float rest) { }

    public override void ChangeExecutableSpAttack(bool executable) { }

    public override void OnChangeCurrentChainSkill(ISkillData? skill) { }

    public override void OnChangeCurrentChainGear(int gear) { }

    public override void OnSpRegenerate(bool isGrowing) { }

    public override void SuccessQuick() { }

    public override void ShowKpShortImage() { }

    public override void HideKpShortImage() { }

    public override void ChainOnKpShortage() { }
}

namespace Velto;

/// <summary>Level and all parameters before and after a change.</summary>
public class DiffStatusContainer : Component
{
    [Scene]
    DiffStatus _pAttack,
        _hp,
        _pDeffence,
        _speed,
        _mAttack,
        _crt,
        _mDefence;

    [Scene]
    LevelContainer _levelContainer;

    protected override void OnWake()
    {
        foreach (
            var (row, key) in (ReadOnlySpan<(DiffStatus, string)>)
                [
                    (_hp, "HP"),
                    (_pAttack, "PHYSICAL_ATTACK"),
                    (_pDeffence, "PHYSICAL_DEFENSE"),
                    (_mAttack, "MAGIC_ATTACK"),
                    (_mDefence, "MAGIC_DEFENSE"),
                    (_crt, "CRITICAL"),
                    (_speed, "SPEED"),
                ]
        )
            row.SetLabel(I18nHelper.Get(key));
        _levelContainer.SetActive(false);
    }

    public void SetLevelInfo(IUserCharacterData data)
    {
        _levelContainer.SetActive(true);
        _levelContainer.UpdateData(data);
    }

    public void SetLevelInfo(IUserWeaponData data)
    {
        _levelContainer.SetActive(true);
        _levelContainer.UpdateData(data);
    }

    public void SetParameter(IParameterData data)
    {
        _pAttack.SetStatus(data.PhysicalAttack);
        _hp.SetStatus(data.Hp);
        _pDeffence.SetStatus(data.PhysicalDefense);
        _speed.SetStatus(data.Speed);
        _mAttack.SetStatus(data.MagicAttack);
        _crt.SetStatus(data.Critical);
        _mDefence.SetStatus(data.MagicDefense);
    }

    /// <param name="progress">How much of the change is shown, from 0 to 1.</param>
    public void ShowAfterParameter(IParameterData after, float progress)
    {
        _pAttack.SetAfterStatus(after.PhysicalAttack, progress);
        _hp.SetAfterStatus(after.Hp, progress);
        _pDeffence.SetAfterStatus(after.PhysicalDefense, progress);
        _speed.SetAfterStatus(after.Speed, progress);
        _mAttack.SetAfterStatus(after.MagicAttack, progress);
        _crt.SetAfterStatus(after.Critical, progress);
        _mDefence.SetAfterStatus(after.MagicDefense, progress);
    }
}

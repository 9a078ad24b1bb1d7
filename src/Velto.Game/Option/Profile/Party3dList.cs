namespace Velto;

/// <summary>A deck at a glance: who is in it and how strong it is.</summary>
public class Party3dList : Component
{
    [Scene]
    Label _totalPower;

    [Scene(4)]
    Chara3dCell[] _charaCellList;

    public void Init(IUserDeckData? data) => UpdateData(data);

    public void UpdateData(IUserDeckData? data)
    {
        UpdateTotalPower(data?.TotalPower ?? 0);
        for (var i = 0; i < _charaCellList.Length; i++)
            _charaCellList[i].Init(data?.CharacterList.GetSafeValue(i));
    }

    public void UpdateTotalPower(int power) => _totalPower.Text = $"{power:N0}";
}

namespace Velto;

/// <summary>The seven battle parameters of a character or a weapon.</summary>
public abstract class ParameterContainer : Component
{
    const float RAISED_CAPTION_Y = 8;

    [Scene]
    protected ParameterText _hp,
        _physicalAttack,
        _speed,
        _physicalDefense,
        _crt,
        _magicalAttack,
        _magicalDefense;

    [Scene]
    Grid _tiles;

    /// <summary>For a narrow and high box: the tiles share the room that there is, and each has its caption above its value.</summary>
    public void FitTiles()
    {
        _tiles.CellSize = (Object.Size + _tiles.Gap) / new Vector2(2, 4) - _tiles.Gap;
        foreach (var tile in Object.Children)
            tile.Children[0].SetAnchoredPosY(RAISED_CAPTION_Y);
    }

    /// <summary>Each counts to its new value; without parameters all are empty.</summary>
    protected void ShowValues(IParameterData? data)
    {
        if (data is null)
        {
            foreach (
                var text in (ReadOnlySpan<ParameterText>)
                    [_hp, _physicalAttack, _physicalDefense, _magicalAttack, _magicalDefense, _crt, _speed]
            )
                text.Text = I18nHelper.Get("EMPTY_LABEL");
            return;
        }
        _hp.Number = data.Hp;
        _physicalAttack.Number = data.PhysicalAttack;
        _physicalDefense.Number = data.PhysicalDefense;
        _magicalAttack.Number = data.MagicAttack;
        _magicalDefense.Number = data.MagicDefense;
        _crt.Number = (int)MathF.Round((float)(data.Critical * 100));
        _speed.Number = data.Speed;
    }

    /// <summary>Writes beside each value what the new one gains or loses.</summary>
    protected void Compare(IParameterData to, IParameterData from, ParameterText.TextViewType type)
    {
        _hp.DoAddParamString(to.Hp, from.Hp, type);
        _physicalAttack.DoAddParamString(to.PhysicalAttack, from.PhysicalAttack, type);
        _physicalDefense.DoAddParamString(to.PhysicalDefense, from.PhysicalDefense, type);
        _magicalAttack.DoAddParamString(to.MagicAttack, from.MagicAttack, type);
        _magicalDefense.DoAddParamString(to.MagicDefense, from.MagicDefense, type);
        _crt.DoAddParamString(to.Critical, from.Critical, type);
        _speed.DoAddParamString(to.Speed, from.Speed, type);
    }
}

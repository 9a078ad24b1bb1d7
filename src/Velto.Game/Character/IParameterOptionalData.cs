namespace Velto;

/// <summary>Battle values to which others can be added.</summary>
public interface IParameterOptionalData
{
    void AddData(IParameterData param);
}

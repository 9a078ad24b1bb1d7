namespace Velto;

[ApiRecord]
public sealed partial class BaseParameterMasterResponseDto
{
    public BaseParameterMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class BaseParameterMasterResponseData
{
    public string base_parameter_id;
    public string name;
    public List<int> parameters;
    public int evolve_bonus;
}

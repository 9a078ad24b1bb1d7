namespace Velto;

public partial class ConditionDataManager
{
    public IConditionSetData? GetConditionSetData(string setId) => throw new NotImplementedException();
}

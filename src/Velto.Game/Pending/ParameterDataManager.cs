namespace Velto;

public partial class ParameterDataManager
{
    public ParameterData GetParameter(string baseParameterId, int level, int hp, int physicalAttack, int physicalDefense, int magicAttack, int magicDefense,
        int speed, int critical, int evolution) => throw new NotImplementedException();
}

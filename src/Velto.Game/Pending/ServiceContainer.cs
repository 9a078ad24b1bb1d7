namespace Velto;

public partial class ServiceContainer
{
    public static WorkManager WorkManager => throw new NotImplementedException();
    public static VeltoMasterToDictionaryManager VeltoMasterToDictionaryManager => throw new NotImplementedException();
}

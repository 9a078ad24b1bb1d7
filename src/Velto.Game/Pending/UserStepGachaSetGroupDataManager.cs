namespace Velto;

public partial class UserStepGachaSetGroupDataManager;

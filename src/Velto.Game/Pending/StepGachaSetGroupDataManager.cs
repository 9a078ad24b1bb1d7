namespace Velto;

public partial class StepGachaSetGroupDataManager;

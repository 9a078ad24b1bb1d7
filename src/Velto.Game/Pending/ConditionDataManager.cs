namespace Velto;

public partial class ConditionDataManager;

namespace Velto;

public partial class HappyBoxDataManager;

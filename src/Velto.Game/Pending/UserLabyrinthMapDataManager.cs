namespace Velto;

public partial class UserLabyrinthMapDataManager;

namespace Velto;

public partial class InGameLabyrinthWave : InGameMainWave;

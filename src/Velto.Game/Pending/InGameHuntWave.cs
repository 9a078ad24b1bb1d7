namespace Velto;

public partial class InGameHuntWave : InGameMainWave;

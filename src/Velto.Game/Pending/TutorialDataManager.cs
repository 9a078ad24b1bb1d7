namespace Velto;

public partial class TutorialDataManager;

namespace Velto;

public partial class TutorialWork : BaseWork;

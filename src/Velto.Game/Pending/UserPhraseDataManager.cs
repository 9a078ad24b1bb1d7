namespace Velto;

public partial class UserPhraseDataManager;

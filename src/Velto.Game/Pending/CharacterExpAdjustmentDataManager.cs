namespace Velto;

public partial class CharacterExpAdjustmentDataManager;

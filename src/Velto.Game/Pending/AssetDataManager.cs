namespace Velto;

public partial class AssetDataManager;

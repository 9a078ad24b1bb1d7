namespace Velto;

public partial class SkeletonProperty : DataAsset;

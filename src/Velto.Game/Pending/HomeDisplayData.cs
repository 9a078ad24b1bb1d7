namespace Velto;

public partial class HomeDisplayData;

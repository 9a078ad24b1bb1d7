namespace Velto;

public partial class ErrorData;

namespace Velto;

[ApiRecord(Form = RecordForm.Map)]
public sealed partial class MaintenanceRequestDto
{
    public string method;
}

[ApiRecord(Form = RecordForm.Map)]
public sealed partial class MaintenanceResponseDto
{
    public MaintenanceResponseData maintenance;
}

[ApiRecord(Form = RecordForm.Map)]
public sealed partial class MaintenanceResponseData
{
    public string content;
    public string maintenance_id;
    public string message;
    public MaintenanceTermResponseData term;
}

[ApiRecord(Form = RecordForm.Map)]
public sealed partial class MaintenanceTermResponseData
{
    public long end;
    public long start;
}

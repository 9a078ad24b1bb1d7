namespace Velto;

[ApiRecord(Form = RecordForm.Map)]
public sealed partial class LogRequestDto
{
    public byte[] data;
    public string id;
}

[ApiRecord(Form = RecordForm.Map)]
public sealed partial class LogResponseDto
{
    public bool success;
}

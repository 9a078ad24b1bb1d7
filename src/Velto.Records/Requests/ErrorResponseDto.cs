namespace Velto;

[ApiRecord(Form = RecordForm.Map)]
public sealed partial class ErrorResponseDto
{
    public string code;
    public int id;
    public string message;
}

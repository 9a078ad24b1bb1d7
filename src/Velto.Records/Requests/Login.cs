namespace Velto;

[ApiRecord(Form = RecordForm.Map)]
public sealed partial class LoginRequestDto
{
    public string device_id;
    public string token;
}

[ApiRecord(Form = RecordForm.Map)]
public sealed partial class LoginResponseDto
{
    public bool initialized;
}

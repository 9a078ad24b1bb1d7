namespace Velto;

[ApiRecord(Form = RecordForm.Map)]
public sealed partial class MasterRequestDto
{
    public MasterRequestData data;
    public string method;
    public int sequence;
}

[ApiRecord(Form = RecordForm.Map)]
public sealed partial class MasterRequestData
{
    public string hash;
    public string key;
}

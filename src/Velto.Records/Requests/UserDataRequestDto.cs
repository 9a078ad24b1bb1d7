namespace Velto;

/// <summary>One call of a batch: its endpoint, its parameters by position, and its place in the batch.</summary>
public class UserDataRequestDto
{
    readonly string _endpoint;

    public UserDataRequestDto() { }

    protected UserDataRequestDto(string endpoint, List<object> data, int sequence)
    {
        _endpoint = endpoint;
        this.data = data;
        this.sequence = sequence;
    }

    /// <summary>An endpoint's own record always reports its endpoint, whatever is set here.</summary>
    public string method { get => _endpoint ?? field; set; }
    public List<object> data { get; set; }
    public int sequence { get; set; }
}

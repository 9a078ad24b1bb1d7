/*
 * Keeps a talk group's name and member ids as one JSON part, "group", which Pack writes and Unpack
 * reads back into Now.
 */
namespace Velto.Server;

/// <summary>Some players who talk among themselves.</summary>
public sealed class Group : Document
{
    public State Now = new();

    internal override IEnumerable<(string Part, byte[] Data)> Pack() => [("group", ToJson(Now))];

    internal override void Unpack(string part, byte[] data) => Now = FromJson<State>(data);

    public sealed class State
    {
        public string Name = "";
        public HashSet<string> Members = [];
    }
}

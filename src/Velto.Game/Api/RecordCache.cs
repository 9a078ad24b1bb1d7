using System.Reflection;

namespace Velto;

/// <summary>Names the change events of a <see cref="RecordCache{T}"/>, one for each slot; {0} stands for the slot's record.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ChangeEventsAttribute(Type slots, string name) : System.Attribute
{
    public Type Slots { get; } = slots;
    public string Name { get; } = name;

    /// <summary>Of a public field for each slot, which is true from its change until a reader clears it; {0} as above.</summary>
    public string? Flag { get; init; }
}

/// <summary>Keeps the last record that arrived for each slot of a set, and tells who wants to know when one is replaced.</summary>
public abstract class RecordCache<T>
    where T : ApiRecord, new()
{
    // Some slots depend on the order in which the others change: it follows the names of their records.
    protected static readonly FieldInfo[] Slots = [.. typeof(T).GetFields().OrderBy(slot => slot.FieldType.Name, StringComparer.Ordinal)];

    readonly Dictionary<string, Action?> _changed = [];

    /// <summary>The same record for the whole run; only its slots are replaced.</summary>
    protected T Record { get; private set; } = new();

    /// <summary>Takes over each slot that has arrived and leaves the others alone. Nothing at all arrives when a call failed.</summary>
    protected void Merge(T? arrived)
    {
        if (arrived is null)
            return;
        foreach (var slot in Slots)
        {
            if (slot.GetValue(arrived) is not ApiRecord record)
                continue;
            slot.SetValue(Record, record);
            Stored(slot.Name, record);
            Raise(_changed.GetValueOrDefault(slot.Name), slot.Name);
        }
    }

    /// <summary>Empties each slot that the records which have arrived won't replace.</summary>
    protected void ForgetAllBut(T arrived)
    {
        foreach (var slot in Slots)
        {
            if (slot.GetValue(Record) is null || slot.GetValue(arrived) is not null)
                continue;
            slot.SetValue(Record, null);
            Raise(_changed.GetValueOrDefault(slot.Name), slot.Name);
        }
    }

    /// <summary>A failure that somebody wants to remember beside the records.</summary>
    public ErrorResponseDto? ErrorData { get; private set; }

    public void SaveErrorData(ErrorResponseDto? errorData) => ErrorData = errorData;

    public void ResetErrorData() => ErrorData = null;

    protected virtual void Stored(string slot, ApiRecord record) { }

    protected void Clear() => Record = new();

    protected void Add(string slot, Action? handler) => _changed[slot] = _changed.GetValueOrDefault(slot) + handler;

    protected void Remove(string slot, Action? handler) => _changed[slot] = _changed.GetValueOrDefault(slot) - handler;

    // One faulty handler must cost neither the others their notice nor the set its later slots.
    protected static void Raise(Action? handlers, string changed)
    {
        foreach (var handler in Delegate.EnumerateInvocationList(handlers))
        {
            try
            {
                handler();
            }
            catch (Exception e)
            {
                Log.Error($"{handler.Method.DeclaringType?.Name}.{handler.Method.Name} failed when '{changed}' changed", e);
            }
        }
    }
}

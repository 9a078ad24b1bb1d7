namespace Velto;

/// <summary>Marks a class whose members travel in the order in which they are declared; its serializer is written at build time.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ApiRecordAttribute : Attribute
{
    public RecordForm Form { get; set; }
}

/// <summary>How a record is written. Both forms are read everywhere.</summary>
public enum RecordForm
{
    /// <summary>Values by position.</summary>
    Array,

    /// <summary>Values under their names, which must be declared in ordinal order.</summary>
    Map,
}

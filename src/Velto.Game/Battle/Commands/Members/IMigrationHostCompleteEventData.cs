namespace Velto;

/// <inheritdoc cref="MigrationHostCompleteEventData"/>
public interface IMigrationHostCompleteEventData : ICommandData;

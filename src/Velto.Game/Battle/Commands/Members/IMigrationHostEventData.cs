namespace Velto;

/// <inheritdoc cref="MigrationHostEventData"/>
public interface IMigrationHostEventData : ICommandData;

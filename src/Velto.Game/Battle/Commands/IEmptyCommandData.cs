namespace Velto;

/// <inheritdoc cref="EmptyCommandData"/>
public interface IEmptyCommandData : ICommandData;

namespace Velto;

/// <inheritdoc cref="ExpireComboCommandData"/>
public interface IExpireComboCommandData : ICommandData;

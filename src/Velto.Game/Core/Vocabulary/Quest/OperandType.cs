namespace Velto;

/// <summary>How the conditions of a set are joined.</summary>
public enum OperandType
{
    OR,
    And,
}

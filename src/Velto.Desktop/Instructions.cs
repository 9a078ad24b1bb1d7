using System.Reflection.Emit;
using Operand = System.Reflection.Emit.OperandType;

namespace Velto.Desktop;

/// <summary>Walks through the instructions of a compiled method: <c>while (code.Next())</c></summary>
ref struct Instructions(byte[] code)
{
    const byte FIRST_OF_TWO = 0xFE;

    static readonly Dictionary<short, OpCode> All = typeof(OpCodes)
        .GetFields()
        .Select(static field => (OpCode)field.GetValue(null)!)
        .ToDictionary(static code => code.Value);

    int _operand,
        _next;

    public OpCode Current { get; private set; }

    /// <summary>What the instruction names: a method, a field, a type or a text of its module.</summary>
    public readonly int Token => BitConverter.ToInt32(code, _operand);

    public bool Next()
    {
        if (_next >= code.Length)
            return false;
        var value = code[_next++];
        Current = All[value == FIRST_OF_TWO ? (short)(value << 8 | code[_next++]) : value];
        _operand = _next;
        _next += Current.OperandType switch
        {
            Operand.InlineNone => 0,
            Operand.ShortInlineBrTarget or Operand.ShortInlineI or Operand.ShortInlineVar => 1,
            Operand.InlineVar => 2,
            Operand.InlineI8 or Operand.InlineR => 8,
            Operand.InlineSwitch => 4 + 4 * BitConverter.ToInt32(code, _operand),
            _ => 4,
        };
        return true;
    }
}

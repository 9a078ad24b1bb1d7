using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Text;

namespace Velto.Generators;

/// <summary>All that the generator keeps of a family: plain values, so that an edit elsewhere writes nothing anew.</summary>
sealed record Family(string Name, string? Source, Registration? Registration, Values<CommandRecord> Commands, Values<Fault> Faults);

sealed record Registration(string Loader, int Order, string Name, string Controller);

/// <param name="IsElsewhere">A referenced assembly has the record already.</param>
sealed record CommandRecord(string Name, string? Argument, string Family, Place Place, bool IsElsewhere);

sealed record Fault(DiagnosticDescriptor Rule, Place Place, Values<string> Arguments)
{
    public Diagnostic ToDiagnostic() => Diagnostic.Create(Rule, Place.ToLocation(), Arguments.ToArray<object>());
}

sealed record Place(string File, TextSpan Span, LinePositionSpan Lines)
{
    public static Place Of(ISymbol symbol)
    {
        var location = symbol.Locations[0];
        return new(location.SourceTree?.FilePath ?? "", location.SourceSpan, location.GetLineSpan().Span);
    }

    public Location ToLocation() => Location.Create(File, Span, Lines);

    public override string ToString() => $"{System.IO.Path.GetFileName(File)}({Lines.Start.Line + 1})";
}

/// <summary>A list that equals another one with equal items.</summary>
sealed class Values<T>(IEnumerable<T> items) : IEquatable<Values<T>>, IEnumerable<T>
{
    readonly T[] _items = items.ToArray();

    public bool Equals(Values<T>? other) => other is not null && _items.SequenceEqual(other._items);

    public override bool Equals(object? other) => Equals(other as Values<T>);

    public override int GetHashCode() => _items.Length == 0 ? 0 : _items[0]!.GetHashCode() * 31 + _items.Length;

    public IEnumerator<T> GetEnumerator() => ((IEnumerable<T>)_items).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}

using System;
using System.Collections.Generic;
using System.Linq;
using Microsoft.CodeAnalysis;

namespace Velto.Generators;

/// <summary>Reads the declaration of a family from its view-model class.</summary>
static class FamilyReader
{
    const string Suffix = "ViewModel";
    static readonly SymbolDisplayFormat TypeFormat = SymbolDisplayFormat.FullyQualifiedFormat.WithMiscellaneousOptions(
        SymbolDisplayFormat.FullyQualifiedFormat.MiscellaneousOptions
            | SymbolDisplayMiscellaneousOptions.IncludeNullableReferenceTypeModifier
    );

    public static Family Read(INamedTypeSymbol type, Compilation compilation)
    {
        var faults = new List<Fault>();
        var name = type.Name.EndsWith(Suffix) ? type.Name.Substring(0, type.Name.Length - Suffix.Length) : "";
        if (name == "" || !IsViewModel(type) || type.ContainingType is not null || type.IsGenericType || !IsPartial(type))
        {
            faults.Add(new(Rules.Shape, Place.Of(type), new([type.Name, name == "" ? type.Name : name])));
            return new(type.Name, null, null, new([]), new(faults));
        }

        var text = new FamilyText
        {
            Name = name,
            Namespace = type.ContainingNamespace.IsGlobalNamespace ? "" : type.ContainingNamespace.ToDisplayString(),
            Accessibility = type.DeclaredAccessibility == Accessibility.Public ? "public" : "internal",
            HasConstructor = type.InstanceConstructors.Any(static c => !c.IsImplicitlyDeclared),
        };
        var own = text.Namespace == "" ? "" : text.Namespace + ".";
        var family = AttributeOf(type, "FamilyAttribute")!;
        text.HasController = compilation.GetTypeByMetadataName(own + name + "Controller") is not null;
        text.HasView = compilation.GetTypeByMetadataName(own + name + "View") is not null;
        text.View = ViewOf(family);

        for (var up = type.BaseType; up is not null && text.Parent is null; up = up.BaseType)
            if (AttributeOf(up, "FamilyAttribute") is { } above)
            {
                text.Parent = up.ToDisplayString(SymbolDisplayFormat.FullyQualifiedFormat);
                text.Parent = text.Parent.Substring(0, text.Parent.Length - Suffix.Length);
                text.ParentView = ViewOf(above) ?? text.Parent + "View";
            }
        text.ParentView ??= "global::Velto.View";
        text.ParentController =
            text.Parent is not null ? text.Parent + "Controller"
            : compilation.GetTypeByMetadataName("Velto.Controller") is not null ? "global::Velto.Controller"
            : "global::Velto.FamilyController";

        var commands = new List<CommandRecord>();
        foreach (var member in type.GetMembers())
            switch (member)
            {
                case IPropertySymbol { IsPartialDefinition: true, PartialImplementationPart: null } property:
                    ReadProperty(property, text, faults);
                    break;
                case IPropertySymbol when AttributeOf(member, "BoundAttribute") is not null:
                    faults.Add(
                        new(
                            Rules.Member,
                            Place.Of(member),
                            new([member.Name, "a partial property: 'public partial T " + member.Name + " { get; set; }'"])
                        )
                    );
                    break;
                case IMethodSymbol method when AttributeOf(member, "CommandAttribute") is { } attribute:
                    ReadCommand(method, attribute, name, compilation, text, commands, faults);
                    break;
            }

        var order = Named(family, "Order")?.Value as int? ?? 0;
        var loader = Named(family, "Loader")?.Value as string;
        return new(
            own + name,
            text.Write(),
            loader is null || type.IsAbstract ? null : new(loader, order, name, $"global::{own}{name}Controller"),
            new(commands),
            new(faults)
        );
    }

    static void ReadProperty(IPropertySymbol property, FamilyText text, List<Fault> faults)
    {
        var of = property.Type.ToDisplayString(TypeFormat);
        var isBound = AttributeOf(property, "BoundAttribute") is not null;
        if (property.Type is INamedTypeSymbol { Name: "ObservableList", TypeArguments.Length: 1 } list)
        {
            if (property.SetMethod is not null)
                faults.Add(
                    new(Rules.Member, Place.Of(property), new([property.Name, "a list without 'set': the list stays, its items change"]))
                );
            else
                text.Lists.Add(
                    new(property.Name, of, list.TypeArguments[0].ToDisplayString(TypeFormat), IsViewModel(list.TypeArguments[0]), isBound)
                );
        }
        else if (property.GetMethod is null || property.SetMethod is not { IsInitOnly: false })
            faults.Add(new(Rules.Member, Place.Of(property), new([property.Name, "a property with 'get' and 'set'"])));
        else
            text.Properties.Add(
                new(
                    property.Name,
                    of,
                    property.Type.ToDisplayString(SymbolDisplayFormat.FullyQualifiedFormat),
                    IsViewModel(property.Type),
                    isBound
                )
            );
    }

    static void ReadCommand(
        IMethodSymbol method,
        AttributeData attribute,
        string family,
        Compilation compilation,
        FamilyText text,
        List<CommandRecord> commands,
        List<Fault> faults
    )
    {
        const string prefix = "Execute";
        if (
            !method.Name.StartsWith(prefix)
            || method.Name == prefix
            || !method.ReturnsVoid
            || method.Parameters.Length > 1
            || !method.IsPartialDefinition
            || method.IsGenericMethod
            || method.Parameters.Any(static p => p.RefKind != RefKind.None)
        )
        {
            faults.Add(
                new(
                    Rules.Member,
                    Place.Of(method),
                    new([method.Name, "a command: 'public partial void ExecuteName(T arg)', with one argument or none"])
                )
            );
            return;
        }
        var name = method.Name.Substring(prefix.Length);
        var argument = method.Parameters.FirstOrDefault();
        var of = argument?.Type.ToDisplayString(TypeFormat);
        text.Commands.Add(new(name, of, argument?.Name, Named(attribute, "Published")?.Value is true));
        commands.Add(
            new(name, of, family, Place.Of(method), compilation.GetTypeByMetadataName($"Velto.Screens.{name}Command") is not null)
        );
    }

    static bool IsPartial(INamedTypeSymbol type) =>
        type.DeclaringSyntaxReferences.Any(static r =>
            r.GetSyntax() is Microsoft.CodeAnalysis.CSharp.Syntax.ClassDeclarationSyntax c
            && c.Modifiers.Any(static m => m.Text == "partial")
        );

    static bool IsViewModel(ITypeSymbol? type)
    {
        for (; type is not null; type = type.BaseType)
            if (type is { Name: "ViewModel", ContainingNamespace.Name: "Velto" })
                return true;
        return false;
    }

    static string? ViewOf(AttributeData family) =>
        (Named(family, "View")?.Value as ITypeSymbol)?.ToDisplayString(SymbolDisplayFormat.FullyQualifiedFormat);

    static AttributeData? AttributeOf(ISymbol symbol, string name) =>
        symbol.GetAttributes().FirstOrDefault(a => a.AttributeClass is { ContainingNamespace.Name: "Velto" } found && found.Name == name);

    static TypedConstant? Named(AttributeData attribute, string name)
    {
        foreach (var argument in attribute.NamedArguments)
            if (argument.Key == name)
                return argument.Value;
        return null;
    }
}

using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Velto.Generators;

namespace Velto.Tests;

public class FamilyGeneratorTests
{
    static readonly CSharpParseOptions Options = new(LanguageVersion.Preview);
    static readonly MetadataReference[] References =
    [
        .. ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!)
            .Split(Path.PathSeparator)
            .Where(static file =>
                Path.GetFileName(file) is var name
                && (name.StartsWith("System.", StringComparison.Ordinal) || name is "R3.dll" or "Velto.Engine.dll" or "netstandard.dll")
            )
            .Select(static file => MetadataReference.CreateFromFile(file)),
    ];

    static SyntaxTree Parse(string file, string declaration) =>
        CSharpSyntaxTree.ParseText($"namespace Velto;\n{declaration}", Options, file);

    static CSharpCompilation Compile(params SyntaxTree[] files) =>
        CSharpCompilation.Create(
            "Trial",
            files,
            References,
            new(OutputKind.DynamicallyLinkedLibrary, nullableContextOptions: NullableContextOptions.Enable)
        );

    [Theory]
    [InlineData("public partial class Lost : ViewModel;", "VLT010", "LostViewModel")]
    [InlineData("public class LostViewModel(EventAggregator e) : ViewModel(e);", "VLT010", "public partial class LostViewModel")]
    // csharpier-ignore
    [InlineData("public partial class LostViewModel : ViewModel { [Bound] public int Count { get; set; } }", "VLT011", "public partial T Count")]
    // csharpier-ignore
    [InlineData("public partial class LostViewModel : ViewModel { [Bound] public partial int Count { get; } }", "VLT011", "'get' and 'set'")]
    [InlineData("public partial class LostViewModel : ViewModel { [Command] public partial void Go(); }", "VLT011", "ExecuteName")]
    // csharpier-ignore
    [InlineData("public partial class LostViewModel : ViewModel { [Command] public partial void ExecuteMove(string way); }", "VLT012", "A.cs(2)")]
    public void AWrongDeclarationIsNamedWithItsRemedy(string declaration, string id, string says)
    {
        var compilation = Compile(
            Parse(
                "A.cs",
                "[Family(Loader = \"A\")] public partial class GoodViewModel : ViewModel { [Command] public partial void ExecuteMove(int way); }"
            ),
            Parse("B.cs", $"[Family(Loader = \"B\")] {declaration}")
        );
        var found = CSharpGeneratorDriver.Create(new Families()).RunGenerators(compilation).GetRunResult().Diagnostics;
        var fault = Assert.Single(found);
        Assert.Equal((id, "B.cs"), (fault.Id, fault.Location.GetLineSpan().Path));
        Assert.Contains(says, fault.GetMessage());
    }

    [Fact]
    public void AnEditElsewhereWritesNothingAnew()
    {
        var family = Parse(
            "A.cs",
            "[Family(Loader = \"A\")] public partial class GoodViewModel : ViewModel { [Bound] public partial string? Name { get; set; } }"
        );
        var other = Parse("B.cs", "class Other;");
        var driver = CSharpGeneratorDriver
            .Create(
                [new Families().AsSourceGenerator()],
                parseOptions: Options,
                driverOptions: new(default, trackIncrementalGeneratorSteps: true)
            )
            .RunGeneratorsAndUpdateCompilation(Compile(family, other), out var whole, out _);
        Assert.Empty(whole.GetDiagnostics().Where(static d => d.Severity == DiagnosticSeverity.Error));

        var again = driver.RunGenerators(Compile(family, Parse("B.cs", "class Other { int _more; }"))).GetRunResult().Results[0];
        Assert.All(
            again.TrackedOutputSteps.SelectMany(static step => step.Value).SelectMany(static step => step.Outputs),
            static output => Assert.Equal(IncrementalStepRunReason.Cached, output.Reason)
        );
    }
}

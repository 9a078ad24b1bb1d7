/*
 * Checks that code handed to AheadCompiler runs without a single method being compiled at its
 * first call, by comparing the runtime's count before and after.
 */
using System.Reflection;
using System.Runtime;
using Velto.Desktop;

namespace Velto.Tests;

public class AheadCompilerTests
{
    readonly record struct Box(string Owner, int Weight);

    static class Cellar
    {
        /// <summary>
        /// Boxes above weight 1 make 3 + 2 = 5, and two owners make 7.
        /// </summary>
        static readonly Box[] Boxes = [new("Aria", 3), new("Bram", 1), new("Aria", 2)];

        public static int Weigh()
        {
            var heaviest = new Dictionary<string, Box>();
            foreach (var box in Boxes)
                if (!heaviest.TryGetValue(box.Owner, out var known) || known.Weight < box.Weight)
                    heaviest[box.Owner] = box;
            return Total(Boxes.Where(static box => box.Weight > 1), static box => box.Weight) + heaviest.Count;
        }

        static int Total<T>(IEnumerable<T> things, Func<T, int> weight)
        {
            var total = 0;
            foreach (var thing in new List<T>(things))
                total += weight(thing);
            return total;
        }
    }

    [Fact]
    public void WhatIsCompiledAheadWaitsForNoCompiler()
    {
        // The lambdas live in nested types, so these are handed over as well.
        AheadCompiler.Compile([typeof(Cellar), .. typeof(Cellar).GetNestedTypes(BindingFlags.NonPublic)]);
        // Counted for this thread only, because other tests compile beside this one.
        var before = JitInfo.GetCompiledMethodCount(currentThread: true);
        var weight = Cellar.Weigh();
        var compiled = JitInfo.GetCompiledMethodCount(currentThread: true) - before;
        Assert.Equal(7, weight);
        Assert.Equal(0, compiled);
    }
}

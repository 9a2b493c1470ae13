/*
 * Discovers theory cases so that each one runs in a test collection of its own. xUnit runs the
 * tests within a collection one after another and different collections in parallel; the
 * discoverer therefore rebuilds class and method around a new collection before the base class
 * creates the case.
 */
using System.Runtime.CompilerServices;
using Xunit.Sdk;
using Xunit.v3;

namespace Casino.Tests.Hands;

/// <summary>A theory whose cases run beside one another and beside all other tests: each gets a collection of its own.</summary>
[XunitTestCaseDiscoverer(typeof(Discoverer))]
public sealed class SideBySideAttribute([CallerFilePath] string? sourceFilePath = null, [CallerLineNumber] int sourceLineNumber = -1)
    : TheoryAttribute(sourceFilePath, sourceLineNumber)
{
    sealed class Discoverer : TheoryDiscoverer
    {
        protected override ValueTask<IReadOnlyCollection<IXunitTestCase>> CreateTestCasesForDataRow(
            ITestFrameworkDiscoveryOptions options, IXunitTestMethod method, ITheoryAttribute theory, ITheoryDataRow row, object?[] arguments)
        {
            // The false leaves parallel running on. The arguments in the name keep the collections
            // of one method's cases apart.
            var collection = new XunitTestCollection(method.TestClass.TestCollection.TestAssembly, null, false, $"{method.MethodName} {string.Join(' ', arguments)}");
            // A method finds its collection through its class, so both must be wrapped anew.
            var alone = new XunitTestMethod(new XunitTestClass(method.TestClass.Class, collection), method.Method, method.TestMethodArguments);
            return base.CreateTestCasesForDataRow(options, alone, theory, row, arguments);
        }
    }
}

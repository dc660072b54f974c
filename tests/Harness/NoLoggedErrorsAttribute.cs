using System.Reflection;
using Xunit.v3;

namespace Quendrix.Harness;

/// <summary>Tests with a window fail at their end when an error was logged that they didn't expect.</summary>
[AttributeUsage(AttributeTargets.Assembly | AttributeTargets.Class)]
public sealed class NoLoggedErrorsAttribute : BeforeAfterTestAttribute
{
    public override void Before(MethodInfo methodUnderTest, IXunitTest test) => ErrorLog.Begin();

    public override void After(MethodInfo methodUnderTest, IXunitTest test) => ErrorLog.Finish();
}

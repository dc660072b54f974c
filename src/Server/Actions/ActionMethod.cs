using System.Reflection;
using Newtonsoft.Json.Linq;
using Quendrix.Model.Wire;
using Quendrix.Server.Data;

namespace Quendrix.Server.Actions;

/// <summary>A feature's method as an action: checks who asks and turns the request's values into its parameters.</summary>
internal sealed class ActionMethod(MethodInfo method)
{
    private readonly ParameterInfo[] parameters = method.GetParameters();
    private readonly bool[] optional = [.. method.GetParameters().Select(IsOptional)];
    private readonly bool takesAnyClub = method.IsDefined(typeof(AnyClubAttribute));

    public bool NeedsLogin { get; } = !method.IsDefined(typeof(BeforeLoginAttribute));

    /// <summary>The action's parameters. It takes its time with long ones, so it comes before the job on the store.</summary>
    public object?[] Read(JObject values) => [.. parameters.Select((parameter, i) => Read(parameter, optional[i], values))];

    public object Run(Work work, Session session, JObject values, object?[] arguments)
    {
        var feature = (Feature)Activator.CreateInstance(method.DeclaringType!)!;
        feature.Begin(work, session);
        if (NeedsLogin)
        {
            feature.CheckSender(values, takesAnyClub);
            feature.SettleWorld();
        }
        var reply = method.Invoke(feature, BindingFlags.DoNotWrapExceptions, null, arguments, null)!;
        return NeedsLogin && reply is ServerReply answer ? feature.Complete(answer) : reply;
    }

    private static object? Read(ParameterInfo parameter, bool optional, JObject values)
    {
        var value = values.GetValue(parameter.Name!, StringComparison.OrdinalIgnoreCase);
        if (value is null or { Type: JTokenType.Null })
        {
            Refusal.If(!optional, $"The request lacks \"{parameter.Name}\".");
            return parameter.HasDefaultValue ? parameter.DefaultValue : null;
        }

        Refusal.If(HasGap(value), $"The request's \"{parameter.Name}\" has an empty entry.");
        try
        {
            return NetworkSerialization.Read(value, parameter.ParameterType);
        }
        catch (Exception)
        {
            throw new Refusal($"The request's \"{parameter.Name}\" can't be read.");
        }
    }

    private static bool HasGap(JToken value) => value is JContainer container
        && container.DescendantsAndSelf().OfType<JArray>().Any(static list => list.Any(static entry => entry.Type == JTokenType.Null));

    private static bool IsOptional(ParameterInfo parameter) =>
        parameter.HasDefaultValue || new NullabilityInfoContext().Create(parameter).WriteState == NullabilityState.Nullable;
}

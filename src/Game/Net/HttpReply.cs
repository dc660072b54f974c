using Newtonsoft.Json.Linq;
using Quendrix.Engine.Platform;

namespace Quendrix.Game.Net;

/// <summary>Reads the answers of the HTTP end points, whose flag is "success".</summary>
internal static class HttpReply
{
    public static Reply Read(WebReply answer)
    {
        try
        {
            var values = JObject.Parse(answer.Text);
            return new Reply(answer.IsSuccess && (values.Value<bool?>("success") ?? false), values);
        }
        catch (Exception)
        {
            return Reply.Failed(answer.Error);
        }
    }
}

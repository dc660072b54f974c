using System.Text;

namespace Quendrix.Engine.Drawing;

/// <summary>The first SVG takes 300 ms, as its reader has to be compiled. That is done beside the start of the program.</summary>
internal static class SvgWarmUp
{
    private const string Sample =
        """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><g fill="none"><path fill="#fff" d="M0 0h9v9z"/></g></svg>""";

    private static readonly Task Reading = Task.Run(static () => VectorSprite.Load(new MemoryStream(Encoding.UTF8.GetBytes(Sample))));

    public static void Start() => _ = Reading;

    /// <summary>The reader sets itself up on its first use, so nobody else may use it until then.</summary>
    public static void Finish() => Reading.Wait();
}

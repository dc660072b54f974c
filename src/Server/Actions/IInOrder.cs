namespace Quendrix.Server.Actions;

/// <summary>One of several that do their work one after the other, as a later one may need what an earlier one has done.</summary>
internal interface IInOrder
{
    /// <summary>The lowest comes first. Steps of ten leave room for others.</summary>
    int Order { get; }
}

namespace Quendrix.Engine.Nodes;

/// <summary>A node of which a stage has one at a time. <see cref="Stage.The{T}"/> finds it from anywhere.</summary>
public interface IOneOfAKind;

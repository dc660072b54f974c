using Quendrix.Model.Wire;

namespace Quendrix.Model.Account;

/// <summary>Whether a club has this name already.</summary>
public sealed record ClubNameReply(bool Exist) : ServerReply;

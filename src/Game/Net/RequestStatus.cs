namespace Quendrix.Game.Net;

public enum RequestStatus
{
    /// <summary>Waits in the queue.</summary>
    Idle,

    /// <summary>Sent; its reply is awaited.</summary>
    Start,

    /// <summary>Its reply was delivered, or its failure.</summary>
    Finish,
}

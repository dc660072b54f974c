using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Quendrix.Engine.Platform;

/// <summary>Some systems hold the event queue while the player drags the window's edge. This draws frames meanwhile.</summary>
internal sealed unsafe class LiveResize : IDisposable
{
    private readonly GCHandle self;

    public LiveResize(Action frame)
    {
        self = GCHandle.Alloc(frame);
        SDL_AddEventWatch(&Watch, GCHandle.ToIntPtr(self));
    }

    public void Dispose()
    {
        SDL_RemoveEventWatch(&Watch, GCHandle.ToIntPtr(self));
        self.Free();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool Watch(nint frame, SDL_Event* happened)
    {
        if (happened->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && happened->window.data1 == 1)
            ((Action)GCHandle.FromIntPtr(frame).Target!)();
        return true;
    }
}

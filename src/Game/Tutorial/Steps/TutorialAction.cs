using Quendrix.Game.Tutorial.Guiding;

namespace Quendrix.Game.Tutorial.Steps;

/// <summary>Something that happens in a step. Its properties are what the script says of it; the script names it by its class.</summary>
internal abstract class TutorialAction
{
    private TutorialMachine machine = null!;
    private float wait;

    /// <summary>So many seconds pass before it begins.</summary>
    public float Delay { get; init; }

    public bool IsFinished { get; private set; }

    protected IGuide Guide => machine.Guide;

    /// <summary>Null where a page of the running game is explained.</summary>
    protected TutorialPlay? Scene => machine.Scene;

    public void Enter(TutorialMachine machine)
    {
        this.machine = machine;
        wait = Delay;
        if (wait <= 0) OnEnter();
    }

    public void Update(float seconds)
    {
        if (wait <= 0) OnUpdate(seconds);
        else if ((wait -= seconds) <= 0) OnEnter();
    }

    /// <summary>Each frame until it has finished.</summary>
    protected virtual void OnUpdate(float seconds)
    {
    }

    /// <summary>The step is left, whether this has finished or not.</summary>
    public virtual void OnExit()
    {
    }

    /// <summary>It failed, and nobody waits for it.</summary>
    public void GiveUp() => Finish();

    protected abstract void OnEnter();

    protected void Finish() => IsFinished = true;

    /// <summary>Nobody hears it once the step is left.</summary>
    protected void Send(string happened) => machine.Send(happened, this);
}

namespace Quendrix.Game.Training;

/// <summary>How one part of the training page takes the place of another.</summary>
internal enum Transition { MOVE_FROM_LEFT, MOVE_FROM_RIGHT, MOVE_FROM_BOTTOM, MOVE_FROM_TOP, FADE }

namespace Quendrix.Game;

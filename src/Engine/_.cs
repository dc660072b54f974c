namespace Quendrix.Engine;

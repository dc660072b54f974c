namespace Quendrix.Harness;

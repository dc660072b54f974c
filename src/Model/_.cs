namespace Quendrix.Model;

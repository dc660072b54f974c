namespace Quendrix.Model.Training;

public enum Intensity { VeryLight, Light, Medium, Heavy, VeryHeavy }

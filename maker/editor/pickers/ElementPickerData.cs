namespace Redactor;

/// <summary>An element to choose: the layer that it goes to, and its size when there is no choice.</summary>
public sealed record ElementPickerData(ElementType ElementType, Layer Layer = Layer.Match, ComplexElementType Size = ComplexElementType.NULL);

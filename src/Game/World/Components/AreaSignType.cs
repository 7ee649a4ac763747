/*
 * SplitAreaChoiceNC stores one of these; Wooden, being 0, is also the default value.
 */
namespace Emberway;

public enum AreaSignType
{
    Wooden = 0,
}

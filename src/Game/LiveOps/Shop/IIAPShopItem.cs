namespace Emberway;

/// <summary>An offer that can stand in a list beside offers of other kinds.</summary>
public interface IIAPShopItem;

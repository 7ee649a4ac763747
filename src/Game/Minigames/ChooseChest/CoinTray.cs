namespace Emberway;

/// <summary>A cushion for a coin that hasn't been added to the score yet.</summary>
public sealed class CoinTray
{
    readonly ChooseChestVisualDefs visualDefs;
    readonly Vector3 _position;
    Living<GenEffect> _tray;
    Living<GenEffect> _coin;

    public CoinTray(Vector3 position, ChooseChestVisualDefs visualDefs)
    {
        (_position, this.visualDefs) = (position, visualDefs);
        _tray = Game.CreateGenEffect(position.Vec2(), GenEffectType.ChooseChest_Tray);
    }

    public Vector3 WorldPosition => _position;

    public void CollectedCoin()
    {
        _coin = Game.CreateGenEffect((_position + visualDefs.coinTrayCoinOffset).Vec2(), GenEffectType.ChooseChest_TrayCoin);
        Audio.PlaySound(SoundFXType.MinigameChestCoinAppearInTray);
    }

    public void DestroyCoin()
    {
        Audio.PlaySound(SoundFXType.MinigameChestCoinRemoveFromTray);
        GenEffect.IfNotNullKill(ref _coin);
    }

    public void Cleanup()
    {
        GenEffect.IfNotNullKill(ref _coin);
        GenEffect.IfNotNullKill(ref _tray);
    }
}

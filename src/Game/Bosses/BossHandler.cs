namespace Emberway;

/// <summary>What a boss does. His monster asks it instead of a state list.</summary>
public partial class BossHandler : Component
{
    public Monster monster = null!;
    public bool blocking;
    /// <summary>Where the hero is held.</summary>
    public Bounds bounds;
    public bool playerSeen;

    public event Action? OnBossDeath;

    public virtual bool Invincible => false;

    /// <summary>Each time the handler is taken for a fight.</summary>
    public virtual void Awake() { }

    public virtual void Init(Monster monster, MonsterDef monsterDef, BossDef bossDef) => this.monster = monster;

    public virtual void Tick(float dt) { }

    protected void TellDeath() => OnBossDeath?.Invoke();

    /// <summary>True when he turns the blow aside.</summary>
    public virtual bool TryParry(DamageData damageData) => false;
}

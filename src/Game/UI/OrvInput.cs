namespace Emberway;

/// <summary>Tells a view what is written in the field beside it.</summary>
public sealed class OrvInput : Component
{
    UIInput? field;

    public Action? submitCallback;
    public Action? changeCallback;

    protected override void OnCreate()
    {
        field = Object.Get<UIInput>();
        if (field is null)
            return;
        field.Submitted += OnSubmit;
        field.Changed += OnChange;
    }

    void OnSubmit() => submitCallback?.Invoke();

    void OnChange() => changeCallback?.Invoke();
}

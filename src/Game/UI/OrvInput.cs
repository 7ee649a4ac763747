namespace Emberway;

/// <summary>Reports the text of the input field on the same object to a view.</summary>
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

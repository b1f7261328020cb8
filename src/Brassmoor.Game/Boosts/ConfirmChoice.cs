using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The button below a few cards. Until the player has taken one of them, it invites him to.</summary>
sealed class ConfirmChoice : Node
{
    readonly Label invitation = new(Type.Name) { LetterSize = 92, LetterColour = Ink.Soft, Text = "Pick one!", Wraps = false };

    public ConfirmChoice(LocText caption, Action confirm)
    {
        Box = Box.Centre(720, 190);
        Children = [invitation, Button = new(caption, confirm) { Box = Box.Fill, Caption = { LetterSize = 108 } }];
    }

    public GreenButton Button { get; }

    public bool HasChoice
    {
        set
        {
            if (value && invitation.IsActive && IsRunning)
                Motion.Play(Animations.AnimateZoomIn(Button));
            (invitation.IsActive, Button.IsActive) = (!value, value);
        }
    }
}

using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The first thing that a new player reads. The game begins when he agrees.</summary>
public sealed class ConsentDialogScript : BaseDialogScript
{
    /// <summary>It stands low: the name of the game is to be seen above it.</summary>
    public ConsentDialogScript()
    {
        Box = Box.At(new(0.5f, 0), 1200, 900, 0, 620);
        Content =
        [
            new Label(Type.Body)
            {
                LetterSize = 74,
                Text = "I have read and agree to the <color=!gems>Terms of Service</color> and <color=!gems>Privacy Policy</color>.",
            },
            new Node
            {
                Box = Box.Row(176),
                Children =
                [
                    new BlueButton("Terms of Service", () => this.Town.GUI.ActivateOkDialog(Agreements.TermsOfService))
                    {
                        Box = Box.Centre(530, 176, -277), Caption = { LetterSize = 64 },
                    },
                    new BlueButton("Privacy Policy", () => this.Town.GUI.ActivateOkDialog(Agreements.PrivacyPolicy))
                    {
                        Box = Box.Centre(530, 176, 277), Caption = { LetterSize = 64 },
                    },
                ],
            },
            new GreenButton("Ok", Accept) { Box = Box.Centre(720, 200), Caption = { LetterSize = 108 } },
        ];
        Add(new Image(Pictures.Large(SpriteManager.map)) { Box = Box.At(new(0.5f, 1), 260, 260, 0, 8), IgnoresTouches = true });
    }

    /// <summary>It must be answered.</summary>
    protected internal override void HandleAndroidBackButton() { }

    void Accept()
    {
        this.Town.Client.hasAcceptedTermsAndPrivacyPolicy = true;
        this.Town.Client.Save();
        Close();
    }
}

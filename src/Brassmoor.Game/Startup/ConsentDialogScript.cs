using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The first thing that a new player reads. The game begins when he agrees.</summary>
public sealed class ConsentDialogScript : BaseDialogScript
{
    internal static readonly GenericDialogOkType
        TermsOfService = new("Terms of Service",
            "Brassmoor is a game for your own pleasure. Play it as long and as often as you like, on as many machines as you like.\n\n"
            + "Nothing in it costs real money. We can't promise that nothing ever breaks.")
        { IsPage = true },
        PrivacyPolicy = new("Privacy Policy",
            "Your game is stored in a folder on this computer, and nowhere else. The game's server runs inside the game itself.\n\n"
            + "If you enter the address of another server in the options file, your saved game, the name and kind of this computer and reports "
            + "of errors are sent there too.\n\n"
            + "Besides your saved game there is no record of what you do. Only if you write \"Analytics\": true in the options file, the game keeps "
            + "one in the file analytics.jsonl beside it, and sends it nowhere.")
        { IsPage = true };

    /// <summary>It stands low: the name of the game is to be seen above it.</summary>
    public ConsentDialogScript()
    {
        Box = Box.At(new(0.5f, 0.24f), 1200, 900);
        Content =
        [
            new Label(Type.Body)
            {
                LetterSize = 74,
                Text = "I have read and agree to the <color=!gems>Terms of Service</color> and <color=!gems>Privacy Policy</color>.",
            },
            new Node
            {
                Box = Box.Row(150),
                Children =
                [
                    new BlueButton("Terms of Service", () => Read(TermsOfService)) { Box = Box.Centre(530, 150, -277), Caption = { LetterSize = 64 } },
                    new BlueButton("Privacy Policy", () => Read(PrivacyPolicy)) { Box = Box.Centre(530, 150, 277), Caption = { LetterSize = 64 } },
                ],
            },
            new GreenButton("Ok", Accept) { Box = Box.Centre(720, 200), Caption = { LetterSize = 108 } },
        ];
        Add(new Image(Pictures.Large(SpriteManager.map)) { Box = Box.At(new(0.5f, 1), 260, 260, 0, 8), IgnoresTouches = true });
    }

    /// <summary>It must be answered.</summary>
    protected internal override void HandleAndroidBackButton() { }

    void Read(GenericDialogOkType text) => this.Town.GUI.ActivateOkDialog(text);

    void Accept()
    {
        this.Town.Client.hasAcceptedTermsAndPrivacyPolicy = true;
        this.Town.Client.Save();
        Close();
    }
}

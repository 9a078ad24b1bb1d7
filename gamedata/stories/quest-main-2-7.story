// The Small Print. The Front.
summary: Vela reads the great carving aloud. It is the back of a pawn ticket, in her own hand.

> stage stage_battle_002_M00; VELA at -0.3 0 0 turn 175; AMBREL at 0.8 0 0.1 turn 195; GARRIK at 1.7 0 -0.2 turn 205; TIBB at -1.3 0 0.4 turn 160; camera wide; music bgm_common_010; fade in 1
The Front. It is swept. It is quiet. Behind the glowing stone, something very large is asleep.
TIBB [normal, lookup_ready]: "The Bearer shall come before the Keeper." Ooh. It's got capitals.
AMBREL [normal, bow_ready]: "What was pledged shall be redeemed." We say it on birthdays.
GARRIK [normal, question_ready]: "No change given." That part has the ring of wisdom.
VELA [normal, lookdown_ready]: That part has the ring of a shop.
> music off; VELA turns 6; AMBREL turns -16; GARRIK turns -24; TIBB turns 24; camera VELA
VELA [close_eyes]: It is the back of a ticket. Conditions of business.
VELA: Somebody found half of one in a hedge, and carved it.
TIBB [normal, question_ready, !question]: How do you know?
VELA [sad, lookdown_ready]: That is my seven.
She pushes the hat back a little. Nobody has ever seen her touch it.
There is a pencil behind her ear.
VELA [sad, talk_ready]: I was night clerk at the Old Keep. I have never called a star. I called numbers.
VELA [sad]: I wrote that. Nine miles of people have waited sixteen years for my small print.
? "You couldn't have known." -> known
? "Tell Ambrel." -> tell
#known
VELA [normal]: I could have written "please do not carve this". There was room.
#tell
VELA [sad, bow_ready]: Mr Afteryou. I am so very sorry. It does not mean anything.
> camera AMBREL in 1
AMBREL [normal]: My dear. I was a bookkeeper. I have known since the second winter.
VELA [spl, surprised, !surprise]: But you stayed.
AMBREL [smile, talk_ready]: There was a gentleman behind me who made excellent soup. One doesn't just leave.
AMBREL [smile, lookdown_ready]: What did you think we came for, my dear? The reading?
> camera wide in 1.5; music bgm_common_002
VELA [shy, !heart]: You did not mind how it ends.
AMBREL [smile, bow_ready]: I rather hoped it wouldn't.
Behind the stone, the breathing stops. It has heard a new voice. One ear goes up, like a sail.
> fade out 1

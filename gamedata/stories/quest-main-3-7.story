// On Time. Letgo, the end of the chains, red light.
summary: Tibb delivers a letter sixteen years late, on exactly the right day.

> stage stage_battle_005_M00; ARIA at -0.5 0 0; TIBB at 0.5 0 0.3; NAN at 1.7 0 -0.6; VELA at -1.7 0 -0.4; camera wide; music off; fade in 1.2
Where the chains end, people speak softly. Tibb has not spoken at all. It is very alarming.
TIBB [sad, lookdown_ready]: I've got post. For Aria. It was at the bottom of the bag.
TIBB [sad, worry_ready]: It's been at the bottom since before you could read. And every year it was harder to be that late.
ARIA [normal, question_ready]: Tibb. How late is it?
TIBB [close_eyes, disappoint_ready, whisper]: ...Sixteen years.
> camera ARIA in 1
The envelope is soft as cloth. Aria turns it over. Nobody ever has.
ARIA [spl]: "For her seventeenth birthday."
TIBB [normal, question_ready]: When's that?
ARIA [spl, lookup_ready]: It's today.
> music bgm_common_010
TIBB [spl, surprised, !amazed, shout, voice_girl_65]: I'm ON TIME?
TIBB [sad, glad]: I'm on time...
Aria reads it. It is short. It says:
> dim 0.5
| I have never known if I did it | for nine hundred people | or for you. | I would like to be asked.
> fade in 0.5
? "Ask her." -> ask
? "Take your time." -> time
#time
ARIA [close_eyes]: No. It has been late enough.
#ask
> ARIA turns 90; camera wide in 1.5
ARIA [normal, talk_ready]: Which was it?
NAN [sad, lookdown_ready]: You.
NAN [smile, talk_ready]: Eight hundred and ninety-nine people were lucky in their neighbour.
> ARIA runs by 0.2 0 -0.6 in 0.4
> ARIA runs to 1.12 0 -0.5 in 0.3; ARIA turns 40 after 0.65
ARIA [shy, sad_ready]: I get seasick.
NAN [smile, !heart]: I know, love. So do I.
> TIBB walks to 0.05 0 0.5 in 0.8; camera VELA; music bgm_common_002
VELA [shy, !impatience]: Since everybody is being brave.
VELA [normal, talk_ready]: There is a clause. In the very smallest print. I was feeling generous. It was the ninth hour.
VELA [normal]: "Each lost thing taken home counts as payment in kind. Nine hundred clears the debt."
TIBB [normal, question_ready, !question]: But that's just our job.
VELA [smile, talk_ready]: Yes. The clerk has paid two hundred and fourteen. They were mostly spoons.
> HEFT at -0.5 0 -2.7; HEFT walks to -0.5 0 -0.6 in 2; camera wide in 1.5
HEFT [spl, question_ready]: Payment. By people. Carrying things.
HEFT [smile, glad, !exclamation]: That's it. That's the mistake! I left out PEOPLE!
> fade out 1.2

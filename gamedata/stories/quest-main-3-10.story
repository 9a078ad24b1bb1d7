// Keep the Change. Old Keep, the last tide of the year.
summary: Eight hundred and ninety-nine things have gone home. One is left.

> stage stage_battle_006_M00; KEEPER at 0 0 -0.6; VELA at -1.4 0 0; ARIA at -0.6 0 0.5; NAN at 1 0 0.3; STINT at 1.9 0 -0.2; camera wide; music off; fade in 1.5
What is left on the shelves belongs to the shop. It smells of dust and, faintly, of begonias.
KEEPER [normal, bow_ready]: Reference number, please.
VELA [normal, lookdown_ready]: Eight hundred and ninety-nine. I have counted three times. I underlined it.
KEEPER [close_eyes]: Nine hundred were agreed. I am sorry. I keep things exactly. It is all I do.
ARIA [sad, lookup_ready]: There's nothing left to take home.
> camera KEEPER in 1.5
She is very small behind the counter. She looks eleven. She has looked eleven for a long time.
There is a label round her neck, on a piece of string. It has turned its face to the wall.
? "May I see your label?" -> label
? "Who left you here?" -> left
#left
KEEPER [normal]: Somebody who will be back in five minutes. So I keep it all as it was. So that they'll find it.
#label
KEEPER [sad, lookdown_ready]: It only says "Item 1".
> music adv_bgm_001
You take out the Mossgate stamp. It has begonias on it, and a bit of biscuit.
KEEPER [spl, surprised, !surprise]: That is for lost property.
? "Yes." -> yes
? "Would you like to come home?" -> yes
#yes
The stamp comes down. It is not a loud noise. Everything in the isles hears it.
> sound se_stamp; flash; shake 1.5; camera wide in 0.5; music bgm_common_002
> dim 0.3
| Nine hundred.
> fade out 0.3
> stage stage_battle_004_M00; camera 4.4 3.4 0.4 look 6 -1 -5; fade in 0.5
> camera 4.4 0.5 0.4 look 6 -0.1 -5 in 3; sound se_wind_pass_01; sound se_un_hit_water_00 after 0.4; shake 1.6 after 0.4
And the tide comes in. All of it, up the steps, over the weed, past sixteen coats of paint.
> sound se_un_hit_water_00
There is a fish in it.
> fade out 0.4
> stage stage_battle_006_M00; KEEPER at 0 0 -0.6; VELA at -1.4 0 0; ARIA at -0.6 0 0.5; NAN at 1 0 0.3; STINT at 1.9 0 -0.2; camera wide; fade in 0.5
> PELL at -4.2 0 1.2; PELL runs to -2.2 0 0.7 in 0.9; camera wide in 0.9; PELL [spl, surprised] after 1
Pell opens his arms to show how big. He closes them again. For once he has nothing to say.
STINT [normal, question_ready]: Forgive me. What day is it?
VELA [smile, talk_ready]: It is Sunday.
STINT [spl, !silence]: ...
STINT [smile, sit2_ready]: Oh.
> camera KEEPER
KEEPER [normal, talk_ready]: There is one solka over. I cannot give change. It says so.
? "Keep it." -> keep
#keep
KEEPER [spl, !yearing]: ...Nobody ever left me anything on purpose.
She reads the coin, both sides, the way other people read a letter. Then she takes it for a name.
KEEPER [smile, glad]: Solka. How do you do.
> camera wide in 2
The Crown goes back to work. Mother and daughter share it, alternate nights.
Somebody has to count the tide in.
ARIA [smile, talk_ready]: On nine, then. One...
NAN [smile]: ...and two, love. Mind the step.
> fade out 1.5
> stage stage_battle_007_M00; KEEPER at 0.75 0 -3.6; TIBB at -0.1 0 -3.3; camera 0.75 1.3 1.4 look 0.72 1.05 -3.6; music off; fade in 1.5
Port Lysse, second floor, last door.
> picture story_sign
Solka holds the sign from the Keep beside the sign on the Head's door.
> picture off
TIBB [normal, question_ready]: "Back in five minutes." And "Back in five minutes." Huh.
It is the same hand.
> KEEPER turns 150; TIBB turns 140 after 0.2
Behind the door, somebody coughs.
> fade out 2

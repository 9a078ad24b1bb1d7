// The Prettiest Castle. Old Keep, evening.
summary: Somebody finally asks Garrik his question. The prettiest castle in the isles has a counter.

> stage stage_battle_001_M01; GARRIK at 0 0 -0.4; ARIA at -1 0 0.4; HEPSA at 1 0 0.4; camera wide; music bgm_common_002; fade in 1
The Crownhold. One vault, one door, one knight. He has stood here for sixteen years.
GARRIK [normal, bossy_ready]: Good evening. The answer is no.
ARIA [smile, talk_ready]: Garrik, it's me.
GARRIK [smile, bow_ready]: Then good evening, and mind the step. The answer remains no.
HEPSA [normal, armscrossed_ready]: Ask him, dear. In all these years nobody has asked him. They only ever try to get past.
? "Is the Crown in your vault?" -> ask
? "May I look inside?" -> look
#look
GARRIK [normal]: Nobody passes. But you have not asked what I thought you would ask.
#ask
> music off; camera GARRIK in 1.2
The Crown, then. Is it in there?
GARRIK [spl, !silence]: ...
GARRIK [close_eyes]: No.
> GARRIK [sit2_ready]
He sits down. It takes a while; there is a lot of him, and most of it is armour.
GARRIK [sad, sit2_ready]: She carried it out herself. I held the door. It is a good door.
GARRIK: It has been shut on nothing ever since.
GARRIK [normal, sit2_ready]: Might there be a biscuit?
ARIA [sad, worry_ready]: You brought me up in front of an empty room?
GARRIK [smile, sit2_ready]: It was not empty. You did your homework in it.
> music bgm_common_010; camera -1.5 2.7 2.6 look 5.5 8.7 -48 in 3; effect light_00 at 4.5 4.6 -41 after 2
Across the water stands the prettiest castle in the isles.
It is on all the plates. Its lights are on.
HEPSA [normal, talk_ready]: She took it there. Everyone takes it there, dear. In the end everyone owes somebody something.
You row over. The gate is open. Behind the gate there is a bell, a counter, and a very long shelf.
> fade out 0.6; GARRIK [end] after 0.4; effect off light_00 after 0.6; wait 1.6
> fade in 0.8; stage stage_battle_006_M00; GARRIK at 0.9 0 -0.2; HEPSA at 1.7 0 0.1; ARIA at -0.2 0 0.2; VELA at -1.2 0 0; camera wide
ARIA [spl, surprised, !surprise]: It's a shop.
VELA [normal, lookdown_ready]: It is a pawnshop. The Old Keep. It keeps.
ARIA [angry, talk_ready]: And the colossus? The beach? The baker?
VELA [close_eyes]: It is a receipt. Somebody has been reading it out with voices.
> picture story_sign
On the inner door hangs a sign you have seen before.
> picture off
Under it hangs a smaller one. CUSTOMERS MUST TAKE A NUMBER.
GARRIK [normal, question_ready]: And where does one take a number?
Far below, on the next isle, nine miles of people shuffle forward. By nobody at all.
> fade out 1.2

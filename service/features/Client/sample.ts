/**
 * The sample clients, a line each: name | company | street | city | postal code | phone.
 * A name with "(lead)" is a lead, one with "(archived)" is archived.
 */
export const lines = `
Harriet Bloom | | 9712 87 Avenue NW | Edmonton | T6E 2N4 | 587 555 0111
Desmond Achebe | | 11043 University Avenue NW | Edmonton | T6G 1Y6 | 587 555 0112
Priya Raghunathan | | 14 Valleyview Crescent NW | Edmonton | T5R 5S6 | 587 555 0113
Walter Kowalchuk | | 7305 112 Street NW | Edmonton | T6G 1J3 | 780 555 0114
María José Hernández de la Cruz | | 10935 72 Avenue NW | Edmonton | T6G 0A8 | 587 555 0115
Northgate Property Management | Northgate Property Management | 9499 137 Avenue NW | Edmonton | T5E 5R8 | 780 555 0116
Colin Fairweather | | 22 Windermere Drive SW | Edmonton | T6W 0S2 | 587 555 0117
Aisha Rahman | | 1816 Tanager Close NW | Edmonton | T5S 2K9 | 587 555 0118
Ingrid Sørensen | | 5204 111 Avenue NW | Edmonton | T5W 0L7 | 780 555 0119
Bartholomew Featherstonehaugh-Wigglesworth | | 6103 Ada Boulevard NW | Edmonton | T5W 4N9 | 780 555 0120
June Park | June Park Dental | 12408 108 Avenue NW | Edmonton | T5M 4B4 | 780 555 0121
Oliver Tremblay | | 8911 Strathearn Drive NW | Edmonton | T6C 4C8 | 587 555 0122
Gwen Littlechild | | 3412 116A Avenue NW | Edmonton | T5W 0W9 | 780 555 0123
Samir Haddad | Haddad & Sons Bakery | 10722 124 Street NW | Edmonton | T5M 0H1 | 780 555 0124
Ruth Van der Merwe | | 47 Lorne Crescent | St. Albert | T8N 3R2 | 780 555 0125
Teodoro Santos | | 2207 Bayridge Lane | Sherwood Park | T8H 2T7 | 587 555 0126
Nadia Petrenko | | 11520 95A Street NW | Edmonton | T5G 1P6 | 587 555 0127
Frank Delorme | | 316 Heritage Boulevard | Sherwood Park | T8A 5X1 | 780 555 0128
Yuki Tanabe | | 13607 101 Avenue NW | Edmonton | T5N 0J8 | 587 555 0129
Grace Oyelaran | Riverbend Montessori School | 5104 Riverbend Road NW | Edmonton | T6H 5K2 | 780 555 0130
Miles Abernathy | | 9 Sylvancroft Lane NW | Edmonton | T5M 0X2 | 587 555 0131
Sofia Lindgren | | 7819 119 Street NW | Edmonton | T6G 1W5 | 587 555 0132
Hassan Yusuf | | 16212 88 Avenue NW | Edmonton | T5R 4P1 | 587 555 0133
Claire Beaulieu | Saint-Germain, Wojciechowski & Beaulieu Condominium and Strata Services Ltd. | 10250 101 Street NW, Suite 1400 | Edmonton | T5J 3P4 | 780 555 0134
Peter Novak | | 4018 Aspen Drive W | Edmonton | T6J 2B4 | 780 555 0135
Lily Whitford | | 1209 Hermitage Road NW | Edmonton | T5A 4W9 | 587 555 0136
Arjun Mehta | | 3327 Cameron Heights Way NW | Edmonton | T6M 0S8 | 587 555 0137
Edith Sawchuk | | 8504 76 Avenue NW | Edmonton | T6C 0H7 | 780 555 0138
Marcus Reid | | 612 Todd Landing NW | Edmonton | T6R 3N7 | 587 555 0139
Beatrice Lambert | | 28 Gariepy Crescent NW | Edmonton | T6M 1B5 | 780 555 0140
Jonah Friesen | | 9331 Ottewell Road NW | Edmonton | T6B 2E1 | 587 555 0141
Amara Nwosu | | 1405 Rutherford Court SW | Edmonton | T6W 1G6 | 587 555 0142
Stan Hrycenko | | 12916 66 Street NW | Edmonton | T5C 0A9 | 780 555 0143
Caroline Mackie | | 5 Quesnell Road NW | Edmonton | T5R 5N2 | 780 555 0144
Dylan Cardinal (lead) | | 10415 149 Street NW | Edmonton | T5P 1L4 | 587 555 0145
Rosalind Achterberg (lead) | | 723 Breckenridge Bay NW | Edmonton | T5T 6J9 | 587 555 0146
Kenji Morrison (lead) | Morrison Auto Glass | 4704 99 Street NW | Edmonton | T6E 5H5 | 780 555 0147
Vera Castillo (lead) | | 2911 Kirkwood Avenue SW | Edmonton | T6W 3C7 | 587 555 0148
Hugh Pemberton (archived) | | 8207 Saskatchewan Drive NW | Edmonton | T6G 2A7 | 780 555 0149
Zoe Marchand | | | | | 
`
	.trim()
	.split("\n")
	.map((line) => line.split("|").map((part) => part.trim()));

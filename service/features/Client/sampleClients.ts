export interface SampleClient {
	name: string;
	company: string;
	street: string;
	city: string;
	postalCode: string;
	phoneNumber: string;
	isLead?: boolean;
	isArchived?: boolean;
}

/**
 * One client on each line: name | company | street | city | postal code | phone.
 * A name with "(lead)" is a lead, one with "(archived)" is archived.
 */
const CLIENT_LINES = `
Harriet Bloom | | 1215 N 12th Street | Boise | 83702 | 208 555 0111
Desmond Achebe | | 1904 W University Drive | Boise | 83706 | 208 555 0112
Priya Raghunathan | | 14 N Valleyview Lane | Boise | 83704 | 208 555 0113
Walter Kowalchuk | | 7305 W Emerald Street | Boise | 83704 | 208 555 0114
María José Hernández de la Cruz | | 935 W Resseguie Street | Boise | 83702 | 208 555 0115
Northgate Property Management | Northgate Property Management | 9499 W Northgate Street | Boise | 83714 | 208 555 0116
Colin Fairweather | | 22 E Windermere Drive | Boise | 83712 | 208 555 0117
Aisha Rahman | | 1816 S Tanager Place | Boise | 83709 | 208 555 0118
Ingrid Sørensen | | 5204 W Clark Street | Boise | 83705 | 208 555 0119
Bartholomew Featherstonehaugh-Wigglesworth | | 603 E Warm Springs Avenue | Boise | 83712 | 208 555 0120
June Park | June Park Dental | 1240 S Vista Avenue | Boise | 83705 | 208 555 0121
Oliver Tremblay | | 891 W Highland View Drive | Boise | 83702 | 208 555 0122
Gwen Littlechild | | 3412 W Hill Road | Boise | 83703 | 208 555 0123
Samir Haddad | Haddad & Sons Bakery | 1072 N Orchard Street | Boise | 83706 | 208 555 0124
Ruth Van der Merwe | | 47 E 36th Street | Garden City | 83714 | 208 555 0125
Teodoro Santos | | 2207 N Bayridge Lane | Garden City | 83714 | 208 555 0126
Nadia Petrenko | | 1152 N 15th Street | Boise | 83702 | 208 555 0127
Frank Delorme | | 316 W Heritage Boulevard | Garden City | 83714 | 208 555 0128
Yuki Tanabe | | 1360 W Fort Street | Boise | 83702 | 208 555 0129
Grace Oyelaran | Riverbend Montessori School | 5104 E Riverbend Lane | Boise | 83706 | 208 555 0130
Miles Abernathy | | 9 N Sylvan Lane | Boise | 83703 | 208 555 0131
Sofia Lindgren | | 1819 N 19th Street | Boise | 83702 | 208 555 0132
Hassan Yusuf | | 6212 W Fairview Avenue | Boise | 83704 | 208 555 0133
Claire Beaulieu | Saint-Germain, Wojciechowski & Beaulieu Condominium and Strata Services Ltd. | 250 W Main Street, Suite 1400 | Boise | 83702 | 208 555 0134
Peter Novak | | 4018 S Aspen Way | Boise | 83716 | 208 555 0135
Lily Whitford | | 1209 E Hermitage Court | Boise | 83706 | 208 555 0136
Arjun Mehta | | 3327 S Cameron Heights Way | Boise | 83709 | 208 555 0137
Edith Sawchuk | | 804 S Owyhee Street | Boise | 83705 | 208 555 0138
Marcus Reid | | 612 E Todd Landing | Boise | 83716 | 208 555 0139
Beatrice Lambert | | 28 N Garrison Circle | Boise | 83704 | 208 555 0140
Jonah Friesen | | 9331 W Ustick Road | Boise | 83704 | 208 555 0141
Amara Nwosu | | 1405 S Rutherford Court | Boise | 83709 | 208 555 0142
Stan Hrycenko | | 2916 W Overland Road | Boise | 83705 | 208 555 0143
Caroline Mackie | | 5 E Quarry Road | Boise | 83712 | 208 555 0144
Dylan Cardinal (lead) | | 1045 N Cole Road | Boise | 83704 | 208 555 0145
Rosalind Achterberg (lead) | | 723 E Breckenridge Drive | Boise | 83706 | 208 555 0146
Kenji Morrison (lead) | Morrison Auto Glass | 4704 W Chinden Boulevard | Garden City | 83714 | 208 555 0147
Vera Castillo (lead) | | 2911 S Kirkwood Avenue | Boise | 83709 | 208 555 0148
Hugh Pemberton (archived) | | 820 N Harrison Boulevard | Boise | 83702 | 208 555 0149
Zoe Marchand | | | | | 
`;

function parseClient(line: string): SampleClient {
	const columns = line.split("|").map((column) => column.trim());
	const [label = "", company = "", street = "", city = "", postalCode = "", phoneNumber = ""] =
		columns;
	return {
		name: label.replace(/ \(.*/, ""),
		company,
		street,
		city,
		postalCode,
		phoneNumber,
		isLead: label.endsWith("(lead)"),
		isArchived: label.endsWith("(archived)"),
	};
}

export const sampleClients = CLIENT_LINES.trim().split("\n").map(parseClient);

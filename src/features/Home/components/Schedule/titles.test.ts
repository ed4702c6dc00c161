import { getPlaceLines } from "./titles";

const clientName = "Northgate Property Management";
const street = "1028 N 38th Street";
const building = { name: "Building 4", address: { street } };

it.each([
	["Faucet repair", building, [clientName, `Building 4 • ${street}`]],
	[`Visit for ${clientName}`, building, [`Building 4 • ${street}`]],
	["Faucet repair", { name: null, address: { street } }, [clientName, street]],
	[`Visit for ${clientName}`, undefined, [clientName]],
])("a card with the title %s says whose visit it is and where", (title, property, lines) => {
	const card = { clientName, property } as Parameters<typeof getPlaceLines>[0];
	expect(getPlaceLines(card, title)).toEqual(lines);
});

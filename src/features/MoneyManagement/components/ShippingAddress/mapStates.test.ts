import { mapUSAStatesToChangeAddressFormUSAStates } from "./mapStates";

test.each([
	["NY", "New York"],
	["DC", "District of Columbia"],
	["WY", "Wyoming"],
	["ny", undefined],
	["district of COLUMBIA", "District of Columbia"],
	["Ontario", undefined],
	["", undefined],
])("the stored province %p is the state %p", (stored, state) => {
	expect(mapUSAStatesToChangeAddressFormUSAStates(stored)).toBe(state);
});

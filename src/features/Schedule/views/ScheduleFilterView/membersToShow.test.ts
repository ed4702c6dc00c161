import { membersToShow } from "../../store";

const member = (id: string) => ({ id, name: { full: id } });
const self = member("maya");
const team = ["ann", "bob", "maya"].map(member);

test.each([
	["in the order of the team, not of choosing", ["maya", "ann"], team, ["ann", "maya"]],
	["without whoever has left the team", ["gone", "bob"], team, ["bob"]],
	["oneself when nobody is ticked", [], team, ["maya"]],
	["oneself when all of them have left", ["gone"], team, ["maya"]],
	["all who were shown while the team isn't known", ["ann"], undefined, ["bob", "gone"]],
])("%s", (_, chosen, known, expected) => {
	const shown = ["bob", "gone"].map(member);
	expect(membersToShow(chosen, known, shown, self).map(({ id }) => id)).toEqual(expected);
});

import { membersToShow } from "./membersToShow";

const member = (id: string) => ({ id, name: { full: id } });
const signedInMember = member("maya");
const team = ["ann", "bob", "maya"].map(member);

test.each([
	["in the order of the team, not of selection", ["maya", "ann"], team, ["ann", "maya"]],
	["without whoever has left the team", ["gone", "bob"], team, ["bob"]],
	["the signed-in user when nobody is selected", [], team, ["maya"]],
	["the signed-in user when all of them have left", ["gone"], team, ["maya"]],
	["the visible ones while the team isn't loaded", ["ann"], undefined, ["bob", "gone"]],
])("%s", (_, selectedIds, loadedTeam, expected) => {
	const visibleMembers = ["bob", "gone"].map(member);
	const members = membersToShow({
		selectedIds,
		team: loadedTeam,
		visibleMembers,
		signedInMember,
	});
	expect(members.map(({ id }) => id)).toEqual(expected);
});

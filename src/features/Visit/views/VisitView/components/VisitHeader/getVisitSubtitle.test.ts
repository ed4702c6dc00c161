import { getVisitSubtitle } from "./getVisitSubtitle";

it.each([
	["Ann Lee", "Lawn care", "Lawn care"],
	["Ann Lee - Lawn care", "Lawn care", "Lawn care"],
	["Ann Lee - gate code 5512", "Lawn care", "Ann Lee - gate code 5512"],
	["Ann Lee - gate code 5512", "", "Ann Lee - gate code 5512"],
	["Ann Lee - gate code 5512", null, "Ann Lee - gate code 5512"],
	["Ann Lee", "", undefined],
	["", "Lawn care", "Lawn care"],
])("for a visit %j of a job %j, the subtitle is %j", (title, jobTitle, subtitle) => {
	const visit = { title, visitClient: { name: "Ann Lee" }, job: { title: jobTitle } };
	expect(getVisitSubtitle(visit)).toBe(subtitle);
});

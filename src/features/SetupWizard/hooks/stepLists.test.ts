import { defaultSignupFormSteps, findRouteToResume, mobileSignupGoalsSteps } from "./stepLists";

test.each([
	["nothing saved yet", defaultSignupFormSteps, undefined, "Auth0CompanySetup"],
	["the next step", defaultSignupFormSteps, "Revenue", "TopPriority"],
	["a list without that step", mobileSignupGoalsSteps, "Revenue", "HeardAboutUs"],
	["a saved step that has left the list", mobileSignupGoalsSteps, "TopPriority", "HeardAboutUs"],
	["only the end is missing", defaultSignupFormSteps, "HeardAboutUs", "HeardAboutUs"],
	["a step of another release", defaultSignupFormSteps, "Quiz", "Auth0CompanySetup"],
])("an unfinished wizard goes on with %s", (_, steps, saved, expected) => {
	expect(findRouteToResume(steps, saved)).toBe(expected);
});

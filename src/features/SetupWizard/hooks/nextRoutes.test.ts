import { nextRouteByAnswers } from "./nextRoutes";

const accountWithAnswer = (question: string, answer: string) => ({
	accountOwner: null,
	industry: null,
	name: "",
	phone: null,
	setupWizard: {
		companySize: null,
		completed: false,
		heardAboutUs: null,
		smsOptIn: null,
		questionsAndAnswers: [{ question, answer }],
	},
});

test.each([
	["TopPriority", "other_goals_text", "Getting paid effortlessly", "PosChooseYourExperience"],
	["TopPriority", "other_goals_text", "Start a new business", undefined],
	["PosChooseYourExperience", "pos_opt_in", "true", "PosHowItWorks"],
	["PosChooseYourExperience", "pos_opt_in", "false", "HeardAboutUs"],
	["HeardAboutUs", "pos_opt_in", "true", undefined],
])("after %s with %s = %s comes %s", (route, question, answer, expected) => {
	expect(nextRouteByAnswers(route, accountWithAnswer(question, answer))).toBe(expected);
});

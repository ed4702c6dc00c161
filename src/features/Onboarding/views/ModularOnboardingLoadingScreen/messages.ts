/*
 * English texts of the loading screen as react-intl descriptors: two for the welcome, then a
 * testimonial and a reviewer for each industry, with a general pair at the end.
 * `industryContents.ts` refers to the pairs by property name and formats the one it picks. The
 * translations are found by `id` instead, so a property can be renamed with the compiler's help,
 * while a changed `id` also needs the same change in `messages.es.ts`. A new wording of a
 * `defaultMessage` doesn't reach the Spanish text, which has to be edited by hand.
 */
import type { MessageDescriptor } from "react-intl";

/**
 * `satisfies` checks each entry against `MessageDescriptor` but keeps the exact property names, so
 * a misspelt `messages.hvacTestimonal` is a compile error. A type annotation with `Record<string,
 * MessageDescriptor>` would accept any name. `welcome` needs a value for `firstName` and
 * `settingUp` one for `accountName` when they are formatted. The testimonials and reviewers have
 * no placeholders, and `getIndustryTestimonialText` relies on that: it formats them without any
 * values, so a placeholder added to one of them would stay unfilled.
 */
export const messages = {
	welcome: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.components.LoadingWelcomeText.welcome",
		defaultMessage: "Welcome,\n{firstName}!",
	},
	settingUp: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.components.LoadingWelcomeText.settingUp",
		defaultMessage: "Setting up\n{accountName} . . .",
	},
	/* These texts say what the app does for each industry. They quote nobody. A real quote, given with the client's
	   consent, also needs the company and city: see `industryContents.ts`. */
	arboristTestimonial: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.arboristTestimonial",
		defaultMessage: "Each tree’s photos and notes stand with its job.",
	},
	arboristReviewer: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.arboristReviewer",
		defaultMessage: "For tree care crews",
	},
	constructionTestimonial: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.constructionTestimonial",
		defaultMessage: "The plans, the hours and the next visit stand in one place.",
	},
	constructionReviewer: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.constructionReviewer",
		defaultMessage: "For building crews",
	},
	electricalTestimonial: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.electricalTestimonial",
		defaultMessage: "A photo of the panel stays with the job it belongs to.",
	},
	electricalReviewer: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.electricalReviewer",
		defaultMessage: "For electricians",
	},
	handymanTestimonial: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.handymanTestimonial",
		defaultMessage: "Small jobs have a place in the day too.",
	},
	handymanReviewer: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.handymanReviewer",
		defaultMessage: "For handyman businesses",
	},
	hvacTestimonial: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.hvacTestimonial",
		defaultMessage: "The last service of each unit is on the phone, in the cellar too.",
	},
	hvacReviewer: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.hvacReviewer",
		defaultMessage: "For heating and cooling crews",
	},
	landscapingTestimonial: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.landscapingTestimonial",
		defaultMessage: "The quote is written while the client still stands in the garden.",
	},
	landscapingReviewer: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.landscapingReviewer",
		defaultMessage: "For landscaping crews",
	},
	lawnCareTestimonial: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.lawnCareTestimonial",
		defaultMessage: "The crew sees the day’s lawns in the order of the route.",
	},
	lawnCareReviewer: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.lawnCareReviewer",
		defaultMessage: "For lawn care crews",
	},
	paintingTestimonial: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.paintingTestimonial",
		defaultMessage: "The colours of every room stand in the job’s notes.",
	},
	paintingReviewer: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.paintingReviewer",
		defaultMessage: "For painting crews",
	},
	plumbingTestimonial: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.plumbingTestimonial",
		defaultMessage: "The address, the shut-off valve and the invoice are one tap apart.",
	},
	plumbingReviewer: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.plumbingReviewer",
		defaultMessage: "For plumbing crews",
	},
	pressureWashingTestimonial: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.pressureWashingTestimonial",
		defaultMessage: "Pictures of before and after go along with the invoice.",
	},
	pressureWashingReviewer: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.pressureWashingReviewer",
		defaultMessage: "For pressure washing crews",
	},
	rcTestimonial: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.rcTestimonial",
		defaultMessage: "Door codes and wishes stand where the team looks first.",
	},
	rcReviewer: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.rcReviewer",
		defaultMessage: "For cleaning crews",
	},
	windowWashingTestimonial: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.windowWashingTestimonial",
		defaultMessage: "Repeat visits plan themselves, week after week.",
	},
	windowWashingReviewer: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.windowWashingReviewer",
		defaultMessage: "For window washing crews",
	},
	generalizedTestimonial: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.generalizedTestimonial",
		defaultMessage: "Clients, jobs and invoices stand in one place.",
	},
	generalizedReviewer: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.generalizedReviewer",
		defaultMessage: "For home service crews",
	},
} satisfies Record<string, MessageDescriptor>;

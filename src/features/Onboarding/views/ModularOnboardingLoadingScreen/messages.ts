import type { MessageDescriptor } from "react-intl";

export const messages = {
	welcome: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.components.LoadingWelcomeText.welcome",
		defaultMessage: "Welcome,\n{firstName}!",
	},
	settingUp: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.components.LoadingWelcomeText.settingUp",
		defaultMessage: "Setting up\n{accountName} . . .",
	},
	/*
	 * Samples: they say what the app does and praise nothing. The words of real customers, given with their
	 * consent, take their place.
	 */
	arboristTestimonial: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.arboristTestimonial",
		defaultMessage: "Each tree’s photos and notes stand with its job.",
	},
	arboristReviewer: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.arboristReviewer",
		defaultMessage: "Owner",
	},
	arboristCompanyName: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.arboristCompanyName",
		defaultMessage: "Tree care company",
	},
	arboristCity: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.arboristCity",
		defaultMessage: "Your area",
	},
	constructionTestimonial: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.constructionTestimonial",
		defaultMessage: "The plans, the hours and the next visit stand in one place.",
	},
	constructionReviewer: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.constructionReviewer",
		defaultMessage: "Site manager",
	},
	constructionCompanyName: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.constructionCompanyName",
		defaultMessage: "Building company",
	},
	constructionCity: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.constructionCity",
		defaultMessage: "Your area",
	},
	electricalTestimonial: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.electricalTestimonial",
		defaultMessage: "A photo of the panel stays with the job it belongs to.",
	},
	electricalReviewer: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.electricalReviewer",
		defaultMessage: "Electrician",
	},
	electricalCompanyName: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.electricalCompanyName",
		defaultMessage: "Electrical company",
	},
	electricalCity: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.electricalCity",
		defaultMessage: "Your area",
	},
	handymanTestimonial: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.handymanTestimonial",
		defaultMessage: "Small jobs have a place in the day too.",
	},
	handymanReviewer: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.handymanReviewer",
		defaultMessage: "Owner",
	},
	handymanCompanyName: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.handymanCompanyName",
		defaultMessage: "Handyman company",
	},
	handymanCity: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.handymanCity",
		defaultMessage: "Your area",
	},
	hvacTestimonial: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.hvacTestimonial",
		defaultMessage: "The last service of each unit is on the phone, in the cellar too.",
	},
	hvacReviewer: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.hvacReviewer",
		defaultMessage: "Technician",
	},
	hvacCompanyName: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.hvacCompanyName",
		defaultMessage: "Heating and cooling company",
	},
	hvacCity: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.hvacCity",
		defaultMessage: "Your area",
	},
	landscapingTestimonial: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.landscapingTestimonial",
		defaultMessage: "The quote is written while the client still stands in the garden.",
	},
	landscapingReviewer: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.landscapingReviewer",
		defaultMessage: "Owner",
	},
	landscapingCompanyName: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.landscapingCompanyName",
		defaultMessage: "Landscaping company",
	},
	landscapingCity: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.landscapingCity",
		defaultMessage: "Your area",
	},
	lawnCareTestimonial: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.lawnCareTestimonial",
		defaultMessage: "The crew sees the day’s lawns in the order of the route.",
	},
	lawnCareReviewer: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.lawnCareReviewer",
		defaultMessage: "Crew leader",
	},
	lawnCareCompanyName: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.lawnCareCompanyName",
		defaultMessage: "Lawn care company",
	},
	lawnCareCity: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.lawnCareCity",
		defaultMessage: "Your area",
	},
	paintingTestimonial: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.paintingTestimonial",
		defaultMessage: "The colours of every room stand in the job’s notes.",
	},
	paintingReviewer: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.paintingReviewer",
		defaultMessage: "Painter",
	},
	paintingCompanyName: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.paintingCompanyName",
		defaultMessage: "Painting company",
	},
	paintingCity: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.paintingCity",
		defaultMessage: "Your area",
	},
	plumbingTestimonial: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.plumbingTestimonial",
		defaultMessage: "The address, the shut-off valve and the invoice are one tap apart.",
	},
	plumbingReviewer: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.plumbingReviewer",
		defaultMessage: "Plumber",
	},
	plumbingCompanyName: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.plumbingCompanyName",
		defaultMessage: "Plumbing company",
	},
	plumbingCity: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.plumbingCity",
		defaultMessage: "Your area",
	},
	pressureWashingTestimonial: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.pressureWashingTestimonial",
		defaultMessage: "Pictures of before and after go along with the invoice.",
	},
	pressureWashingReviewer: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.pressureWashingReviewer",
		defaultMessage: "Owner",
	},
	pressureWashingCompanyName: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.pressureWashingCompanyName",
		defaultMessage: "Pressure washing company",
	},
	pressureWashingCity: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.pressureWashingCity",
		defaultMessage: "Your area",
	},
	rcTestimonial: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.rcTestimonial",
		defaultMessage: "Door codes and wishes stand where the team looks first.",
	},
	rcReviewer: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.rcReviewer",
		defaultMessage: "Team leader",
	},
	rcCompanyName: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.rcCompanyName",
		defaultMessage: "Cleaning company",
	},
	rcCity: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.rcCity",
		defaultMessage: "Your area",
	},
	windowWashingTestimonial: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.windowWashingTestimonial",
		defaultMessage: "Repeat visits plan themselves, week after week.",
	},
	windowWashingReviewer: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.windowWashingReviewer",
		defaultMessage: "Owner",
	},
	windowWashingCompanyName: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.windowWashingCompanyName",
		defaultMessage: "Window washing company",
	},
	windowWashingCity: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.windowWashingCity",
		defaultMessage: "Your area",
	},
	generalizedTestimonial: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.generalizedTestimonial",
		defaultMessage: "Clients, jobs and invoices stand in one place.",
	},
	generalizedReviewer: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.generalizedReviewer",
		defaultMessage: "Owner",
	},
	generalizedCompanyName: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.generalizedCompanyName",
		defaultMessage: "Home service company",
	},
	generalizedCity: {
		id: "features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.generalizedCity",
		defaultMessage: "Your area",
	},
} satisfies Record<string, MessageDescriptor>;

/*
 * Supplies the English texts for the choice between the two experiences: the heading, the title
 * and items of both cards, and the label of the save button. The card list picks up the titles and
 * items, while the step and its form content use the rest.
 */
import type { MessageDescriptor } from "react-intl";

/**
 * Start of every id below. The Spanish texts repeat it in a constant of their own, so the two have
 * to change together.
 */
const step = "features.SetupWizard.views.POSChooseYourExperience" as const;

/**
 * Code refers to the keys, translations to the ids, and the two don't always agree:
 * `quoteAndScheduleCardListItem2` has an id ending in `BasaltCardListItem2`. A key can be renamed
 * freely within the code, an id only along with its translations.
 */
export const messages = {
	title: {
		id: `${step}.posChooseYourExperienceTitle`,
		defaultMessage: "Choose your Brisko experience",
	},
	titleDescription: {
		id: `${step}.posChooseYourExperienceTitleDescription`,
		defaultMessage:
			"We've highlighted the key details and picked the option that we think best fits your business needs",
	},
	tapToPayCardTitle: {
		id: `${step}.posChooseYourExperienceTapToPayCardTitle`,
		defaultMessage: "Collect Payments",
	},
	tapToPayCardListItem1: {
		id: `${step}.posChooseYourExperienceTapToPayCardListItem1`,
		defaultMessage: "Get paid on-site",
	},
	tapToPayCardListItem2: {
		id: `${step}.posChooseYourExperienceTapToPayCardListItem2`,
		defaultMessage: "Invoice on the go",
	},
	tapToPayCardListItem3: {
		id: `${step}.posChooseYourExperienceTapToPayCardListItem3`,
		defaultMessage: "Track payments instantly",
	},
	tapToPayCardListItem4: {
		id: `${step}.posChooseYourExperienceTapToPayCardListItem4`,
		defaultMessage: "Build your client book",
	},
	quoteAndScheduleCardTitle: {
		id: `${step}.posChooseYourExperienceQuoteAndScheduleCardTitle`,
		defaultMessage: "Quote and Schedule",
	},
	quoteAndScheduleCardListItem1: {
		id: `${step}.posChooseYourExperienceQuoteAndScheduleCardListItem1`,
		defaultMessage: "Schedule jobs",
	},
	quoteAndScheduleCardListItem2: {
		id: `${step}.posChooseYourExperienceBasaltCardListItem2`,
		defaultMessage: "Create quotes",
	},
	quoteAndScheduleCardListItem3: {
		id: `${step}.posChooseYourExperienceBasaltCardListItem3`,
		defaultMessage: "Invoice clients",
	},
	nextButtonLabel: {
		id: `${step}.posChooseYourExperienceNextButtonLabel`,
		defaultMessage: "Next",
	},
} satisfies Record<string, MessageDescriptor>;

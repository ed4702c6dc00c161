import { BriskoPaymentsSettingsName as Name } from "@/graphql/enums";

const special: Partial<Record<Name, string[]>> = {
	[Name.PAY_QUOTE_DEPOSITS]: ["payQuotes"],
	[Name.AMERICAN_EXPRESS_PAYMENTS]: ["amexEnabledSetting"],
	[Name.ALLOW_ACH_PAYMENTS]: ["allowAchPayments", "achEnabledSetting"],
};

/** The fields of the settings query that contain a setting. */
export const settingFields = (name: Name): string[] =>
	special[name] ?? [
		name.toLowerCase().replace(/_([a-z])/g, (_, letter: string) => letter.toUpperCase()),
	];

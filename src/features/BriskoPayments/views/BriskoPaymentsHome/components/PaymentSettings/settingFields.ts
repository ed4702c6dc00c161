import { BriskoPaymentsSettingsName } from "@/graphql/enums";

type FieldNames = [string, ...string[]];

/** All other settings have a field with their own name. */
const differentFieldNames: Partial<Record<BriskoPaymentsSettingsName, FieldNames>> = {
	[BriskoPaymentsSettingsName.PAY_QUOTE_DEPOSITS]: ["payQuotes"],
	[BriskoPaymentsSettingsName.AMERICAN_EXPRESS_PAYMENTS]: ["amexEnabledSetting"],
	[BriskoPaymentsSettingsName.ALLOW_ACH_PAYMENTS]: ["allowAchPayments", "achEnabledSetting"],
};

/** Converts e.g. "ALLOW_TIPS" to "allowTips". */
const toCamelCase = (name: string): string =>
	name.toLowerCase().replace(/_([a-z])/g, (_, letter: string) => letter.toUpperCase());

/** The fields of the settings query that contain a setting. */
export const settingFields = (name: BriskoPaymentsSettingsName): FieldNames =>
	differentFieldNames[name] ?? [toCamelCase(name)];

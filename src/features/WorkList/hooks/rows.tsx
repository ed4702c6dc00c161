import type { IntlShape } from "react-intl";
import { Platform } from "react-native";
import type { ListItemProps } from "@/components/List";
import { InvoiceStatusTypeEnum as InvoiceStatus } from "@/graphql/enums";
import { getLocale } from "@/hooks/useAccountFormats";
import { TYPE_CLIENT, TYPE_INVOICE, TYPE_JOB, TYPE_QUOTE, TYPE_REQUEST } from "@/navigation/routes";
import { type IconName, Text } from "@/tessaline";
import {
	abbreviatedCurrencyFormat,
	accountFormattedDate,
	currencyFormat,
	shortFormattedDate,
	toCents,
} from "@/utils/format";
import { getStatusLabel } from "@/utils/getStatusLabel";
import { messages } from "./messages";

interface SecondaryText {
	/** A function is called when the row renders: a client's 1,000 rows have 1,000 dates to format. */
	secondaryText: string | (() => string);
}

/** The second line of a row, cut off at its end. */
export const renderSecondaryContent = (data?: SecondaryText) =>
	data ? (
		<Text
			level="textSupporting"
			variation="subdued"
			maxLines="single"
			selectable={Platform.OS !== "android"}
		>
			{typeof data.secondaryText === "function" ? data.secondaryText() : data.secondaryText}
		</Text>
	) : null;

interface WorkObjectListItem extends SecondaryText {
	id: string;
	status?: string | null;
	/** "Client", "Job" …, which also selects the row's icon. */
	type: string;
	primaryText: string;
	iconOverride?: IconName;
	formatMessage?: IntlShape["formatMessage"];
	navigationHandler: () => void;
}

/** The row of a client or of a piece of work, wherever there is a list of them. */
export function getWorkObjectListItem({
	id,
	status,
	type,
	primaryText,
	secondaryText,
	iconOverride,
	formatMessage,
	navigationHandler,
}: WorkObjectListItem): ListItemProps {
	return {
		id: `${type}-${id}`,
		primaryText,
		firstColumn: { iconName: iconOverride ?? (type.toLowerCase() as IconName) },
		lastColumn:
			(status && formatMessage && getStatusLabel(status, formatMessage, type)) || undefined,
		onPress: navigationHandler,
		content: { data: { secondaryText }, render: renderSecondaryContent },
		observabilityLabel: "WORK_LIST_ITEM",
	};
}

/** "Today" or "Dec 21", in the account's time zone. */
export function getFormattedDate(
	date: Date,
	timeZone: string,
	formatMessage: IntlShape["formatMessage"],
	language = "en-US",
): string {
	const locale = getLocale(language);
	const dayOf = (day: Date) => accountFormattedDate(day, "", timeZone, locale);
	return dayOf(date) === dayOf(new Date())
		? formatMessage(messages.formattedDateTodayLabel)
		: shortFormattedDate(date, timeZone, locale);
}

const unpaid: readonly string[] = [
	InvoiceStatus.AWAITING_PAYMENT,
	InvoiceStatus.PAST_DUE,
	InvoiceStatus.SENT_NOT_DUE,
];

interface DatedWork {
	updatedAt: string;
	invoiceStatus?: string | null;
	/** A calendar day ("2026-10-03"). */
	dueDate?: string | null;
}

/** The day of the last change, or the day on which an unpaid invoice is due. */
export function getWorkDate(
	{ updatedAt, invoiceStatus, dueDate }: DatedWork,
	timeZone: string,
	formatMessage: IntlShape["formatMessage"],
	language?: string,
): string {
	if (!dueDate || !unpaid.includes(invoiceStatus ?? ""))
		return getFormattedDate(new Date(updatedAt), timeZone, formatMessage, language);
	return formatMessage(messages.due, {
		date: shortFormattedDate(new Date(dueDate), "UTC", getLocale(language)),
	});
}

/** "$2k", or "$0.42 left of $2,040.00" if a part is paid: a rounded rest could read "$0". */
export function getWorkAmount(
	amount: number | null | undefined,
	balance: number | null | undefined,
	currencySymbol: string,
	formatMessage: IntlShape["formatMessage"],
	showCents = false,
): string | undefined {
	if (!balance || balance < 0 || balance === amount)
		return showCents
			? currencyFormat(currencySymbol, amount)
			: abbreviatedCurrencyFormat(currencySymbol, amount);
	const hasCents = showCents || [amount, balance].some((value) => toCents(value) % 100);
	return formatMessage(messages.leftToPay, {
		balance: currencyFormat(currencySymbol, balance, hasCents),
		total: currencyFormat(currencySymbol, amount, hasCents),
	});
}

/** Leaves out missing parts and their separators. */
export const joinSecondaryTextArray = (parts: readonly (string | null | undefined)[]): string =>
	parts.filter(Boolean).join(" | ");

type Kind =
	| typeof TYPE_CLIENT
	| typeof TYPE_INVOICE
	| typeof TYPE_JOB
	| typeof TYPE_QUOTE
	| typeof TYPE_REQUEST;

const navigationTypes = new Map<string, Kind>([
	["Client", TYPE_CLIENT],
	["Invoice", TYPE_INVOICE],
	["Job", TYPE_JOB],
	["Quote", TYPE_QUOTE],
	["Request", TYPE_REQUEST],
]);

/** The name of that type for opening a record. */
export const getNavigationTypeForWorkObject = (typeName: string) => navigationTypes.get(typeName);

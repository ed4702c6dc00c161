import { useMemo } from "react";
import { useIntl } from "react-intl";
import type { ListItemProps } from "@/components/List";
import { useCurrencySymbol, useTimezoneAndCurrencyData } from "@/hooks/useAccountFormats";
import { TabView, TYPE_PROPERTY, useTovelNavigation } from "@/navigation/routes";
import { useToday } from "@/providers/Account";
import { useAuthorize } from "@/providers/Authorization";
import type { IconName } from "@/tessaline";
import { CLIENT_STATUS, SALE_STATUS } from "@/utils/getStatusLabel";
import { recordError } from "@/utils/logging";
import { startProfilingFlow } from "@/utils/profiling";
import { useLatest } from "@/utils/useLatest";
import { messages } from "./messages";
import type {
	ClientResultFragment,
	InvoiceResultFragment,
	JobResultFragment,
	PropertyResultFragment,
	QuoteResultFragment,
	RequestResultFragment,
} from "./queries.generated";
import {
	getNavigationTypeForWorkObject,
	getWorkAmount,
	getWorkDate,
	getWorkObjectListItem,
	joinSecondaryTextArray,
} from "./rows";
import { isRefunded } from "./sales";

/** What the lists and the search return. */
type WorkListNode =
	| ({ __typename: "Client" } & ClientResultFragment)
	| ({ __typename: "Invoice" } & InvoiceResultFragment)
	| ({ __typename: "Job" } & JobResultFragment)
	| ({ __typename: "Property" } & PropertyResultFragment)
	| ({ __typename: "Quote" } & QuoteResultFragment)
	| ({ __typename: "Request" } & RequestResultFragment);

interface Row {
	title: string;
	/** Shown between the date and the rest. */
	amount?: number | null;
	/** What is left to pay of it. */
	balance?: number;
	text?: string | null;
	status?: string | null;
	icon?: IconName;
}

/** The list inside an answer: each document selects one. */
export const nodesOf = (data: object | undefined): readonly WorkListNode[] =>
	(Object.values(data ?? {}) as ({ nodes?: WorkListNode[] } | null)[]).find((root) => root?.nodes)
		?.nodes ?? [];

/**
 * The rows of a work list. `onSelect` gets a pressed client or job instead of opening its screen; `onPress` is called
 * first, with every press. Amounts are abbreviated unless `showCents` is set.
 */
export function useFormattedWorkListData(
	data: object | undefined,
	onSelect?: (id: string) => void,
	onPress?: () => void,
	showCents = false,
): ListItemProps[] {
	const { formatMessage, locale } = useIntl();
	const { timeZone } = useTimezoneAndCurrencyData();
	const symbol = useCurrencySymbol();
	const { can } = useAuthorize();
	const canSeePrices = can("viewPricing");
	const openObject = useTovelNavigation();
	const latest = useLatest({ onSelect, onPress });
	const today = useToday();

	// biome-ignore lint/correctness/useExhaustiveDependencies: `today` updates the relative dates after midnight
	return useMemo(() => {
		const describe = (node: WorkListNode): Row | undefined => {
			switch (node.__typename) {
				case "Client":
					return {
						title: node.name,
						text:
							node.properties.length === 1
								? node.properties[0]?.street
								: formatMessage(messages.properties, { count: node.properties.length }),
						status: node.isLead ? CLIENT_STATUS.LEAD : undefined,
						icon: node.isCompany ? "company" : "person",
					};
				case "Invoice": {
					const { total, invoiceBalance } = node.invoiceAmounts ?? {};
					const isBack = isRefunded(invoiceBalance, node.invoicePayments?.nodes);
					return {
						title: node.invoiceClient.name,
						amount: total,
						balance: isBack ? 0 : invoiceBalance,
						text:
							node.subject || formatMessage(messages.invoiceNumber, { number: node.invoiceNumber }),
						status: isBack ? SALE_STATUS.REFUNDED : node.invoiceStatus,
					};
				}
				case "Job":
					return {
						title: node.jobClient.name,
						amount: node.total,
						text: node.title || formatMessage(messages.jobNumber, { number: node.jobNumber }),
						status: node.jobStatus,
					};
				case "Quote":
					return {
						title: node.quoteClient.name,
						amount: node.quoteAmounts?.total,
						text: node.title || formatMessage(messages.quoteNumber, { number: node.quoteNumber }),
						status: node.quoteStatus,
					};
				case "Request":
					return {
						title: node.requestClient.name,
						text: node.title,
						status: node.requestStatus,
					};
				case "Property":
					return { title: node.street ?? "", text: node.propertyClient.name };
			}
		};
		const press = (node: WorkListNode) => {
			latest.current.onPress?.();
			const { __typename: type, id } = node;
			if (type === "Property") {
				openObject(id, TYPE_PROPERTY, TabView.Info, { clientId: node.propertyClient.id });
				return;
			}
			if ((type === "Client" || type === "Job") && latest.current.onSelect) {
				latest.current.onSelect(id);
				return;
			}
			if (type === "Job") startProfilingFlow("JOB_VIEW");
			const kind = getNavigationTypeForWorkObject(type);
			if (kind) openObject(id, kind);
		};
		return nodesOf(data).map((node) => {
			const row = describe(node);
			if (!row) {
				recordError(`Error: Unexpected List item typename: ${node.__typename}`);
				return { id: "", primaryText: "" };
			}
			const date = () =>
				"updatedAt" in node
					? getWorkDate({ ...node, invoiceStatus: row.status }, timeZone, formatMessage, locale)
					: undefined;
			return getWorkObjectListItem({
				id: node.id,
				type: node.__typename,
				primaryText: row.title,
				secondaryText: () =>
					joinSecondaryTextArray([
						date(),
						canSeePrices
							? getWorkAmount(row.amount, row.balance, symbol, formatMessage, showCents)
							: undefined,
						row.text,
					]),
				status: row.status,
				iconOverride: row.icon,
				formatMessage,
				navigationHandler: () => press(node),
			});
		});
	}, [data, formatMessage, locale, timeZone, symbol, showCents, canSeePrices, openObject, today]);
}

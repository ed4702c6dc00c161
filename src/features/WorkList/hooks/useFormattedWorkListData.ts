import { useMemo } from "react";
import { useIntl } from "react-intl";
import type { ListItemProps } from "@/components/List";
import { useCurrencySymbol, useTimezoneAndCurrencyData } from "@/hooks/useAccountFormats";
import { TabView, TYPE_PROPERTY, useTovelNavigation } from "@/navigation/routes";
import { useToday } from "@/providers/Account";
import { useAuthorize } from "@/providers/Authorization";
import { recordError } from "@/utils/logging";
import { startProfilingFlow } from "@/utils/profiling";
import { useLatest } from "@/utils/useLatest";
import { describeWorkListNode } from "./describeWorkListNode";
import { getWorkAmount } from "./getWorkAmount";
import { getWorkDate } from "./getWorkDate";
import {
	getNavigationTypeForWorkObject,
	getWorkObjectListItem,
	joinSecondaryTextArray,
} from "./getWorkObjectListItem";
import { nodesOf, type WorkListNode } from "./workListNodes";

interface RowOptions {
	/** Called with a pressed client or job, instead of opening its screen. */
	onSelect?: (id: string) => void;
	/** Called first, with every press. */
	onPress?: () => void;
	/** Without it, amounts are abbreviated. */
	showCents?: boolean;
}

/** The rows of a work list. */
export function useFormattedWorkListData(
	data: object | undefined,
	{ onSelect, onPress, showCents = false }: RowOptions = {},
): ListItemProps[] {
	const { formatMessage, locale } = useIntl();
	const { timeZone } = useTimezoneAndCurrencyData();
	const currencySymbol = useCurrencySymbol();
	const { can } = useAuthorize();
	const canViewPricing = can("viewPricing");
	const openObject = useTovelNavigation();
	const latestCallbacksRef = useLatest({ onSelect, onPress });
	const today = useToday();

	// biome-ignore lint/correctness/useExhaustiveDependencies: `today` updates the relative dates after midnight
	return useMemo(() => {
		function handlePress(node: WorkListNode): void {
			const callbacks = latestCallbacksRef.current;
			callbacks.onPress?.();
			const { __typename: type, id } = node;
			if (type === "Property") {
				openObject(id, TYPE_PROPERTY, TabView.Info, { clientId: node.propertyClient.id });
				return;
			}
			const isSelectable = type === "Client" || type === "Job";
			if (isSelectable && callbacks.onSelect) {
				callbacks.onSelect(id);
				return;
			}
			if (type === "Job") startProfilingFlow("JOB_VIEW");
			const navigationType = getNavigationTypeForWorkObject(type);
			if (navigationType) openObject(id, navigationType);
		}

		function buildRow(node: WorkListNode): ListItemProps {
			const description = describeWorkListNode(node, formatMessage);
			if (!description) {
				recordError(`Error: Unexpected List item typename: ${node.__typename}`);
				return { id: "", primaryText: "" };
			}
			const { title, amount, balance, details, status, icon } = description;
			const formatSecondaryText = () => {
				const date =
					"updatedAt" in node
						? getWorkDate({ ...node, invoiceStatus: status }, timeZone, formatMessage, locale)
						: undefined;
				const amountText = canViewPricing
					? getWorkAmount({ amount, balance, currencySymbol, showCents, formatMessage })
					: undefined;
				return joinSecondaryTextArray([date, amountText, details]);
			};
			return getWorkObjectListItem({
				id: node.id,
				type: node.__typename,
				primaryText: title,
				secondaryText: formatSecondaryText,
				status,
				iconOverride: icon,
				formatMessage,
				navigationHandler: () => handlePress(node),
			});
		}
		return nodesOf(data).map(buildRow);
	}, [
		data,
		formatMessage,
		locale,
		timeZone,
		currencySymbol,
		showCents,
		canViewPricing,
		openObject,
		today,
	]);
}

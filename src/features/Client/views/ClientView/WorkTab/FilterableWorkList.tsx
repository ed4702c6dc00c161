import { memo, useMemo, useState } from "react";
import { useIntl } from "react-intl";
import { QUICK_CREATE_SAFE_AREA } from "@/components/BottomTabs";
import { List, type ListItemProps } from "@/components/List";
import {
	getNavigationTypeForWorkObject,
	getWorkAmount,
	getWorkDate,
	getWorkObjectListItem,
	joinSecondaryTextArray,
} from "@/features/WorkList";
import { useCurrencySymbol, useTimezoneAndCurrencyData } from "@/hooks/useAccountFormats";
import type { ClientRecord } from "@/hooks/useClientQuery";
import { usePullToRefresh } from "@/hooks/usePullToRefresh";
import { commonMessages } from "@/intl";
import { useTovelNavigation } from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { buildThemedStyles } from "@/tessaline";
import { recordError } from "@/utils/logging";
import { messages } from "./messages";
import { canSeeWorkOfType, type WorkChip, WorkListChipsFilter } from "./WorkListChipsFilter";
import { buildWorkObjectDetails, type ClientWorkObject } from "./workObjectDetails";

const lists = {
	all: ["workObjects", messages.noWork],
	request: ["requests", messages.noRequests],
	quote: ["quotes", messages.noQuotes],
	job: ["jobs", messages.noJobs],
	invoice: ["invoices", messages.noInvoices],
} as const satisfies Record<WorkChip, readonly [keyof ClientRecord, object]>;

interface FilterableWorkListProps {
	client: ClientRecord;
	refetchClient: () => unknown;
	/** Whether the client's work is still loading. */
	loading: boolean;
}

/** A client's requests, quotes, jobs and invoices. */
export const FilterableWorkList = memo(function FilterableWorkList({
	client,
	refetchClient,
	loading,
}: FilterableWorkListProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const [chip, setChip] = useState<WorkChip>("all");
	const isOnline = useIsDeviceOnline();
	const pull = usePullToRefresh(refetchClient);
	const [list, emptyText] = lists[chip];
	const work = client[list]?.nodes as readonly ClientWorkObject[] | undefined;
	const items = useWorkRows(work);
	const heading = formatMessage(messages.listHeaderText);
	return (
		<List
			{...pull}
			items={items}
			header={<WorkListChipsFilter chip={chip} setChip={setChip} />}
			listHeader={{ listHeaderText: heading, accessibilityLabel: heading }}
			// Without an answer the list isn't known to be empty. Online, the screen shows the error.
			loading={loading && !work}
			emptyContent={
				work
					? { description: formatMessage(emptyText, { clientTitle: client.name }) }
					: isOnline
						? undefined
						: { icon: "offline", description: formatMessage(commonMessages.listNeedsNetwork) }
			}
			contentContainerStyle={styles.rows}
		/>
	);
});

function useWorkRows(work: readonly ClientWorkObject[] = none): ListItemProps[] {
	const { formatMessage, locale } = useIntl();
	const { timeZone } = useTimezoneAndCurrencyData();
	const symbol = useCurrencySymbol();
	const { can } = useAuthorize();
	const canSeePrices = can("viewPricing");
	const openObject = useTovelNavigation();
	return useMemo(
		() =>
			work.flatMap((node) => {
				const { __typename: type, id } = node;
				const details = buildWorkObjectDetails(node, formatMessage);
				const kind = getNavigationTypeForWorkObject(type);
				if (!details || !kind) {
					recordError(`Error: Unexpected List workObject typename: ${type}`);
					// No row: without a text, it would look broken.
					return [];
				}
				if (!canSeeWorkOfType(type, can)) return [];
				const { status, primaryText, total, balance, propertyText } = details;
				return getWorkObjectListItem({
					id,
					type,
					status,
					primaryText,
					secondaryText: () =>
						joinSecondaryTextArray([
							getWorkDate(node, timeZone, formatMessage, locale),
							canSeePrices && total
								? getWorkAmount(total, balance, symbol, formatMessage)
								: undefined,
							propertyText,
						]),
					formatMessage,
					navigationHandler: () => openObject(id, kind),
				});
			}),
		[work, formatMessage, locale, timeZone, symbol, canSeePrices, can, openObject],
	);
}

const none: readonly ClientWorkObject[] = [];

const useStyles = buildThemedStyles(() => ({
	rows: { paddingBottom: QUICK_CREATE_SAFE_AREA },
}));

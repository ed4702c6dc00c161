import { memo, useState } from "react";
import { useIntl } from "react-intl";
import { QUICK_CREATE_SAFE_AREA } from "@/components/BottomTabs";
import { List } from "@/components/List";
import type { ClientRecord } from "@/hooks/useClientQuery";
import { usePullToRefresh } from "@/hooks/usePullToRefresh";
import { commonMessages } from "@/intl";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { buildThemedStyles } from "@/tessaline";
import { messages } from "./messages";
import { useWorkRows } from "./useWorkRows";
import { type WorkChip, WorkListChipsFilter } from "./WorkListChipsFilter";
import type { ClientWorkObject } from "./workObjectDetails";

/** Where a client's record has the work of each filter, and the text if there is none. */
const WORK_BY_CHIP = {
	all: { recordField: "workObjects", emptyText: messages.noWork },
	request: { recordField: "requests", emptyText: messages.noRequests },
	quote: { recordField: "quotes", emptyText: messages.noQuotes },
	job: { recordField: "jobs", emptyText: messages.noJobs },
	invoice: { recordField: "invoices", emptyText: messages.noInvoices },
} as const satisfies Record<WorkChip, { recordField: keyof ClientRecord; emptyText: object }>;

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
	const { recordField, emptyText } = WORK_BY_CHIP[chip];
	const workObjects = client[recordField]?.nodes as readonly ClientWorkObject[] | undefined;
	const rows = useWorkRows(workObjects);
	const heading = formatMessage(messages.listHeaderText);

	function getEmptyContent() {
		if (workObjects) return { description: formatMessage(emptyText, { clientTitle: client.name }) };
		// Without a response the list isn't known to be empty. Online, the screen shows the error.
		if (isOnline) return undefined;
		return {
			icon: "offline",
			description: formatMessage(commonMessages.listNeedsNetwork),
		} as const;
	}

	return (
		<List
			{...pull}
			items={rows}
			header={<WorkListChipsFilter chip={chip} setChip={setChip} />}
			listHeader={{ listHeaderText: heading, accessibilityLabel: heading }}
			loading={loading && !workObjects}
			emptyContent={getEmptyContent()}
			contentContainerStyle={styles.rows}
		/>
	);
});

const useStyles = buildThemedStyles(() => ({
	rows: { paddingBottom: QUICK_CREATE_SAFE_AREA },
}));

import { memo, useCallback, useRef } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { FilesTab } from "@/components/FilesTab";
import { RecordTabs } from "@/components/RecordView";
import type { ClientRecord } from "@/hooks/useClientQuery";
import { ClientViewTabScreenName as TabName } from "@/navigation/routes";
import { type BottomSheetHandle, buildThemedStyles } from "@/tessaline";
import type { ClientPermissions } from "../../hooks";
import { ClientActionsBottomSheet } from "./ClientActionsBottomSheet";
import { ClientHeader } from "./ClientHeader";
import { ClientNoteList } from "./ClientNoteList";
import { ClientOverview } from "./ClientOverview";
import { messages } from "./messages";
import { FilterableWorkList } from "./WorkTab";

interface ClientViewProps {
	client: ClientRecord;
	/** The tab to open on. */
	screen?: TabName;
	defaultTaxRate?: number;
	permissions: ClientPermissions;
	displayPropertyId?: string;
	/** Whether the client's work is still loading. */
	isLoadingWork: boolean;
	refetchClient: () => unknown;
}

export const ClientView = memo(function ClientView({
	client,
	screen,
	defaultTaxRate,
	permissions,
	displayPropertyId,
	isLoadingWork,
	refetchClient,
}: ClientViewProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const actionsSheetRef = useRef<BottomSheetHandle>(null);
	const openActions = useCallback(() => actionsSheetRef.current?.open(), []);
	const { canEditClient, canSeeWork, canCreateWork, canReadNotes, canWriteNotes, canSeeFiles } =
		permissions;
	return (
		<View style={styles.screen}>
			<ClientHeader
				name={client.name}
				isLead={client.isLead}
				balance={client.balance}
				onCreate={canCreateWork ? openActions : undefined}
			/>
			<RecordTabs
				screen={screen}
				tabs={[
					{
						name: TabName.ClientTab,
						title: formatMessage(messages.clientTabTitle),
						content: (
							<ClientOverview
								client={client}
								defaultTaxRate={defaultTaxRate}
								displayPropertyId={displayPropertyId}
								canEdit={canEditClient}
								refetchClient={refetchClient}
							/>
						),
					},
					canSeeWork && {
						name: TabName.WorkTab,
						title: formatMessage(messages.workTabTitle),
						content: (
							<FilterableWorkList
								client={client}
								loading={isLoadingWork}
								refetchClient={refetchClient}
							/>
						),
					},
					canReadNotes && {
						name: TabName.NotesTab,
						title: formatMessage(messages.notesTabTitle),
						content: (
							<ClientNoteList
								client={client}
								notes={client.notes?.nodes}
								notesCount={client.notes?.totalCount}
								writePermissions={canWriteNotes}
								refetchClientAndNotes={refetchClient}
							/>
						),
					},
					canSeeFiles && {
						name: TabName.FilesTab,
						title: formatMessage(messages.filesTabTitle),
						content: <FilesTab clientId={client.id} />,
					},
				]}
			/>
			{canCreateWork ? <ClientActionsBottomSheet ref={actionsSheetRef} client={client} /> : null}
		</View>
	);
});

const useStyles = buildThemedStyles(() => ({ screen: { flex: 1 } }));

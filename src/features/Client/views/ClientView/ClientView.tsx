import { memo, useCallback, useRef } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { FilesTab } from "@/components/FilesTab";
import { Tab, TabScreenContainer } from "@/components/ObjectViewTabs";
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
	/** His work is still on its way. */
	isLoadingWork: boolean;
	refetchClient: () => unknown;
	tabNavAnimationEnabled: boolean;
}

export const ClientView = memo(function ClientView({
	client,
	screen,
	defaultTaxRate,
	permissions,
	displayPropertyId,
	isLoadingWork,
	refetchClient,
	tabNavAnimationEnabled,
}: ClientViewProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const sheet = useRef<BottomSheetHandle>(null);
	const openSheet = useCallback(() => sheet.current?.open(), []);
	const {
		canEditClient,
		canSeeWork,
		canCreateWork,
		canReadNotes,
		canWriteNotes,
		canSeeFiles,
		canSendTexts,
	} = permissions;
	const options = (title: string) => ({
		title,
		tabBarAccessibilityLabel: title,
		animationEnabled: tabNavAnimationEnabled,
	});
	const tabs = [
		TabName.ClientTab,
		canSeeWork && TabName.WorkTab,
		canReadNotes && TabName.NotesTab,
		canSeeFiles && TabName.FilesTab,
	];
	return (
		<View style={styles.screen}>
			<ClientHeader
				name={client.name}
				isLead={client.isLead}
				balance={client.balance}
				onCreate={canCreateWork ? openSheet : undefined}
			/>
			{/* Not everybody has the tab that a link names. */}
			<Tab initialRouteName={screen && tabs.includes(screen) ? screen : TabName.ClientTab}>
				<Tab.Screen
					name={TabName.ClientTab}
					options={options(formatMessage(messages.clientTabTitle))}
				>
					{() => (
						<TabScreenContainer>
							<ClientOverview
								client={client}
								defaultTaxRate={defaultTaxRate}
								displayPropertyId={displayPropertyId}
								canEdit={canEditClient}
								canSendTexts={canSendTexts}
								refetchClient={refetchClient}
							/>
						</TabScreenContainer>
					)}
				</Tab.Screen>
				{canSeeWork ? (
					<Tab.Screen
						name={TabName.WorkTab}
						options={options(formatMessage(messages.workTabTitle))}
					>
						{() => (
							<TabScreenContainer>
								<FilterableWorkList
									client={client}
									loading={isLoadingWork}
									refetchClient={refetchClient}
								/>
							</TabScreenContainer>
						)}
					</Tab.Screen>
				) : null}
				{canReadNotes ? (
					<Tab.Screen
						name={TabName.NotesTab}
						options={options(formatMessage(messages.notesTabTitle))}
					>
						{() => (
							<TabScreenContainer>
								<ClientNoteList
									client={client}
									notes={client.notes?.nodes}
									notesCount={client.notes?.totalCount}
									writePermissions={canWriteNotes}
									refetchClientAndNotes={refetchClient}
								/>
							</TabScreenContainer>
						)}
					</Tab.Screen>
				) : null}
				{canSeeFiles ? (
					<Tab.Screen
						name={TabName.FilesTab}
						options={options(formatMessage(messages.filesTabTitle))}
					>
						{() => (
							<TabScreenContainer>
								<FilesTab clientId={client.id} />
							</TabScreenContainer>
						)}
					</Tab.Screen>
				) : null}
			</Tab>
			{canCreateWork ? <ClientActionsBottomSheet ref={sheet} client={client} /> : null}
		</View>
	);
});

const useStyles = buildThemedStyles(() => ({ screen: { flex: 1 } }));

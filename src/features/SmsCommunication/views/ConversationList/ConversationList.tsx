import { useState } from "react";
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { QUICK_CREATE_SAFE_AREA } from "@/components/BottomTabs";
import type { FilterOptions } from "@/components/FilterSearchInput";
import { ErrorBanner } from "@/components/LoadAndError";
import { SearchableList, useEmptyContent } from "@/components/SearchableList";
import { useAccountMinute } from "@/hooks/useAccountMinute";
import { usePullToRefresh } from "@/hooks/usePullToRefresh";
import { open, SMS_CONVERSATION_ROUTE } from "@/navigation/routes";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { useRegistrationInProgress } from "../../components/RegistrationInProgress";
import { messages } from "./messages";
import { formatConversationArrayData, type ListedConversation } from "./rows";
import { UkKycRegistration } from "./UkKycRegistration";
import type { UkKycRegistrationProps } from "./useUkKycRegistrationProps";

interface ConversationListProps {
	error: Error | undefined;
	conversations: readonly ListedConversation[];
	refresh: () => Promise<unknown>;
	fetchMoreConversations: () => void;
	loading: boolean;
	fetchingMore: boolean;
	performSearch: (text: string) => void;
	searchTerm: string;
	/** The carriers haven't finished the registration yet. */
	isBeingRegistered: boolean;
	ukKycRegistration: UkKycRegistrationProps;
	filterOptions: FilterOptions;
}

const openConversation = (id: string) => open(SMS_CONVERSATION_ROUTE, { id });

export function ConversationList({
	error,
	conversations,
	refresh,
	fetchMoreConversations,
	loading,
	fetchingMore,
	performSearch,
	searchTerm,
	isBeingRegistered,
	ukKycRegistration,
	filterOptions,
}: ConversationListProps) {
	const { formatMessage } = useIntl();
	const deviceIsOnline = useIsDeviceOnline();
	const [text, setText] = useState(searchTerm);
	const pull = usePullToRefresh(refresh);
	// Rerenders every minute, for times such as "5 minutes ago".
	useAccountMinute();

	const registration = useRegistrationInProgress();
	const isUnread = Boolean(filterOptions.selectedFilter);
	const searchContent = useEmptyContent({ deviceIsOnline, error: Boolean(error), searchTerm });
	const ownContent = isBeingRegistered
		? registration
		: ({
				icon: "sms2",
				description: formatMessage(messages[isUnread ? "emptyUnread" : "emptyList"]),
			} as const);
	return (
		<View style={styles.screen}>
			<UkKycRegistration {...ukKycRegistration} />
			{/* Without rows, the list shows the error. */}
			{conversations.length ? <ErrorBanner error={error} onRetry={refresh} /> : null}
			<SearchableList
				search={{
					searchTerm,
					placeholder: formatMessage(messages.searchPlaceholder),
					value: text,
					onChange: setText,
					onDebouncedChange: performSearch,
					prefix: { icon: "search" },
				}}
				filterOptions={filterOptions}
				listKey={filterOptions.selectedFilter}
				hasError={Boolean(error)}
				list={{
					accessibilityLabel: formatMessage(messages.ConversationList),
					items: formatConversationArrayData(
						conversations,
						formatMessage(messages.unReadMessageA11lyLabel),
						openConversation,
					),
					emptyContent: searchTerm || error || !deviceIsOnline ? searchContent : ownContent,
					contentContainerStyle: styles.rows,
					loading: loading && deviceIsOnline,
					fetchingMore,
					onFetchMore: fetchMoreConversations,
					...pull,
				}}
			/>
		</View>
	);
}

const styles = StyleSheet.create({
	screen: { flex: 1 },
	// Lets the last row scroll clear of the "+" button.
	rows: { paddingBottom: QUICK_CREATE_SAFE_AREA },
});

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
import { useRegistrationInProgressContent } from "../../components/RegistrationInProgress";
import { formatConversationArrayData, type ListedConversation } from "./conversationRows";
import { messages } from "./messages";
import { UkKycRegistration } from "./UkKycRegistration";
import type { UkKycBanner } from "./useUkKycRegistrationProps";

interface ConversationListProps {
	error: Error | undefined;
	conversations: readonly ListedConversation[];
	refresh: () => Promise<unknown>;
	fetchMoreConversations: () => void;
	loading: boolean;
	fetchingMore: boolean;
	performSearch: (text: string) => void;
	searchTerm: string;
	/** The carriers haven't finished the business's registration yet. */
	isBeingRegistered: boolean;
	/** What accounts in the United Kingdom have to do before they can send texts. */
	ukKycBanner: UkKycBanner | undefined;
	filterOptions: FilterOptions;
}

const openConversation = (id: string) => open(SMS_CONVERSATION_ROUTE, { id });

/** The text conversations, with a search and a filter. */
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
	ukKycBanner,
	filterOptions,
}: ConversationListProps) {
	const { formatMessage } = useIntl();
	const deviceIsOnline = useIsDeviceOnline();
	const [typedText, setTypedText] = useState(searchTerm);
	const pullToRefreshProps = usePullToRefresh(refresh);
	// Rerenders every minute, for times such as "5 minutes ago".
	useAccountMinute();

	const hasError = Boolean(error);
	const registrationContent = useRegistrationInProgressContent();
	const generalContent = useEmptyContent({ deviceIsOnline, error: hasError, searchTerm });
	function getEmptyContent() {
		if (searchTerm || hasError || !deviceIsOnline) return generalContent;
		if (isBeingRegistered) return registrationContent;
		const showsOnlyUnread = Boolean(filterOptions.selectedFilter);
		const description = showsOnlyUnread ? messages.emptyUnread : messages.emptyList;
		return { icon: "sms2", description: formatMessage(description) } as const;
	}

	return (
		<View style={styles.screen}>
			{ukKycBanner ? <UkKycRegistration banner={ukKycBanner} /> : null}
			{/* Without rows, the list shows the error. */}
			{conversations.length ? <ErrorBanner error={error} onRetry={refresh} /> : null}
			<SearchableList
				search={{
					searchTerm,
					placeholder: formatMessage(messages.searchPlaceholder),
					value: typedText,
					onChange: setTypedText,
					onDebouncedChange: performSearch,
					prefix: { icon: "search" },
				}}
				filterOptions={filterOptions}
				listKey={filterOptions.selectedFilter}
				hasError={hasError}
				list={{
					accessibilityLabel: formatMessage(messages.ConversationList),
					items: formatConversationArrayData(
						conversations,
						formatMessage(messages.unReadMessageA11lyLabel),
						openConversation,
					),
					emptyContent: getEmptyContent(),
					contentContainerStyle: styles.rows,
					loading: loading && deviceIsOnline,
					fetchingMore,
					onFetchMore: fetchMoreConversations,
					...pullToRefreshProps,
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

import { useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useErrorToShow } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useMissedEvents } from "@/graphql/clients";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import { open, SMS_COMPOSE_PAGE_ROUTE } from "@/navigation/routes";
import { buildThemedStyles, IconButton } from "@/tessaline";
import { useLoadMessagingSettings } from "../../hooks/useLoadMessagingSettings";
import { ConversationList } from "./ConversationList";
import { messages } from "./messages";
import { useConversationListQuery } from "./useConversationListQuery";
import { useUkKycRegistrationProps } from "./useUkKycRegistrationProps";

const UNREAD_FILTER = "has_notification";
/** The labels are meant to be in English for all users. */
const allFilterOptions = [
	{ label: "All messages", value: "" },
	{ label: "Unread", value: UNREAD_FILTER },
];

/** All text conversations of the business, the newest text first. */
export function ConversationListLoader() {
	const { formatMessage } = useIntl();
	const settings = useLoadMessagingSettings();
	const ukKycRegistration = useUkKycRegistrationProps();
	const [searchTerm, setSearchTerm] = useState("");
	const [selectedFilter, setSelectedFilter] = useState<string>();
	const { conversations, error, refresh, ...query } = useConversationListQuery({
		searchTerm: searchTerm || undefined,
		filter: {
			hasNotification: selectedFilter === UNREAD_FILTER || undefined,
			conversationType: "PHONE",
		},
	});
	const hasConversations = conversations.length > 0;
	const listError = useErrorToShow(error, hasConversations);
	useMissedEvents(refresh);
	// A number's name changes with its client.
	useRefetchOnFocus({ refetch: query.refreshInPlace, hasResult: !query.loading });

	const refreshAll = () =>
		Promise.all([refresh(), settings.refetchIfNeeded(), ukKycRegistration.refetchIfNeeded()]);

	const { carrierRegistrationRequired, registrationStatus } = settings;
	const isBlockedInUk = ukKycRegistration.registrationRequirement === "HARD_BLOCK";
	const canCompose = !carrierRegistrationRequired && !isBlockedInUk;
	// Without conversations, the settings decide what the screen says.
	const isWaitingForSettings = settings.loading && !hasConversations;
	return (
		<>
			<NavigationHeader
				title={formatMessage(messages.ConversationList)}
				action={canCompose ? <ComposeMessageButton /> : undefined}
				showBriskoAiIcon={false}
			/>
			<ConversationList
				error={listError ?? settings.error}
				conversations={conversations}
				refresh={refreshAll}
				fetchMoreConversations={query.nextPage}
				loading={query.loadingInitialContent || isWaitingForSettings}
				fetchingMore={query.loadingNextPage}
				performSearch={setSearchTerm}
				searchTerm={searchTerm}
				isBeingRegistered={carrierRegistrationRequired && Boolean(registrationStatus)}
				ukKycBanner={ukKycRegistration.banner}
				filterOptions={{
					filterOptions: allFilterOptions,
					selectedFilter,
					onFilterChange: (value) => setSelectedFilter(value || undefined),
				}}
			/>
		</>
	);
}

function ComposeMessageButton() {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	return (
		<View style={styles.composeButton}>
			<IconButton
				name="compose"
				color="heading"
				accessibilityLabel={formatMessage(messages.composeNewMessageButtonA11YLabel)}
				onPress={() => open(SMS_COMPOSE_PAGE_ROUTE)}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	composeButton: { paddingHorizontal: tokens["space-smaller"] },
}));

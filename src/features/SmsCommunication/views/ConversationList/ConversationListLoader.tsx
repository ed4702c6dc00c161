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

const UNREAD = "has_notification";
const options = [
	{ label: "All messages", value: "" },
	{ label: "Unread", value: UNREAD },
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
			hasNotification: selectedFilter === UNREAD || undefined,
			conversationType: "PHONE",
		},
	});
	useMissedEvents(refresh);
	// A number's name changes with its client.
	useRefetchOnFocus({ refetch: query.refreshInPlace, hasResult: !query.loading });

	const canCompose =
		!settings.carrierRegistrationRequired &&
		ukKycRegistration.registrationRequirement !== "HARD_BLOCK";
	return (
		<>
			<NavigationHeader
				title={formatMessage(messages.ConversationList)}
				action={canCompose ? <ComposeMessageButton /> : undefined}
				showBriskoAiIcon={false}
			/>
			<ConversationList
				error={useErrorToShow(error, conversations.length > 0) ?? settings.error}
				conversations={conversations}
				refresh={() =>
					Promise.all([refresh(), settings.refetchIfNeeded(), ukKycRegistration.refetchIfNeeded()])
				}
				fetchMoreConversations={query.nextPage}
				// Without conversations, the settings decide what the screen says.
				loading={query.loadingInitialContent || (settings.loading && !conversations.length)}
				fetchingMore={query.loadingNextPage}
				performSearch={setSearchTerm}
				searchTerm={searchTerm}
				isBeingRegistered={
					settings.carrierRegistrationRequired && Boolean(settings.registrationStatus)
				}
				ukKycRegistration={ukKycRegistration}
				filterOptions={{
					filterOptions: options,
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
		<View style={styles.compose}>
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
	compose: { paddingHorizontal: tokens["space-smaller"] },
}));

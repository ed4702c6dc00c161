import { useQuery } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { ErrorBanner } from "@/components/LoadAndError";
import { BriskoAIButton, NavigationHeader } from "@/components/NavigationHeader";
import { commonMessages } from "@/intl";
import {
	CLIENT_VIEW_ROUTE,
	ClientViewTabScreenName,
	navigateOnCurrentTab,
	useParams,
} from "@/navigation/routes";
import { buildThemedStyles, Content, Glimmer, IconButton } from "@/tessaline";
import { AI_RECEPTIONIST_SESSION_QUERY } from "../../documents/sessions";
import { getSessionContact } from "../../sessionDetails";
import { messages } from "./messages";
import { ReceptionistConversation } from "./ReceptionistConversation";

/** One conversation of the receptionist. */
export function ReceptionistConversationLoader() {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { sessionId: id } = useParams("ReceptionistConversation");
	const { data, error, loading, refetch } = useQuery(AI_RECEPTIONIST_SESSION_QUERY, {
		variables: { id },
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
	});
	const session = data?.aiReceptionistSession ?? undefined;
	const contact = getSessionContact(session);
	const isGone = Boolean(data) && !session && !loading;
	return (
		<View style={styles.screen}>
			<NavigationHeader
				action={
					contact.id ? (
						<View style={styles.actions}>
							<ContactButton clientId={contact.id} />
							<BriskoAIButton />
						</View>
					) : undefined
				}
			/>
			<ErrorBanner
				error={isGone ? { message: formatMessage(commonMessages.recordGone) } : error}
				hasData={Boolean(session)}
				onRetry={isGone ? undefined : refetch}
			/>
			{session ? <ReceptionistConversation session={session} refetch={refetch} /> : null}
			{!session && loading ? (
				<Content>
					<Glimmer width="30%" />
					<Glimmer width="60%" size="large" />
					<Glimmer width="45%" />
					<Glimmer size="largest" />
					<Glimmer />
					<Glimmer />
				</Content>
			) : null}
		</View>
	);
}

function ContactButton({ clientId }: { clientId: string }) {
	const { formatMessage } = useIntl();
	return (
		<IconButton
			name="person"
			color="heading"
			accessibilityLabel={formatMessage(messages.goToContact)}
			onPress={() =>
				navigateOnCurrentTab({
					name: CLIENT_VIEW_ROUTE,
					params: { clientId, screen: ClientViewTabScreenName.ClientTab },
				})
			}
		/>
	);
}

const useStyles = buildThemedStyles(() => ({
	screen: { flex: 1 },
	actions: { flexDirection: "row" },
}));

import { useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { ErrorBanner } from "@/components/LoadAndError";
import { type Candidate, MessageComposer } from "@/components/MessageComposer";
import { usePullToRefresh } from "@/hooks/usePullToRefresh";
import { CLIENT_CREATE_ROUTE, open } from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { Banner, buildThemedStyles } from "@/tessaline";
import { useAccountPhoneFormat } from "../../hooks/useAccountPhoneFormat";
import { messages } from "./messages";
import { SMSComposeMessageRenderer } from "./SMSComposeMessageRenderer";
import { useMoveUnsentMessage } from "./useMoveUnsentMessage";

interface SmsComposerPageProps {
	candidates: readonly Candidate[];
	error: Error | undefined;
	loading: boolean;
	fetchingMore: boolean;
	refresh: () => Promise<unknown>;
	nextPage: () => void;
	/** The search term that the candidates match. */
	searchTerm: string;
	onSearch: (term: string) => void;
}

/** Chooses the recipient of a new text, and then shows their conversation. */
export function SmsComposerPage({
	candidates,
	error,
	loading,
	fetchingMore,
	refresh,
	nextPage,
	searchTerm,
	onSearch,
}: SmsComposerPageProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const isOnline = useIsDeviceOnline();
	const { isValidNumber } = useAccountPhoneFormat();
	const [recipient, setRecipient] = useState("");
	const [searchValue, setSearchValue] = useState("");
	const [hasFailed, setHasFailed] = useState(false);
	const pullToRefreshProps = usePullToRefresh(refresh);
	const moveUnsentMessage = useMoveUnsentMessage();

	const createClient = () =>
		open(CLIENT_CREATE_ROUTE, {
			clientName: searchTerm,
			callback: () => void refresh(),
		});
	const createClientAction = {
		label: formatMessage(messages.clientCreateButtonLabel),
		accessibilityLabel: formatMessage(messages.clientCreateButtonA11yLabel),
		onPress: createClient,
	};
	const emptyContent = {
		description: searchTerm
			? formatMessage(messages.searchEmptyState, { searchTerm })
			: formatMessage(messages.defaultEmptyState),
		primaryAction: can("createClients") ? createClientAction : undefined,
	};
	const listHeaderText = formatMessage(messages.listHeaderText);
	return (
		<View style={styles.screen}>
			{hasFailed && recipient ? (
				<Banner type="error">{formatMessage(messages.defaultError)}</Banner>
			) : null}
			{recipient ? null : <ErrorBanner error={error} onRetry={refresh} />}
			<MessageComposer
				recipient={recipient}
				onRecipientChange={(newRecipient) => {
					setRecipient(newRecipient);
					setHasFailed(false);
				}}
				showSendButton={isValidNumber(searchValue)}
				search={{
					value: searchValue,
					placeholder: formatMessage(messages.searchPlaceholder),
					onChange: setSearchValue,
					onDebouncedChange: onSearch,
					autoFocus: true,
				}}
				list={{
					items: candidates,
					listHeader: { listHeaderText, accessibilityLabel: listHeaderText },
					accessibilityLabel: searchTerm
						? formatMessage(messages.searchResultListA11YLabel)
						: listHeaderText,
					loading: loading && isOnline,
					fetchingMore,
					onFetchMore: nextPage,
					...pullToRefreshProps,
					// Without a connection or after an error, an empty list doesn't mean that there is nobody.
					emptyContent: error || !isOnline ? undefined : emptyContent,
				}}
				composeRenderer={(phoneNumber) => (
					<SMSComposeMessageRenderer
						key={phoneNumber}
						phoneNumber={phoneNumber}
						onConversation={moveUnsentMessage}
						onError={setHasFailed}
					/>
				)}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-surface"] },
}));

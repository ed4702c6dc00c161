import { useRef, useState } from "react";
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
import { useUnsentPictures } from "../Conversation/components/Chat/useAttachmentsUpload";
import {
	moveUnsentText,
	readUnsentText,
} from "../Conversation/components/Chat/useSaveUnsentConversationText";
import { messages } from "./messages";
import { SMSComposeMessageRenderer } from "./SMSComposeMessageRenderer";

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
	const pull = usePullToRefresh(refresh);

	const [, changePictures, readPictures] = useUnsentPictures();
	/** The previous recipient's conversation, and the unsent text and pictures that it had before. */
	const last = useRef<{ id: string; text: string; pictures: string[] }>(undefined);
	/** Takes along what was typed and attached for the previous recipient. */
	const beginConversation = (id: string) => {
		const from = last.current;
		if (id === from?.id) return;
		const own = readPictures().filter(({ conversationId }) => conversationId === id);
		last.current = { id, text: readUnsentText(id), pictures: own.map(({ file }) => file.uuid) };
		if (!from) return;
		moveUnsentText(from.id, from.text, id);
		changePictures((all) =>
			all.map((one) =>
				one.conversationId === from.id && !from.pictures.includes(one.file.uuid)
					? { ...one, conversationId: id }
					: one,
			),
		);
	};

	const header = formatMessage(messages.listHeaderText);
	const createClient = () =>
		open(CLIENT_CREATE_ROUTE, {
			clientName: searchTerm,
			callback: () => void refresh(),
		});
	return (
		<View style={styles.screen}>
			{hasFailed && recipient ? (
				<Banner type="error">{formatMessage(messages.defaultError)}</Banner>
			) : null}
			{recipient ? null : <ErrorBanner error={error} onRetry={refresh} />}
			<MessageComposer
				recipient={recipient}
				onRecipientChange={(next) => {
					setRecipient(next);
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
					listHeader: { listHeaderText: header, accessibilityLabel: header },
					accessibilityLabel: searchTerm
						? formatMessage(messages.searchResultListA11YLabel)
						: header,
					loading: loading && isOnline,
					fetchingMore,
					onFetchMore: nextPage,
					...pull,
					emptyContent:
						error || !isOnline
							? undefined
							: {
									description: searchTerm
										? formatMessage(messages.searchEmptyState, { searchTerm })
										: formatMessage(messages.defaultEmptyState),
									primaryAction: can("createClients")
										? {
												label: formatMessage(messages.clientCreateButtonLabel),
												accessibilityLabel: formatMessage(messages.clientCreateButtonA11yLabel),
												onPress: createClient,
											}
										: undefined,
								},
				}}
				composeRenderer={(phoneNumber) => (
					<SMSComposeMessageRenderer
						key={phoneNumber}
						phoneNumber={phoneNumber}
						onConversation={beginConversation}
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
